import { Gradient as GradientView } from "@quarvel/platform/gradient";
import { Gradient, useColors } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";
import Svg, { Path } from "react-native-svg";

export const WAVE_HEIGHT = 86;

// Each edge closes off what lies below it.
const RIBBON_EDGE = "M0 0C0 10 20 22 54 22H338C370 22 390 36 390 62V86H0Z";
const FIRST_ECHO = "M0 0C0 18 22 34 58 34H338C370 34 390 46 390 74V86H0Z";
const SECOND_ECHO = "M0 0C0 28 24 46 62 46H338C370 46 390 56 390 86H0Z";

/** The ground of the greeting: the ribbon, cut by its S-shaped edge and two lighter echoes of it. */
export function WelcomeWave() {
  const { uiRibbonBackgroundGray: page, colorFuncBlue400, ilQuarvelBlue300 } = useColors();
  return (
    <View style={StyleSheet.absoluteFill} pointerEvents="none">
      <GradientView {...Gradient.ribbonGradient} style={StyleSheet.absoluteFill} />
      <Svg
        style={styles.wave}
        width="100%"
        height={WAVE_HEIGHT}
        viewBox="0 0 390 86"
        preserveAspectRatio="none"
      >
        <Path d={RIBBON_EDGE} fill={colorFuncBlue400} />
        <Path d={FIRST_ECHO} fill={page} />
        <Path d={FIRST_ECHO} fill={ilQuarvelBlue300} fillOpacity={0.5} />
        <Path d={SECOND_ECHO} fill={page} />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  // A little lower than the greeting, or a hair of the ribbon shows below it.
  wave: { position: "absolute", bottom: -1, left: 0, right: 0 },
});
