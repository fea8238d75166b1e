/*
 * Builds the loading animation as Lottie data in code, once for each theme, and plays it in a
 * loop. `dots` makes the document, and the component only picks the one for the current mode.
 * `aria-hidden` keeps the view from screen readers.
 */
import { circle, fill, group, lottieDocument } from "@quarvel/ui/design-system/animation";
import { DarkColor, LightColor, useIsDarkMode } from "@quarvel/ui/design-system/tokens";
import { AppLottieView } from "@quarvel/ui/library/lottie";
import { type StyleProp, View, type ViewStyle } from "react-native";

const FRAMES = 90;
const HEIGHT = 18;

/** Three dots that light up in turn, in the top strip of the square canvas. */
function dots(color: string) {
  const dot = (place: number) => {
    // The dots start at frames 5, 20 and 35; the last is dim again at 80, before `FRAMES`, so the
    // keyframes stay in order and the loop joins without a jump.
    const start = 5 + place * 15;
    const shape = { ...circle(8), p: { a: 0, k: [(place - 1) * 15, HEIGHT / 2 - 24] } };
    return group([shape, fill(color)], {
      opacity: [
        [0, 30],
        [start, 30],
        [start + 20, 100],
        [start + 45, 30],
        [FRAMES, 30],
      ],
    });
  };
  return { ...lottieDocument("loadingDots", FRAMES, [0, 1, 2].map(dot)), h: HEIGHT };
}

const LIGHT = dots(LightColor.surfaceActive);
const DARK = dots(DarkColor.surfaceActive);

export function LoadingDots({ style, testID }: { style: StyleProp<ViewStyle>; testID: string }) {
  const source = useIsDarkMode() ? DARK : LIGHT;
  return (
    <View aria-hidden>
      <AppLottieView
        source={source}
        autoPlay
        loop
        resizeMode="contain"
        hardwareAccelerationAndroid
        style={style}
        testID={testID}
      />
    </View>
  );
}
