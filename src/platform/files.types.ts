/** What became of a file that was offered to others. */
export type Shared = "shared" | "unavailable";

export type Picked = { text: string } | "cancelled" | "tooLarge";
