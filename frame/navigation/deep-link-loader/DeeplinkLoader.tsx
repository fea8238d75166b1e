/*
 * Draws the full-screen cover that stands while a link is being worked out. The service's flag
 * goes through `useDeeplinkLoaderAnimation`, which returns `isVisible` for the modal and
 * `animatedStyle` for the picture and text. Showing and hiding are up to the service, so the
 * component takes no props.
 */
import { translate } from "@quarvel/core/i18n";
import { getGeneratedTestID } from "@quarvel/core/utils/pure";
import { Modal } from "@quarvel/platform/modal";
import { AppLottiePlayer, lotties } from "@quarvel/ui/design-system/animation";
import { StatusBarSigns } from "@quarvel/ui/design-system/status-bar";
import { Text } from "@quarvel/ui/design-system/text";
import { BgAnimation } from "@quarvel/ui/library/motion";
import { Spacing } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";
import Animated from "react-native-reanimated";
import { DeeplinkLoaderService } from "./deeplinkLoaderService";
import "./texts";
import { useDeeplinkLoaderAnimation } from "./useDeeplinkLoaderAnimation";

export const deepLinkTestIds = {
  deepLinkLoader: getGeneratedTestID("deeplink-loader-animated-view", "DeepLink"),
};

const TEXT_ANIMATION_LOTTIE_HEIGHT = 300;

/** The root layout draws it above everything; `DeeplinkLoaderService` shows and hides it. */
export function DeeplinkLoader() {
  // The modal has to follow `isVisible` and not the service's flag: the flag drops as soon as the
  // action ends, while `isVisible` stays true until the fade-out is over.
  const { animatedStyle, isVisible } = useDeeplinkLoaderAnimation(
    DeeplinkLoaderService.useShouldShowLoader(),
  );

  // The background stays outside the animated view, so it covers the screen while the picture and
  // text are still at opacity 0. The picture loops because the wait has no known length.
  return (
    <Modal transparent statusBarTranslucent visible={isVisible}>
      <View style={styles.container}>
        <StatusBarSigns isOnDark />
        <BgAnimation skipIntro />
        <Animated.View
          accessibilityLiveRegion="polite"
          style={[styles.animation, animatedStyle]}
          testID={deepLinkTestIds.deepLinkLoader}
        >
          <AppLottiePlayer autoPlay loop source={lotties.auralisBlue} style={styles.lottie} />
          <Text styleName="headingLgBold" text={translate("deepLinkLoader.text")} />
        </Animated.View>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  container: { flex: 1, alignItems: "center", justifyContent: "center" },
  animation: {
    width: "100%",
    height: TEXT_ANIMATION_LOTTIE_HEIGHT,
    marginBottom: 120,
    alignItems: "center",
    justifyContent: "center",
  },
  lottie: { width: 160, height: 160, marginVertical: Spacing.L },
});
