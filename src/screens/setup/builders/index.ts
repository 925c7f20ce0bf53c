export * from "./contentHeight";
export * from "./fieldRows";
export * from "./modifiedGame";
export * from "./newGame";
export * from "./positions";
export * from "./startingValues";
export * from "./textFields";
