export type QrScannerProps = {
  /** Called with the text of every code in view, again and again while it stays there. */
  onScan: (text: string) => void;
};

export type CameraPermission = {
  state: "unknown" | "granted" | "refused";
  /** Asks the user; undefined where no camera can be had. */
  request?: () => void;
};
