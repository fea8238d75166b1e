/*
 * Draws the card of a line's add-ons: a header, a pressable row for each add-on or a text when
 * there are none, and a link to explore more. AddonsCard lays out the list and gets each row's
 * margins, while AddonItem draws one row with its price. Both take the line from usePageSubject
 * and pass it to navigateToLink, so a press acts for the line that the page is about.
 */
import { createIdsMap, type Dollars, getGeneratedTestID, toDollars } from "@quarvel/core/utils/pure";
import { FloatingCard, HubText, LinkRow } from "@quarvel/features/wireless/hub-parts";
import { type AddonLink, getAddonItemStyle, navigateToLink } from "@quarvel/features/wireless/line";
import { usePageSubject } from "@quarvel/frame/pages/skeleton-page/context";
import { type IconName, MyQuarvelIconByName, MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { Touchable } from "@quarvel/ui/library/touchable";
import { Spacing } from "@quarvel/ui/theme";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { getAddonPricing } from "./getAddonPricing";

interface Addon {
  icon?: IconName;
  primaryText: string;
  secondaryText?: string;
  amount?: Dollars;
  unitOfMeasure?: string;
  link: AddonLink;
}

export interface AddonsData {
  title?: string;
  items?: Addon[];
  /** Said of a line without any. */
  emptyText?: string;
  exploreMore?: AddonLink;
}

const addonSectionTestIds = createIdsMap(["sectionHeader", "exploreMoreTouchable"], "AddonsSection");
/**
 * Takes the row's index as well, so that the same part of two rows can be told apart.
 */
const getItemByIndexTestIds = (name: string, index: number) =>
  getGeneratedTestID(name, "AddonsSection", String(index));

/**
 * If items is undefined, the default makes it an empty list, which shows emptyText. primaryText
 * serves as the React key, so it has to be unique within the list.
 */
export default function AddonsCard({ title, items = [], emptyText, exploreMore }: AddonsData) {
  const line = usePageSubject();
  // The candidates for getAddonItemStyle: both margins, the top one, the bottom one. Their order
  // matters, since the function gets them as a plain array.
  const ends = [[styles.first, styles.last], styles.first, styles.last];
  return (
    <FloatingCard style={styles.card}>
      <HubText
        testID={addonSectionTestIds.sectionHeader}
        text={title}
        styleName="headingSmMedium"
        accessibilityRole="header"
      />
      {items.length === 0 && (
        <HubText
          text={emptyText}
          styleName="bodySmRegular"
          colorKey="MEDIUM_EMPHASIS"
          customStyle={styles.last}
        />
      )}
      {items.map((addon, index) => (
        <AddonItem
          key={addon.primaryText}
          addon={addon}
          index={index}
          style={getAddonItemStyle(items, index, ends)}
        />
      ))}
      {exploreMore && (
        <LinkRow
          testID={addonSectionTestIds.exploreMoreTouchable}
          icon="PlusCircle"
          title={exploreMore.title}
          onPress={() => navigateToLink(exploreMore, line)}
        />
      )}
    </FloatingCard>
  );
}

/**
 * The index tells navigateToLink which row was pressed; the link to explore more is followed
 * without one.
 */
function AddonItem({ addon, index, style }: { addon: Addon; index: number; style: StyleProp<ViewStyle> }) {
  const line = usePageSubject();
  const id = (name: string) => getItemByIndexTestIds(name, index);
  // Compared with undefined below and not tested for truth, so that an add-on with an amount of 0
  // still shows "$0.00".
  const amount = toDollars(addon.amount);
  return (
    <Touchable
      testID={id("itemTouchable")}
      onPress={() => navigateToLink(addon.link, line, index)}
      style={[styles.item, style]}
    >
      <View testID={id("itemIcon")}>
        <MyQuarvelIconByName name={addon.icon} size={24} colorKey="iconNeutral" />
      </View>
      <View testID={id("itemContainer")} style={styles.words}>
        <View style={styles.nameAndPrice}>
          <HubText testID={id("itemPrimaryText")} text={addon.primaryText} styleName="bodyMedium" />
          {amount !== undefined && (
            <HubText
              testID={id("itemPricingText")}
              text={getAddonPricing(amount, addon.unitOfMeasure)}
              styleName="bodySmMedium"
            />
          )}
        </View>
        <HubText
          testID={id("itemSecondaryText")}
          text={addon.secondaryText}
          styleName="bodySmRegular"
          colorKey="MEDIUM_EMPHASIS"
        />
      </View>
      <MyQuarvelIcons.ChevronRight size={20} colorKey="iconLink" />
    </Touchable>
  );
}

/**
 * The card gives up its bottom padding, and what stands last brings its own space: the margin in
 * last, or the padding of LinkRow.
 */
const styles = StyleSheet.create({
  card: { paddingBottom: 0 },
  item: { flexDirection: "row", alignItems: "center", gap: Spacing.S, paddingVertical: Spacing.XS },
  first: { marginTop: Spacing["2XS"] },
  last: { marginBottom: Spacing.S },
  words: { flex: 1 },
  nameAndPrice: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "baseline",
    justifyContent: "space-between",
    columnGap: Spacing.XS,
  },
});
