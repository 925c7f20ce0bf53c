import { randomUuid } from "@/platform/uuid";

/** A new identity for a game or a player. */
export const generateUuid = (): string => randomUuid();
