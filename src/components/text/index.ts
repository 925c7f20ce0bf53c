export { Icon } from "./Icon";
export type { IconName } from "./icons";
export { ParagraphSkia } from "./ParagraphSkia";
export { Shadow, ShadowAnimated } from "./Shadow";
export { TextSkia } from "./TextSkia";
