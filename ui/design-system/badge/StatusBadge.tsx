/*
 * Draws a pill with an icon, a text or both, coloured by a look that is found by name. The text
 * decides the spacing: with it the pill itself is padded, without it the padding moves to the
 * icon. An unknown look is no error, since background and text colour are then simply left unset.
 */
import { Text, type TextProps } from "@quarvel/ui/design-system/text";
import { BorderRadius, IconSize, MAX_FONT_SIZE_MULTIPLIER, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIconByName } from "@quarvel/ui/icons/ds";
import { StyleSheet, View } from "react-native";
import { type StatusBadgeType, useStatusBadgeVariants } from "./statusBadgeLooks";

export type StatusBadgeProps = {
  /** Content from the server may bring a look that is not in the table: then the pill has no ground. */
  type?: StatusBadgeType | (string & {});
  text?: string;
  /** An icon drawn before the text. */
  iconName?: string;
  /**
   * Wins over the look's text colour, which the icon takes otherwise.
   */
  iconColor?: string;
  textStyleName?: TextProps["styleName"];
  numberOfLines?: number;
  /** Shows the label in capitals. */
  upperCase?: boolean;
  /**
   * Caps how far the system's font size setting can enlarge the label.
   */
  maxFontSizeMultiplier?: number;
  testID?: string;
};

/** A small pill that names a state. */
export function StatusBadge({
  type = "",
  text,
  iconName = "",
  iconColor,
  textStyleName = "bodyXxsMedium",
  numberOfLines = 1,
  upperCase = true,
  maxFontSizeMultiplier = MAX_FONT_SIZE_MULTIPLIER,
  testID,
}: StatusBadgeProps) {
  const looks = useStatusBadgeVariants();
  // Checks for own keys only. A plain lookup of a name such as "constructor" would find an
  // inherited member and treat it as a look.
  const look = Object.hasOwn(looks, type) ? looks[type as StatusBadgeType] : undefined;

  // The double negations turn an empty string into false, because React Native does not accept a
  // bare string inside a View. The label for the screen reader keeps the original letter case, so
  // that capitals are not spelled out as an abbreviation.
  return (
    <View
      testID={testID}
      style={[styles.pill, !!text && styles.labelled, { backgroundColor: look?.background }]}
    >
      {!!iconName && (
        <View testID="statusBadgeIcon" style={!text && styles.loneIcon}>
          <MyQuarvelIconByName name={iconName} size={IconSize._SM} color={iconColor ?? look?.text} />
        </View>
      )}
      {!!text && (
        <View style={[styles.label, !!iconName && styles.labelAfterIcon]}>
          <Text
            testID="statusBadgeText"
            text={upperCase ? text.toLocaleUpperCase() : text}
            accessibilityLabel={text}
            styleName={textStyleName}
            numberOfLines={numberOfLines}
            maxFontSizeMultiplier={maxFontSizeMultiplier}
            customStyle={look && { color: look.text }}
          />
        </View>
      )}
    </View>
  );
}

/**
 * The label can shrink, which keeps a long text inside a narrow parent, and its left margin
 * applies just when an icon precedes it.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    alignSelf: "flex-start",
    borderRadius: BorderRadius.full,
  },
  labelled: { paddingVertical: Space._2Xs, paddingHorizontal: Space.xs },
  loneIcon: { padding: Space._2Xs },
  label: { flexShrink: 1 },
  labelAfterIcon: { marginLeft: Space._2Xs },
});
