/*
 * Holds the colours of every kind of row and the lists that say which rows each variant shows, in
 * which order. The lists are put together from shared runs of names, so a change to one run
 * reaches every variant that uses it. Position matters, since sheets and styles number their rows
 * by it.
 */
import type { Pair } from "../../style/specificStyle";

type Tint = Pair<string>;
/**
 * The label's tint may be left out, as the supremacies do; the row's may not.
 */
type RowTints = { label?: Tint; row: Tint };

const tint = (light: string, dark: string): Tint => ({ light, dark });

const science: RowTints = { label: tint("#d8ead3", "#334f2c88"), row: tint("#e8f3e5", "#29422588") };
const trade: RowTints = { label: tint("#fefbd7", "#d8910788"), row: tint("#fffdeb", "#b3680a88") };
const guilds: RowTints = { label: tint("#d0d4ea", "#4a476888"), row: tint("#e9ebf6", "#2c293d88") };
const stone: RowTints = { label: tint("#e6e7e9", "#62636b88"), row: tint("#f6f7f8", "#50515888") };

/** What players of 7 Wonders Duel count, each in the colour of its cards. */
export const tintsOf = {
  Civilian: { label: tint("#c7eafa", "#124c6888"), row: tint("#e2f3fc", "#0c304588") },
  Scientific: science,
  Commercial: trade,
  Guilds: guilds,
  GrandTemple: guilds,
  Divinity: { label: tint("#f5f5f5", "#73737388"), row: tint("#fafafa", "#52525288") },
  Wonders: stone,
  ProgressTokens: science,
  Coins: trade,
  Military: { label: tint("#f5d0c1", "#83191a88"), row: tint("#fbece6", "#47080888") },
  Chambers: stone,
  Total: { label: tint("#231f20ff", "#00000088"), row: tint("#fafafa", "#00000055") },
  MilitarySupremacy: { row: tint("#b61516", "#e31f2088") },
  ScientificSupremacy: { row: tint("#008742", "#00ca5688") },
  PoliticalSupremacy: { row: tint("#e7e2e0", "#bdb1ac88") },
} satisfies Record<string, RowTints>;

/**
 * Taken from the table's keys, so a name without tints can't be put into a list.
 */
export type RowName = keyof typeof tintsOf;

const buildings: RowName[] = ["Civilian", "Scientific", "Commercial"];
const gods: RowName[] = ["GrandTemple", "Divinity"];
const others: RowName[] = ["Wonders", "ProgressTokens", "Coins", "Military"];
const end: RowName[] = ["Total", "MilitarySupremacy", "ScientificSupremacy"];
const endWithSenate: RowName[] = ["Chambers", ...end, "PoliticalSupremacy"];

/**
 * Total lands at index 8 here, the same number that duel passes to sumBefore. A row added ahead of
 * Total moves it away from that number; the longer lists have it at 9 or 10.
 */
export const duelRows: RowName[] = [...buildings, "Guilds", ...others, ...end];
export const pantheonRows: RowName[] = [...buildings, ...gods, ...others, ...end];
export const agoraRows: RowName[] = [...buildings, "Guilds", ...others, ...endWithSenate];
export const agoraPlusPantheonRows: RowName[] = [...buildings, ...gods, ...others, ...endWithSenate];
