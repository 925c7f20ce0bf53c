export * from "./fields";
export * from "./settings";
export * from "./tours";
export * from "./tutorialGame";
export * from "./values";
