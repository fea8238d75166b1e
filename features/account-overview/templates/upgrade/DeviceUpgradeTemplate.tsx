/*
 * Shows a card's devices on a gradient band under its eyebrow. One device stands alone in a plain
 * view, and several go into a sideways scrolling list. Both ways hand the card to each item, which
 * falls back on it for link and reporting.
 */
import { CardNames } from "@quarvel/frame/pages/skeleton-page/account-overview";
import { Gradient } from "@quarvel/platform/gradient";
import { Space } from "@quarvel/ui/design-system/tokens";
import { lightModeColorsDeprecated } from "@quarvel/ui/theme";
import { FlatList, StyleSheet, View } from "react-native";
import type { TemplateCard, TemplateContent, UpgradeDevice } from "../templateCard";
import { EyebrowTextView } from "../textViews";
import { useReportViewed } from "../useReportViewed";
import { DeviceUpgradeItem } from "./DeviceUpgradeItem";

/** The customer's devices side by side, each with what an upgrade would take. */
export default function DeviceUpgradeTemplate(
  card: TemplateCard<TemplateContent & { devices?: UpgradeDevice[] }>,
) {
  // Must stay above the early return, as React needs the same hooks on each render. A card without
  // devices is therefore reported as well.
  useReportViewed(CardNames.DeviceUpgradeTemplate);
  // Like the ribbon, the band keeps its colours in the dark.
  const { QUARVEL_BLUE, PURPLE, WHITE } = lightModeColorsDeprecated;
  const { devices, card_eyebrow } = card.data ?? {};
  // The split only tells none, one and several apart: [A, B] leaves one in others, so the list is
  // drawn, and it gets the full devices array, not others.
  const [first, ...others] = devices ?? [];
  if (!first) return null;

  // The list's key joins device_ban with the index, so devices that share a device_ban still get
  // different keys.
  return (
    <Gradient colors={[QUARVEL_BLUE, PURPLE]} style={styles.band}>
      <View style={styles.eyebrow}>
        <EyebrowTextView card_eyebrow={card_eyebrow} style={{ color: WHITE }} />
      </View>
      {others.length === 0 ? (
        <View style={styles.list}>
          <DeviceUpgradeItem {...first} baseCardProps={card} deviceIndex={0} isAlone />
        </View>
      ) : (
        <FlatList
          horizontal
          data={devices}
          showsHorizontalScrollIndicator={false}
          keyExtractor={({ device_ban }, index) => `device_item_key_${device_ban}_${index}`}
          renderItem={({ item, index }) => (
            <DeviceUpgradeItem {...item} baseCardProps={card} deviceIndex={index} />
          )}
          contentContainerStyle={styles.list}
        />
      )}
    </Gradient>
  );
}

const styles = StyleSheet.create({
  band: { marginVertical: Space.sm, paddingVertical: Space.lg, gap: Space.md },
  eyebrow: { marginHorizontal: Space.lg },
  list: { paddingHorizontal: Space.lg, gap: Space.sm },
});
