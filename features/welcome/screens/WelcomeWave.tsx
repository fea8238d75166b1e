import { Gradient as GradientView } from "@quarvel/platform/gradient";
import { Gradient, useColors } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";
import Svg, { Path } from "react-native-svg";

export const WAVE_HEIGHT = 110;

// Each edge closes off what lies below it.
const RIBBON_EDGE = "M0 0C0 30 20 46 54 46H338C370 46 390 60 390 86V110H0Z";
const FIRST_ECHO = "M0 8C0 42 22 58 58 58H338C370 58 390 70 390 98V110H0Z";
const SECOND_ECHO = "M0 16C0 52 24 70 62 70H338C370 70 390 80 390 110H0Z";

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
        viewBox="0 0 390 110"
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
