import { fromByteArray, toByteArray } from "base64-js";
import { z } from "zod";
import type { GameRecord, PlayerRecord } from "@/core/records";
import { ownGameSchema } from "../gameSchema";
import { compactArray, playerFields, restoreArray, settingsFields } from "./arrays";
import { dateCodes, uuidCodes } from "./codes";

/**
 * One game as it travels in a QR code: short enough for a camera to read. Later fields are optional and come last in
 * their list: players keep codes without them.
 */

const text = z.string();
const number = z.number();
const repeated = (schema: z.ZodType, times: number) => Array.from({ length: times }, () => schema);

const player = z.tuple([
  text,
  text,
  number,
  number,
  z.array(z.union([number, z.literal("")])),
  number,
  number,
]);

const settings = z.tuple([
  text,
  number,
  number,
  text,
  text,
  text,
  text,
  number,
  number,
  number,
  text,
  ...repeated(number, 15),
] as [z.ZodType, ...z.ZodType[]]);

const compactDataSchema = z.object({
  /** `id` */
  a: text,
  /** `duration` */
  b: number,
  /** `createdAt` */
  d: number,
  /** `updatedAt` */
  e: number,
  /** `players` */
  g: z.array(player),
  /** `isStatusTimestamp` */
  h: number,
  /** `status` */
  i: number,
  /** `settings` */
  j: settings,
});
const compactDataArraySchema = z.array(compactDataSchema).min(1);

type CompactGame = z.infer<typeof compactDataSchema>;

const compactData = (games: GameRecord[]) =>
  games.map((game) => ({
    a: uuidCodes.write(game.id),
    b: game.duration,
    d: dateCodes.write(game.createdAt),
    e: dateCodes.write(game.updatedAt),
    g: compactArray(game.players, playerFields),
    h: game.isStatusTimestamp,
    i: Number(game.status),
    j: compactArray([game.settings], settingsFields)[0],
  }));

const restoreData = (games: CompactGame[]) =>
  games.map(({ a, b, d, e, g, h, i, j }) => {
    const [restoredSettings] = restoreArray([j], settingsFields);
    return {
      counter: restoredSettings?.gameNameValue,
      createdAt: dateCodes.read(d),
      duration: b,
      id: uuidCodes.read(a),
      isStatusTimestamp: h,
      numberOfPlayers: g.length,
      status: i === 1,
      updatedAt: dateCodes.read(e),
      players: restoreArray(g, playerFields).map((restored) => ({ ...restored, ...unsent })),
      settings: restoredSettings,
    };
  });

/** What a code leaves out of a player. */
const unsent = {
  cardOrientation: "0deg",
  points: 0,
  isLastActivePlayer: false,
} satisfies Partial<PlayerRecord>;

/** The content of a game's QR code: base64 of its JSON text in UTF-8. */
export const stringQrCode = (game: GameRecord): string => {
  const text = JSON.stringify(compactData([game]));
  return fromByteArray(new TextEncoder().encode(text));
};

/** The games of a scanned text; throws unless every one of them is fit to be stored. */
export const processData = (scanned: string): GameRecord[] => {
  const text = new TextDecoder().decode(toByteArray(scanned));
  const compact = compactDataArraySchema.parse(JSON.parse(text));
  return z.array(ownGameSchema).parse(restoreData(compact)) as GameRecord[];
};
