import { type CatalogueGame, dbGames, displayName } from "@/core/catalogue";
import { collator, t } from "@/core/language";

/** Publishers thanked once for all their games, with the game at whose place in the list they stand. */
const groupedPublishers: Record<string, string> = {
  "Alderac Entertainment Group": "cat-lady",
  "Arkus Games": "dreadful-meadows",
  "Artipia Games": "fields-of-green",
  "Catch Up Games": "castle-combo",
  "Czech Games Edition": "lost-ruins-of-arnak",
  "dlp games": "altiplano",
  "Feuerland Spiele": "a-feast-for-odin",
  Gigamic: "akropolis",
  Iello: "ancient-knowledge",
  "Sorry We Are French": "in-the-footsteps-of-darwin",
  "Stonemaier Games": "red-rising",
  "Studio H": "alubari-a-nice-cup-of-tea",
  Subverti: "symbiose",
  "Super Meeple": "doggerland",
  "The City of Games": "the-isle-of-cats",
  "Thunderworks Games": "goblin-vaults",
};

/** A line for each permission to include a score sheet, by publisher. */
export function permissions(games: CatalogueGame[] = dbGames): string[] {
  const credited = games
    .filter((game) => game.credits && game.available)
    .sort((a, b) => collator.compare(a.publisher, b.publisher));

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
    const representative = groupedPublishers[publisherName];
    if (!representative) {
      return t(`${thanks}PublisherNameForTheirKindPermissionToIncludeGameNameScoresheet`, {
        publisherName,
        gameName: displayName(game),
      });
    }
    if (slug !== representative) return [];
    const ofPublisher = credited.filter(({ publisher }) => publisher === publisherName);
    return t(`${thanks}PublisherNameForTheirKindPermissionToIncludeGamesNamesScoresheets`, {
      publisherName,
      gamesNames: ofPublisher.map(displayName).sort(collator.compare).join(", "),
    });
  });
}

/** Their icons are in the pictures of the score sheets; the licence asks for the names. */
export const iconAuthors =
  "Lorc, Delapouite, John Colburn, Felbrigg, John Redman, Carl Olsen, Sbed, PriorBlue, Willdabeast, Viscious Speed, Lord Berandas, Irongamer, HeavenlyDog, Lucas, Faithtoken, Skoll, Andy Meneely, Cathelineau, Kier Heyl, Aussiesim, Sparker, Zeromancer, Rihlsul, Quoting, Guard13007, DarkZaitzev, SpencerDub, GeneralAce135, Zajkonur, Catsu, Starseeker, Pepijn Poolman, Pierre Leducq, Caro Asercion, SeregaCthtuf";
