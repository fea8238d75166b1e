/*
 * Draws one checkbox row: a promotion line if there is one, then picture, name, price and a mark
 * for the selection. The row holds no selection of its own; it shows `isSelected` and reports
 * presses to its owner. The entry for declining uses the same row without a picture, and a picture
 * that can't be had gives way to an icon for its category.
 */
import { getImageUrl } from "@quarvel/core/utils/urls";
import type { Accessory } from "@quarvel/features/buying/choice";
import { RemoteImage } from "@quarvel/ui/design-system/media";
import { Promo } from "@quarvel/ui/design-system/message";
import { ChoicePressable } from "@quarvel/ui/design-system/press";
import {
  BorderRadius,
  BorderWidth,
  getStylesWithColorsHook,
  IconSize,
  Opacity,
  Space,
  useIsTextLarge,
} from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIconByName, MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { formatPrice } from "@quarvel/ui/library/price-summary";
import { Words } from "@quarvel/ui/page-pieces";
import { View } from "react-native";
import { text } from "../texts";
import { type AccessoriesCardData, type AccessoriesLabels, isDecline, promoLineOf } from "./accessory";

/**
 * The two picked fields aren't named in the component's parameters; they arrive together as
 * `employer` and serve only to work out the promotion line.
 */
interface AccessoryRowProps extends Pick<AccessoriesCardData, "discounts" | "fanProfileDetails"> {
  accessory: Accessory;
  labels?: AccessoriesLabels;
  /** Another mark beside a price that was higher. */
  promoFlagIcon?: boolean;
  isSelected: boolean;
  onPress: () => void;
  testID?: string;
}

/** One accessory with its picture and price, or the way to decline them all. */
export function AccessoryRow({
  accessory,
  labels,
  promoFlagIcon,
  isSelected,
  onPress,
  testID,
  ...employer
}: AccessoryRowProps) {
  const styles = useStyles();
  // With large text the name and price stand one above the other, since side by side they would
  // leave each other too little width.
  const isTextLarge = useIsTextLarge();
  // An empty result leaves the promotion out altogether.
  const promo = promoLineOf(accessory, labels, employer);
  // A missing or zero `price` hides both the price and the picture. An empty `name` is replaced by
  // the app's own words only on the decline entry; another accessory without a name gets no text.
  const { name, price, masterImageUrl, accessorySubCategory } = accessory;
  return (
    <ChoicePressable
      kind="checkbox"
      isOn={isSelected}
      testID={testID}
      onPress={onPress}
      style={({ pressed }) => [styles.box, isSelected && styles.selected, pressed && styles.pressed]}
    >
      {!!promo && <Promo icon={promoFlagIcon ? "SavingsKindrel" : "Offer"} text={promo} />}
      <View style={styles.row}>
        {!isDecline(accessory) && !!price && (
          <RemoteImage
            uri={getImageUrl(masterImageUrl) ?? ""}
            resizeMode="contain"
            fallback={<FallBackIcon category={accessorySubCategory} />}
            style={PICTURE}
          />
        )}
        <View style={[styles.words, !isTextLarge && styles.beside]}>
          <View style={styles.name}>
            <Words
              styleName="headingSmMedium"
              numberOfLines={3}
              text={
                name || (isDecline(accessory) ? text("buyingAddOns.accessories.noThanksBtnText") : undefined)
              }
            />
          </View>
          <Words styleName="headingSmMedium" text={price ? formatPrice(price) : undefined} />
        </View>
        {isSelected ? (
          <MyQuarvelIcons.CheckCircleFilled size={IconSize._MD} colorKey="iconActive" />
        ) : (
          <View style={styles.mark} />
        )}
      </View>
    </ChoicePressable>
  );
}

/**
 * The keys must match `accessorySubCategory` to the letter, "Screen-Protectors" with its hyphen
 * included. A category that isn't listed, or none, gets the headphones.
 */
const CATEGORY_ICONS: Partial<Record<string, string>> = {
  Cases: "AccessoriesCases",
  Chargers: "AccessoriesChargers",
  "Screen-Protectors": "AccessoriesScreenProtectors",
};

/** Stands for a picture that the shop doesn't have. */
export const FallBackIcon = ({ category = "", size = 48 }: { category?: string; size?: number }) => (
  <MyQuarvelIconByName name={CATEGORY_ICONS[category] ?? "AccessoriesHeadphones"} size={size} />
);

/**
 * Kept outside the component, so that every row and every render pass the same style object.
 */
const PICTURE = { width: 60, height: 60 };

/**
 * The empty `mark` must take as much room as the check icon, or the words would shift on
 * selection. Its side is the icon's size less 4, with a margin of 2 all round: for an icon of 24
 * that is 20 + 2 + 2 = 24. `selected` follows `box` in the row's style list and so replaces its
 * border colour and background.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  box: {
    overflow: "hidden",
    borderRadius: BorderRadius._16,
    borderWidth: BorderWidth.md,
    borderColor: colors.uiContainersStroke,
    backgroundColor: colors.uiListBackplate,
  },
  selected: { borderColor: colors.uiBorderActive, backgroundColor: colors.uiListBackplateActive },
  pressed: { opacity: Opacity._80 },
  row: { flexDirection: "row", alignItems: "center", gap: Space.sm, minHeight: 60, padding: Space.md },
  words: { flex: 1, gap: Space._3Xs },
  beside: { flexDirection: "row", alignItems: "center", gap: Space.sm },
  name: { flexShrink: 1, flexGrow: 1 },
  mark: {
    width: IconSize._MD - 4,
    height: IconSize._MD - 4,
    margin: 2,
    borderRadius: IconSize._MD / 2,
    borderWidth: BorderWidth.md,
    borderColor: colors.uiFormsStrokeNeutral,
  },
}));
