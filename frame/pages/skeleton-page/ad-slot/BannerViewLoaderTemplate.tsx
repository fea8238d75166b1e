/*
 * Covers a box of the given size with the theme's background colour and a looping animation in its
 * light or dark form; its absolute position keeps it out of the parent's layout.
 */
import { AppLottiePlayer } from "@quarvel/ui/design-system/animation";
import { useColors, useDarkModeSelect } from "@quarvel/ui/theme";
import { View } from "react-native";
import { loadingDark, loadingLight } from "./loadingAnimation";

/** Lies over a banner's box while the banner loads. */
export function BannerViewLoaderTemplate({ width, height }: { width: number; height: number }) {
  const backgroundColor = useColors("BACKGROUND");
  const source = useDarkModeSelect(loadingLight, loadingDark);
  return (
    <View style={{ position: "absolute", top: -1.5, width, height, backgroundColor }}>
      <AppLottiePlayer source={source} autoPlay loop resizeMode="cover" />
    </View>
  );
}
