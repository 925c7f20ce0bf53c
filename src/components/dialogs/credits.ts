/*
 * Turns the catalogue into translated lines of thanks, ordered by publisher. Two games have a line
 * of their own, a listed publisher gets one line naming its games, and other publishers get a line
 * for each game.
 */
import { type CatalogueGame, dbGames, displayName } from "@/core/catalogue";
import { compareTexts, t } from "@/core/language";

/** Publishers thanked once for all their games. */
const groupedPublishers = [
  "Alderac Entertainment Group",
  "Arkus Games",
  "Artipia Games",
  "Catch Up Games",
  "Czech Games Edition",
  "dlp games",
  "Feuerland Spiele",
  "Gigamic",
  "Iello",
  "Sorry We Are French",
  "Stonemaier Games",
  "Studio H",
  "Subverti",
  "Super Meeple",
  "The City of Games",
  "Thunderworks Games",
];

/** A line for each permission to include a score sheet, by publisher. */
export function permissions(games: CatalogueGame[] = dbGames): string[] {
  // filter makes a new array, so sorting doesn't reorder the catalogue. Games of one publisher end
  // up side by side, in their catalogue order.
  const credited = games
    .filter((game) => game.credits && game.available)
    .sort((a, b) => compareTexts(a.publisher, b.publisher));

  // flatMap lets a game give one line or, with an empty array, none. The two slugs are tested
  // first, so their own wording wins over the publisher's.
  return credited.flatMap((game) => {
    const { slug, publisher: publisherName } = game;
    const thanks = "Modal.Info.ThanksTo";
    if (slug === "beyond-the-sun") {
      return t(
        `${thanks}RivAzerivOzeviTamskerAndBrulleaufortheirkindpermissiontoincludetheBeyondtheSunscoresheet`,
      );
    }
    if (slug === "medina") {
      return t(`${thanks}QuenfieldForHisKindPermissionToIncludeTheMedinaScoreSheet`);
    }
    if (!groupedPublishers.includes(publisherName)) {
      return t(`${thanks}PublisherNameForTheirKindPermissionToIncludeGameNameScoresheet`, {
        publisherName,
        gameName: displayName(game),
      });
    }
    const ofPublisher = credited.filter(({ publisher }) => publisher === publisherName);
    // The publisher's first game speaks for the rest. With Fertility and then Faraway from Catch
    // Up Games, Fertility yields the line "Faraway, Fertility" and Faraway yields nothing.
    if (game !== ofPublisher[0]) return [];
    return t(`${thanks}PublisherNameForTheirKindPermissionToIncludeGamesNamesScoresheets`, {
      publisherName,
      gamesNames: ofPublisher.map(displayName).sort(compareTexts).join(", "),
    });
  });
}

/** Their icons are in the pictures of the score sheets; the licence asks for the names. */
export const iconAuthors =
  "Lorc, Delapouite, John Colburn, Felbrigg, John Redman, Carl Olsen, Sbed, PriorBlue, Willdabeast, Viscious Speed, Lord Berandas, Irongamer, HeavenlyDog, Lucas, Faithtoken, Skoll, Andy Meneely, Cathelineau, Kier Heyl, Aussiesim, Sparker, Zeromancer, Rihlsul, Quoting, Guard13007, DarkZaitzev, SpencerDub, GeneralAce135, Zajkonur, Catsu, Starseeker, Pepijn Poolman, Pierre Leducq, Caro Asercion, SeregaCthtuf";
