/** All that checks the forms, to be loaded at once. */
export { zodResolver } from "@hookform/resolvers/zod";
export { createDynamicSchema, defaultPlayers } from "../schemas";
