/*
 * Lays a looping animation as large as the window over the page, on a ground of the theme's WHITE,
 * or renders nothing while show is false. The absolute layer sets no size or edges itself; the
 * window's size is given to the animation inside.
 */
import { useWindowSize } from "@quarvel/platform/appearance";
import { AppAnimationPlayer } from "@quarvel/ui/design-system/animation";
import { useColors } from "@quarvel/ui/theme";
import { ScrollView, View } from "react-native";
import { fullPageLoaderTestId } from "./loaderTestIds";
import type { LottieSource } from "./Spinner";

interface FullPageLoaderProps {
  lottieSource: LottieSource;
  show: boolean;
  scrollEnabled?: boolean;
}

/** An animation over a whole page. */
export function FullPageLoader({ lottieSource, show, scrollEnabled = false }: FullPageLoaderProps) {
  const { WHITE } = useColors();
  // Read before the early return, since React needs the same hooks in the same order at each
  // render.
  const screen = useWindowSize();
  if (!show) return null;
  return (
    <View testID={fullPageLoaderTestId} style={{ position: "absolute", backgroundColor: WHITE }}>
      <ScrollView testID="scrollViewTestId" scrollEnabled={scrollEnabled}>
        <AppAnimationPlayer
          type="lottie"
          source={lottieSource}
          autoPlay
          loop
          resizeMode="cover"
          testID="lottieTestId"
          style={{ ...screen, backgroundColor: WHITE }}
        />
      </ScrollView>
    </View>
  );
}
