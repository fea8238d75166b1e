/*
 * Fades and grows the logo into place once, when it is mounted.
 */
import { Gradient as GradientView } from "@quarvel/platform/gradient";
import { QuarvelMark } from "@quarvel/ui/brand";
import { BorderRadius, Gradient, IconSize, Motion } from "@quarvel/ui/design-system/tokens";
import { useEffect, useRef } from "react";
import { Animated, StyleSheet } from "react-native";
import { loginTestids } from "./testIds";

/** The maker's mark, which comes up softly. */
export function SignInLogo() {
  // The ref keeps one Animated.Value for the component's life; a new one at each rendering would
  // begin at 0 again.
  const progress = useRef(new Animated.Value(0)).current;

  // The native driver can move opacity and transform, but no layout properties such as width.
  useEffect(() => {
    Animated.timing(progress, { toValue: 1, duration: Motion.dur500, useNativeDriver: true }).start();
  }, [progress]);

  // At progress 0.5 the logo is half opaque and drawn at 0.9 of its size.
  const scale = progress.interpolate({ inputRange: [0, 1], outputRange: [0.8, 1] });
  return (
    <Animated.View
      style={[styles.logo, { opacity: progress, transform: [{ scale }] }]}
      testID={loginTestids.quarvelLogoAnimation}
    >
      <GradientView {...Gradient.ribbonGradient} style={styles.ground}>
        <QuarvelMark size={IconSize._LG} />
      </GradientView>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  logo: { alignSelf: "center", width: IconSize._2XL, height: IconSize._2XL },
  ground: { flex: 1, alignItems: "center", justifyContent: "center", borderRadius: BorderRadius._12 },
});
