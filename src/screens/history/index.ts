export { HistoryScreen } from "./HistoryScreen";
export { Camera } from "./share/Camera";
export { QrCode } from "./share/QrCode";
