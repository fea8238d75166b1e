/*
 * Holds the animated spinner that several loaders share, and the hook that picks its source by the
 * colour scheme. The outer view is the one accessible element and carries the role and the label.
 */
import { translate } from "@quarvel/core/i18n";
import { AppAnimationPlayer, type AppLottiePlayerProps, lotties } from "@quarvel/ui/design-system/animation";
import { useDarkModeSelect } from "@quarvel/ui/theme";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { loaderAnimationTestId } from "./loaderTestIds";

/**
 * Taken from the player's own props, so that the loaders accept just what it can play.
 */
export type LottieSource = AppLottiePlayerProps["source"];

/** The spinner that shows on pages of the present scheme. */
export const useSpinnerSource = (): LottieSource =>
  useDarkModeSelect(lotties.spinfinityBlue, lotties.spinfinityWhite);

interface SpinnerProps {
  source: LottieSource;
  size: number;
  /**
   * Goes to the outer view only: Loader stretches it over the screen, and the animation inside
   * stays size by size.
   */
  style?: StyleProp<ViewStyle>;
}

/** A square animation that a screen reader hears as "Loading". */
export function Spinner({ source, size, style }: SpinnerProps) {
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={translate("loading.spinner")}
      testID={loaderAnimationTestId}
      style={style}
    >
      <AppAnimationPlayer
        type="lottie"
        source={source}
        autoPlay
        loop
        testID="lottieViewTestId"
        style={{ width: size, height: size }}
      />
    </View>
  );
}
