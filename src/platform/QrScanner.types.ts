export type QrScannerProps = {
  /** Called with the text of every code in view, again and again while it stays there. */
  onScan: (text: string) => void;
};

export type CameraPermission = {
  /** Blocked: the browser may not even ask, until the user allows it in the browser's settings. */
  state: "unknown" | "granted" | "refused" | "blocked";
  /** Asks the user; undefined where no camera can be had. */
  request?: () => void;
};
