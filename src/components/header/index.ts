export { HeaderCustom } from "./HeaderCustom";
export { HeaderResetGame } from "./HeaderResetGame";
export { HeaderRightButtonContainer } from "./HeaderRightButtonContainer";
