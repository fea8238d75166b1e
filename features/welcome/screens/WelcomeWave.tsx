import { Gradient } from "@quarvel/platform/gradient";
import { StyleSheet, View } from "react-native";
import Svg, { Defs, LinearGradient, Path, Stop } from "react-native-svg";

export const WAVE_HEIGHT = 86;

const RIBBON = ["#0B4A6E", "#016A9C", "#017BB3"];

/** The ground of the greeting: the ribbon, closed by its S-shaped edge and two lighter echoes of it. */
export function WelcomeWave() {
  return (
    <View style={StyleSheet.absoluteFill} pointerEvents="none">
      <Gradient
        colors={RIBBON}
        locations={[0, 0.6, 1]}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 1 }}
        style={styles.ground}
      />
      <Svg
        style={styles.wave}
        width="100%"
        height={WAVE_HEIGHT}
        viewBox="0 0 390 86"
        preserveAspectRatio="none"
      >
        <Defs>
          <LinearGradient id="welcomeWave" x1="0" y1="0" x2="1" y2="0">
            <Stop stopColor="#0A5379" />
            <Stop offset="1" stopColor="#017BB3" />
          </LinearGradient>
        </Defs>
        <Path d="M0 0H390V86C390 56 370 46 338 46H62C24 46 0 28 0 0Z" fill="#7FCDEC" opacity={0.5} />
        <Path d="M0 0H390V74C390 46 370 34 338 34H58C22 34 0 18 0 0Z" fill="#38A9D8" />
        <Path d="M0 0H390V62C390 36 370 22 338 22H54C20 22 0 10 0 0Z" fill="url(#welcomeWave)" />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  ground: { position: "absolute", top: 0, left: 0, right: 0, bottom: WAVE_HEIGHT - 1 },
  wave: { position: "absolute", bottom: 0, left: 0, right: 0 },
});
