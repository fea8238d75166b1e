/*
 * Shows the provider's mark, either still or with an entrance and an exit that follow the test's
 * status.
 */
import { useScaleFadeAnimation } from "@quarvel/features/speed-test/motion";
import {
  CommonSpeedTestStatus,
  type GatewaySpeedTestState,
  getCommonStatus,
  type SpeedTestState,
} from "@quarvel/features/speed-test/names";
import { Motion, Space } from "@quarvel/ui/design-system/tokens";
import { SpeedTestPoweredIcon } from "@quarvel/ui/icons/ds";
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import Animated from "react-native-reanimated";

/**
 * Decoration only, so screen readers pass over it.
 */
export const SpeedTestPowered = () => (
  <View aria-hidden style={styles.mark}>
    <SpeedTestPoweredIcon />
  </View>
);

/** Comes as a test's screen opens, and leaves when its upload is complete. */
export function PoweredByOokla({ status }: { status: SpeedTestState | GatewaySpeedTestState }) {
  // The effect below replays its animation whenever one of these functions changes identity, so it
  // counts on their being stable between renders.
  const { animatedStyle, fadeScaleIn, fadeScaleOut } = useScaleFadeAnimation();
  // Phone and gateway states are first brought to one common set, so a single comparison serves
  // both kinds of test. The wrapper stays mounted after the exit.
  const isOver = getCommonStatus(status) === CommonSpeedTestStatus.UPLOAD_COMPLETE;
  useEffect(
    () => (isOver ? fadeScaleOut : fadeScaleIn)({ delay: Motion.del400 }),
    [isOver, fadeScaleIn, fadeScaleOut],
  );
  return (
    <Animated.View style={animatedStyle}>
      <SpeedTestPowered />
    </Animated.View>
  );
}

const styles = StyleSheet.create({ mark: { alignItems: "center", marginVertical: Space._2Xs } });
