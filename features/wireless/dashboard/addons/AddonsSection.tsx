/*
 * Lists the add-ons of the page's line in one card and ends it with a way to explore more.
 * AddonsSection decides what is drawn and wraps each item in its divider; AddonItem draws one
 * add-on and follows its link. An item's zero-based position goes with it into its test IDs, its
 * divider and its link's navigation.
 */
import { createIdsMap, getGeneratedTestID } from "@quarvel/core/utils/pure";
import {
  type AddonLink,
  getAddonItemStyle,
  navigateToLink,
  usePageLine,
} from "@quarvel/features/wireless/line";
import { PageCard } from "@quarvel/frame/pages/card-factory/page-card";
import { PressableSurface } from "@quarvel/ui/design-system/press";
import { Text } from "@quarvel/ui/design-system/text";
import {
  BorderWidth,
  getStylesWithColorsHook,
  IconSize,
  Opacity,
  Space,
} from "@quarvel/ui/design-system/tokens";
import { ChevronRightSvg, MyQuarvelIconByName } from "@quarvel/ui/icons/ds";
import { View } from "react-native";
import { ActionRow } from "../ActionRow";
import { type Addon, getAddonIconName, getAddonPricing, type PriceLabels } from "./addon";

const PREFIX = "WirelessDashboardAddonsSection";
const wirelessDashboardAddonSectionTestIds = createIdsMap(
  ["exploreMoreTouchable", "exploreMoreContainer", "cardContainer"],
  PREFIX,
);
/**
 * The position becomes part of the ID: for the third add-on, `itemContainer` is combined with the
 * prefix and "2".
 */
const getItemByIndexTestIds = (name = "id", index = 0) => getGeneratedTestID(name, PREFIX, String(index));

export interface AddonsData {
  addons?: Addon[];
  /**
   * `noAddons` is for the empty list; the other labels go on to getAddonPricing.
   */
  labels?: PriceLabels & { noAddons?: string };
  exploreMore?: AddonLink;
}

export function AddonsSection({ addons = [], labels, exploreMore }: AddonsData) {
  const line = usePageLine();
  const styles = useStyles();
  const ids = wirelessDashboardAddonSectionTestIds;
  // A missing list counts as empty through the default. If there is still something to explore,
  // the card stays and shows the `noAddons` text above that row; with neither, the whole card
  // goes.
  if (addons.length === 0 && !exploreMore) return null;
  // The position is also the key, so React matches items by place: after a reorder, state inside
  // an item would stay with the place and not move with the add-on. Each item carries its divider
  // as a top border, and the style from getAddonItemStyle comes after it in the array so that it
  // can override that border.
  return (
    <PageCard testID={ids.cardContainer} style={styles.card}>
      {addons.length === 0 && (
        <Text styleName="bodySmRegular" text={labels?.noAddons} customStyle={[styles.subtle, styles.empty]} />
      )}
      {addons.map((addon, index) => (
        <View
          key={index}
          testID={getItemByIndexTestIds("itemContainer", index)}
          style={[styles.divided, getAddonItemStyle(addons, index, [styles.first, styles.first])]}
        >
          <AddonItem addon={addon} index={index} labels={labels} />
        </View>
      ))}
      {exploreMore && (
        <View testID={ids.exploreMoreContainer}>
          <ActionRow
            testID={ids.exploreMoreTouchable}
            title={exploreMore.title}
            onPress={() => navigateToLink(exploreMore, line)}
          />
        </View>
      )}
    </PageCard>
  );
}

function AddonItem({ addon, index, labels }: { addon: Addon; index: number; labels?: PriceLabels }) {
  const line = usePageLine();
  const styles = useStyles();
  // A constant of its own keeps the check `link &&` valid inside the press handler: TypeScript
  // forgets within a callback that a property such as `addon.link` was checked.
  const { link } = addon;
  const id = (name: string) => getItemByIndexTestIds(name, index);
  // Without a link the item has neither a press handler nor a chevron, so nothing hints at a way
  // on. With one, the position is handed to navigateToLink along with the line.
  return (
    <PressableSurface
      testID={id("itemTouchable")}
      onPress={link && (() => navigateToLink(link, line, index))}
      style={(pressed) => [styles.item, pressed && styles.pressed]}
    >
      <MyQuarvelIconByName
        testID={id("itemIcon")}
        name={getAddonIconName(addon.icon)}
        size={IconSize._MD}
        colorKey="iconNeutral"
      />
      <View style={styles.words}>
        <View style={styles.title}>
          <Text
            testID={id("itemPrimaryText")}
            styleName="headingXsMedium"
            text={addon.name}
            customStyle={styles.name}
          />
          <Text
            testID={id("itemPricingText")}
            styleName="bodySmMedium"
            text={getAddonPricing(addon.price, labels, addon.unitOfMeasure)}
          />
        </View>
        {!!addon.description && (
          <Text
            testID={id("itemSecondaryText")}
            styleName="bodySmRegular"
            text={addon.description}
            customStyle={styles.subtle}
          />
        )}
      </View>
      {link && <ChevronRightSvg testID={id("itemTrailingChevron")} size={IconSize._MD} colorKey="iconLink" />}
    </PressableSurface>
  );
}

/**
 * The card gives up its vertical padding because the items, the empty text and the last row each
 * bring their own, which would otherwise add up at the ends. A long name may shrink and wrap, and
 * `flexWrap` on `title` lets the price move below the name when they don't fit on one line.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  card: { paddingVertical: 0 },
  divided: { borderTopWidth: BorderWidth.md, borderColor: colors.uiGenericStrokeOpacity },
  first: { borderTopWidth: BorderWidth.none },
  item: { flexDirection: "row", alignItems: "center", gap: Space.sm, paddingVertical: Space.md },
  pressed: { opacity: Opacity._80 },
  words: { flex: 1, gap: Space._3Xs },
  title: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "baseline",
    justifyContent: "space-between",
    columnGap: Space.xs,
  },
  name: { flexShrink: 1 },
  subtle: { color: colors.textBodySubtle },
  empty: { paddingVertical: Space.md },
}));
