/*
 * Shows where something is as a pin icon followed by text, in two forms. Location takes either
 * ready words or a pair of coordinates, which it has formatted by coordinatesText, and lets the
 * caller adjust its colours and styles. LocationV2 takes ready words only and can add the kind of
 * connection after a thin divider. Both use the same row styles, and both draw nothing at all when
 * they have no place to name.
 */
import { Text, type TextProps } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, IconSize, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { type StyleProp, type TextStyle, View, type ViewStyle } from "react-native";
import { type Coordinate, coordinatesText } from "./figures";

interface LocationProps {
  lat?: Coordinate;
  long?: Coordinate;
  /** Stands in place of the coordinates. */
  customText?: string;
  /**
   * Colours the pin alone; the text keeps its own colour. It has no effect while showDisabledColor
   * is set.
   */
  iconColor?: string;
  showDisabledColor?: boolean;
  textStyle?: TextProps["styleName"];
  customContainerStyle?: StyleProp<ViewStyle>;
  customLatLongTextStyle?: StyleProp<TextStyle>;
  maxFontSizeMultiplier?: number;
  testId?: string;
}

/** A pin with a place; nothing when none is known. */
export function Location({
  lat,
  long,
  customText,
  iconColor,
  showDisabledColor,
  textStyle = "bodyXxsMedium",
  customContainerStyle,
  customLatLongTextStyle,
  maxFontSizeMultiplier,
  testId,
}: LocationProps) {
  // The hooks stand before the early return because React needs the same hooks in the same order
  // on every render, with or without a place.
  const styles = useStyles();
  const { textDisabled, textBodySubtle } = useColors();
  // An empty customText counts as absent and falls back to the coordinates. With neither
  // coordinate known the result is an empty string, which ends the render on the next line.
  const place = customText || coordinatesText(lat, long);
  if (!place) return null;
  const color = showDisabledColor ? textDisabled : textBodySubtle;
  return (
    <View testID={testId} style={[styles.row, customContainerStyle]}>
      <MyQuarvelIcons.PinpointArea size={IconSize._SM} color={(!showDisabledColor && iconColor) || color} />
      <Text
        styleName={textStyle}
        text={place}
        maxFontSizeMultiplier={maxFontSizeMultiplier}
        customStyle={[styles.text, { color }, customLatLongTextStyle]}
      />
    </View>
  );
}

/** Where the customer is and how they are connected; nothing without a place. */
export function LocationV2({
  cityStateText,
  connectionText,
}: {
  cityStateText?: string;
  connectionText?: string;
}) {
  const styles = useStyles();
  // The connection is never shown alone: without a city the whole row is left out, even if
  // connectionText is given.
  if (!cityStateText) return null;
  return (
    <View style={styles.row}>
      <MyQuarvelIcons.PinpointArea size={IconSize._SM} colorKey="iconNeutralSubtle" />
      <Text styleName="bodyXsMedium" text={cityStateText} customStyle={styles.text} />
      {connectionText ? (
        <>
          <View style={styles.divider} />
          <Text styleName="bodyXsMedium" text={connectionText} customStyle={styles.text} />
        </>
      ) : null}
    </View>
  );
}

/**
 * Shrinking lets a long place name wrap inside the row instead of pushing past its edge.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  row: { flexDirection: "row", alignItems: "center", justifyContent: "center", gap: Space.xs },
  text: { flexShrink: 1 },
  divider: { width: 1, height: 14, backgroundColor: colors.iconNeutralDisabled },
}));
