/** The picture behind every sheet in the shared look. */
export const generic = require("../../../assets/games/_shared/background/generic.jpg");
