import { frameLoop, QRCamera, QRCanvas } from "qr/dom.js";
import { useEffect, useEffectEvent, useRef, useState } from "react";
import type { CameraPermission, QrScannerProps } from "./QrScanner.types";

/** The picture of the rear camera, or of the only one, filling its parent. */
export function QrScanner({ onScan }: QrScannerProps) {
  const player = useRef<HTMLVideoElement>(null);
  const report = useEffectEvent(onScan);

  useEffect(() => {
    const video = player.current!;
    let stop: (() => void) | undefined;
    let isClosed = false;
    openCamera().then(
      (stream) => {
        const camera = new QRCamera(video, stream);
        const decoder = new QRCanvas();
        const endLoop = frameLoop(async () => {
          const text = await camera.readFrame(decoder, true);
          if (typeof text === "string" && !isClosed) report(text);
        }, video);
        stop = () => {
          endLoop();
          camera.stop();
        };
        if (isClosed) stop();
      },
      (error) => console.warn("The camera could not be opened.", error),
    );
    return () => {
      isClosed = true;
      stop?.();
    };
  }, []);

  return (
    <video
      ref={player}
      muted
      playsInline
      style={{ position: "absolute", width: "100%", height: "100%", objectFit: "cover" }}
    />
  );
}

export function useCameraPermission(): CameraPermission {
  const [state, setState] = useState<CameraPermission["state"]>("unknown");
  useEffect(() => {
    readPermission().then(setState);
  }, []);

  const request = () => {
    openCamera().then(
      (stream) => {
        for (const track of stream.getTracks()) track.stop();
        setState("granted");
      },
      () => setState("blocked"),
    );
  };

  // Browsers give no camera to a page that came over an unsafe connection.
  return { state, request: navigator.mediaDevices && request };
}

async function readPermission() {
  try {
    const { state } = await navigator.permissions.query({ name: "camera" });
    return ({ granted: "granted", denied: "blocked", prompt: "refused" } as const)[state];
  } catch {
    // Some browsers don't tell before they are asked for the camera.
    return "refused";
  }
}

/** With enough pixels for the code of a long game. */
const openCamera = () =>
  navigator.mediaDevices.getUserMedia({
    video: { facingMode: "environment", width: { ideal: 1920 }, height: { ideal: 1080 } },
  });
