/*
 * Draws the card of services that come with the plans: a title and one row for each item sent by
 * the server. The outer component decides whether there is a card at all and hands each record to
 * its own row. A row reports that it was shown, and a press on its words reports the click and
 * opens the details page that the record names.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { screenFromServer } from "@quarvel/frame/navigation/screens";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, IconSize, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIconByName } from "@quarvel/ui/icons/ds";
import { Words } from "@quarvel/ui/page-pieces";
import { useEffect } from "react";
import { View } from "react-native";
import { FiberCardFsRibbonContainer } from "../FiberCardFsRibbonContainer";
import type { IncludedService, IncludedServicesCard } from "../records";

/** What comes with every plan. */
export function FiberPdpIncludedServicesCardFs({ data = {}, index = 0 }: IncludedServicesCard) {
  const styles = useStyles();
  const color = useColors("uiRibbonBackgroundWhite");
  const { title, items = [] } = data;
  // Stands below the hooks because React needs the same hooks in each drawing, whether or not
  // items have arrived.
  if (items.length === 0) return null;
  return (
    <FiberCardFsRibbonContainer background={{ color }} cardSkeletonIndex={index}>
      <View style={styles.card}>
        <Words isTitle styleName="headingSmBold" text={title} />
        {items.map((item, index) => (
          <IncludedServicesItem key={index} {...item} />
        ))}
      </View>
    </FiberCardFsRibbonContainer>
  );
}

function IncludedServicesItem({ title, iconUrl, disclaimer, details, impression }: IncludedService) {
  const styles = useStyles();
  // Depends on the impression object itself: a redraw with the same object sends nothing, while a
  // new object, even with equal content, is reported again.
  useEffect(() => {
    if (impression) AnalyticsManager.sendRNImpression(impression);
  }, [impression]);

  // Serves the whole line of words, since the handler sits on the outer text and the underlined
  // label is only nested in it.
  function open() {
    reportClick(details.linkClick);
    rootNavigation.navigate(screenFromServer(details.detailsPage.pageName));
  }
  return (
    <View style={styles.item}>
      <MyQuarvelIconByName name={iconUrl} size={IconSize._LG} colorKey="iconNeutral" />
      <View style={styles.words}>
        <Words styleName="subtitleMedium" text={title} />
        <Text accessibilityRole="link" styleName="bodySmRegular" onPress={open} customStyle={styles.text}>
          {disclaimer} <Text styleName="bodySmRegular" text={details.linkLabel} customStyle={styles.link} />
        </Text>
      </View>
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  card: { gap: Space.md, padding: Space.lg },
  item: { flexDirection: "row", gap: Space.sm },
  words: { flex: 1, gap: Space._3Xs },
  text: { color: colors.textBodySubtle },
  link: { color: colors.textLink, textDecorationLine: "underline" },
}));
