/*
 * Draws an icon and a text at the end of a tinted strip. It takes no press handler, so an offer
 * that can be tapped needs a pressable around it.
 */
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIconByName } from "@quarvel/ui/icons/ds";
import { View } from "react-native";
import { PromoTestIds } from "./testIds";

const PROMO_ICON_SIZE = IconSize._MD;

/**
 * Both parts of the promo are optional, but the promo itself is not: it is taken apart in the
 * parameter list.
 */
interface PromoProps {
  promo: { iconName?: string; text?: string };
  testID?: string;
}

/** A strip across a card that tells of an offer. */
export function Promo({ promo: { iconName = "", text }, testID }: PromoProps) {
  const styles = useStyles();
  return (
    <View testID={testID} style={styles.strip}>
      <MyQuarvelIconByName
        name={iconName}
        size={PROMO_ICON_SIZE}
        colorKey="iconLink"
        testID={PromoTestIds.icon}
      />
      <Text styleName="bodySmMedium" text={text} customStyle={styles.text} />
    </View>
  );
}

/**
 * The text may shrink, so a long offer wraps beside its icon.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  strip: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "flex-end",
    gap: Space.xs,
    paddingHorizontal: Space.md,
    paddingVertical: Space.xs,
    backgroundColor: colors.uiFlagBackplate,
  },
  text: { flexShrink: 1, color: colors.textLink },
}));
