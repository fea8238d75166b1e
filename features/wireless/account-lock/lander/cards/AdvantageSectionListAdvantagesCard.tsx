/*
 * Lists advantages, each with an icon, a heading and a text that may hold a link. `withLinkMarked`
 * marks the link's words within the subtitle, `FormattedText` renders the marked text, and a tap
 * on the link comes back to `openLink`, which reports the click and then navigates.
 */
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { FormattedText, Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIconByName } from "@quarvel/ui/icons/ds";
import { View } from "react-native";
import type { Advantage, ListAdvantagesData } from "../cardData";
import { wirelessAccountLockTestIds } from "../testIds";
import { walIconByUrl, withLinkMarked } from "./advantages";

const testIds = wirelessAccountLockTestIds.WAL_ADVANTAGE_SECTION_LIST_ADVANTAGES_CARD;

export default function AdvantageSectionListAdvantagesCard({ data = [] }: ListAdvantagesData) {
  const styles = useStyles();
  return (
    <View style={styles.list}>
      {data.map((advantage, index) => (
        <AdvantageSectionListItem key={index} {...advantage} />
      ))}
    </View>
  );
}

function AdvantageSectionListItem(advantage: Advantage) {
  const styles = useStyles();
  const { title, subTitle, iconUrl, link, linkClick } = advantage;
  // An item without both texts is dropped whole, its icon included; empty strings count as
  // missing.
  if (!title || !subTitle) return null;

  // The click is reported first, before navigation can take the customer elsewhere. An advantage
  // without `link` gets no mark from `withLinkMarked`, and the check here also keeps undefined
  // from the handler.
  function openLink() {
    reportClick(linkClick);
    if (link) urlNavigationHandler.navigateToURI(link);
  }

  // "See your bill online" with the link title "your bill" reaches `FormattedText` as "See [[your
  // bill]] online". The icon is found by the last part of `iconUrl` alone, and an unknown or
  // missing file gives `Check`.
  return (
    <View style={styles.item}>
      <View testID={testIds.iconContainer}>
        <MyQuarvelIconByName name={walIconByUrl(iconUrl)} size={32} colorKey="iconNeutral" />
      </View>
      <View style={styles.words}>
        <Text
          accessibilityRole="header"
          styleName="uiHeadingSection"
          text={title}
          customStyle={styles.title}
        />
        <FormattedText
          text={withLinkMarked(advantage)}
          textStyleKey="bodySmRegular"
          parsedTextLinkCustomStyle={styles.link}
          onLinkClick={openLink}
        />
      </View>
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  list: { gap: Space.lg, padding: Space.lg },
  item: { flexDirection: "row", gap: Space.md },
  words: { flex: 1, gap: Space._3Xs },
  title: { color: colors.textHeading },
  link: { color: colors.textLink, textDecorationLine: "underline" },
}));
