/*
 * Builds a short looping animation of three dots once, when the module loads, and plays that same
 * document wherever the loader is drawn.
 */
import { searchConversationUiTestIds } from "@quarvel/features/assistant/bubbles";
import { AppLottiePlayer, circle, fill, group, lottieDocument } from "@quarvel/ui/design-system/animation";
import { LightColor, Space } from "@quarvel/ui/design-system/tokens";
import { StyleSheet } from "react-native";

const FRAMES = 72;

/**
 * A dot rests at 30, peaks 18 frames after its start and is back at 30 after 40. For the last dot
 * that is 25, 43 and 65, still before frame 72. A start above 32 would put the keyframes out of
 * order. Equal ends keep the loop from jumping.
 */
const dot = (x: number, start: number) =>
  group([{ ...circle(8), p: { a: 0, k: [x, 0] } }, fill(LightColor.fixedBrandBlue)], {
    opacity: [
      [0, 30],
      [start, 30],
      [start + 18, 100],
      [start + 40, 30],
      [FRAMES, 30],
    ],
  });

const DOTS = lottieDocument("dots", FRAMES, [dot(-14, 1), dot(0, 13), dot(14, 25)]);

/** Three dots that light up in turn: somebody is writing. */
export const LoadingDots = () => (
  <AppLottiePlayer
    testID={searchConversationUiTestIds.loadingLottie}
    source={DOTS}
    autoPlay
    loop
    style={styles.dots}
  />
);

const styles = StyleSheet.create({ dots: { width: Space._2Xl, height: Space._2Xl } });
