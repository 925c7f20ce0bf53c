export { BackButton } from "./BackButton";
export { HeaderCustom } from "./HeaderCustom";
export { HeaderResetGame } from "./HeaderResetGame";
export { HeaderRightButtonContainer } from "./HeaderRightButtonContainer";
export { HeaderShadow } from "./HeaderShadow";
export { HeaderTitle } from "./HeaderTitle";
export { Logo } from "./Logo";
