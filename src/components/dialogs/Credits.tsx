/*
 * Lists the thanks as paragraphs, with the addresses that belong to them as pressable links. The
 * translator's link is optional: when it is there, the paragraph above gives up its bottom margin
 * so that the two stand together. The permissions are called for on each render, and every line
 * also serves as its own key, so no two may be equal.
 */
import { Pressable } from "react-native";
import { t } from "@/core/language";
import { useMode } from "@/hooks";
import { openLink } from "@/platform/links";
import { Text } from "@/platform/Text";
import { c, colors } from "@/theme";
import { iconAuthors, permissions } from "./credits";
import { links } from "./links";
import { ThxText } from "./ThxText";

/** Who helped: the translator, those who let their score sheets in, and those who drew the icons in them. */
export function Credits() {
  return (
    <>
      <ThxText
        text={t("Modal.Info.ThanksToVeskalineForTheGreekTranslationBoardGamesPlaytesterAnalyzer")}
        style={links.translator ? { marginBottom: 0 } : undefined}
      />
      {links.translator ? <Link address={links.translator} /> : null}
      {permissions().map((line) => (
        <ThxText key={line} text={line} />
      ))}
      <ThxText
        text={t("Modal.Info.PicturesOfTheScoreSheetsMadeFromIcons", { authors: iconAuthors })}
        style={{ marginBottom: 0 }}
      />
      <Link address={links.icons} />
      <Link address={links.iconsLicence} />
    </>
  );
}

function Link({ address }: { address: string }) {
  const color = colors[useMode()].textBlueLink;
  return (
    <Pressable accessibilityRole="link" onPress={() => openLink(address)} style={c.mb8}>
      <Text style={[c.fontRegular, c.textSm, { color }]}>{shownAddress(address)}</Text>
    </Pressable>
  );
}

const shownAddress = (address: string) => address.replace(/^https?:\/\/(www\.)?/, "").replace(/\/$/, "");
