/*
 * Draws two pictures: a pictogram on a rounded square within a circle, and an envelope made of SVG
 * paths. Both take their colours from the theme, and neither takes props, so their sizes are fixed
 * here.
 */
import { BorderRadius, getStylesWithColorsHook, IconSize } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelPictograms } from "@quarvel/ui/icons/ds";
import { useColors } from "@quarvel/ui/theme";
import { View } from "react-native";
import Svg, { G, Path } from "react-native-svg";

// What stands over the words of a history without payments, in the newer look and in the classic one.

export function CardInCircle() {
  const styles = useStyles();
  return (
    <View style={styles.circle}>
      <View style={styles.square}>
        <MyQuarvelPictograms.Payment size={IconSize._5XL} colorKey="fixedGrays600" />
      </View>
    </View>
  );
}

/** An open envelope with a bill in it. */
export function MailIcon() {
  const { HIGH_EMPHASIS, ALWAYS_QUARVEL_BLUE } = useColors();
  // Coordinates run from 0 to 96 and the picture is 96 wide, so one path unit is one layout unit.
  // It is decoration and hidden from screen readers; the words under it tell the state.
  return (
    <Svg width={96} height={96} viewBox="0 0 96 96" aria-hidden>
      <G fill="none" strokeWidth={2.5} strokeLinecap="round" strokeLinejoin="round">
        <Path
          stroke={HIGH_EMPHASIS}
          d="M24 50V12h48v38M24 33l-12 9v38a4 4 0 0 0 4 4h64a4 4 0 0 0 4-4V42l-12-9M12 42l36 24 36-24"
        />
        <Path stroke={ALWAYS_QUARVEL_BLUE} d="M48 21v4m0 20v4m6-24h-8a5 5 0 0 0 0 10h4a5 5 0 0 1 0 10h-8" />
      </G>
    </Svg>
  );
}

const CENTERED = { alignItems: "center", justifyContent: "center" } as const;

/**
 * The circle is round because its radius, 79, is half of its 158; the two change together.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  circle: {
    ...CENTERED,
    width: 158,
    height: 158,
    borderRadius: 79,
    backgroundColor: colors.fixedBrandBlue100,
  },
  square: {
    ...CENTERED,
    width: 75,
    height: 75,
    borderRadius: BorderRadius._8,
    backgroundColor: colors.fixedGraysWhite,
  },
}));
