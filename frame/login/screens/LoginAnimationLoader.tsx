/*
 * Draws a full-screen cover whose visibility follows `loginModule.showLoaderSubject`. The
 * subject's values start fades, and the end of a fade-out removes the cover and sets
 * `loginAnimationCompletedSubject`. The texts and the address of the animation come from
 * `loginAnimationManager`, with the brand mark in place of an animation that is missing or fails.
 */
import { useBackHandler } from "@quarvel/core/utils/hooks";
import { loginModule } from "@quarvel/frame/login/module";
import { Gradient as GradientView } from "@quarvel/platform/gradient";
import { QuarvelMark } from "@quarvel/ui/brand";
import { AppAnimationPlayer, LoadingIndicator } from "@quarvel/ui/design-system/animation";
import { StatusBarSigns } from "@quarvel/ui/design-system/status-bar";
import { Text } from "@quarvel/ui/design-system/text";
import { Gradient, IconSize, Motion, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { useEffect, useRef, useState } from "react";
import { Animated, StyleSheet, View } from "react-native";
import { loginAnimationManager } from "./loginAnimationManager";
import { loginAnimationTestIds } from "./testIds";

/** Covers the app while a customer is being signed in. */
export function LoginAnimationLoader() {
  // The fade hook lives out here so that its subscription goes on while nothing is drawn.
  // `LoginAnimation` is mounted just while the cover is, which also limits its hold on the back
  // button to that time.
  const { isDrawn, opacity } = useLoaderFade();
  return isDrawn && <LoginAnimation opacity={opacity} />;
}

function LoginAnimation({ opacity }: { opacity: Animated.Value }) {
  loginAnimationManager.useContent();
  const { headerText, subHeaderText, skinAnimationUrl } = loginAnimationManager;
  // Holds for as long as this cover is mounted: the brand mark stays once the player has failed,
  // and the next cover tries the animation again.
  const [hasFailed, setHasFailed] = useState(false);
  const colors = useColors();
  // The page beneath would go back.
  useBackHandler(() => true);

  return (
    <Animated.View
      style={[styles.cover, { opacity }]}
      accessibilityViewIsModal
      testID={loginAnimationTestIds.loginAnimContainerTestId}
    >
      <StatusBarSigns isOnDark />
      <GradientView {...Gradient.ribbonGradient} style={styles.ground}>
        <View style={styles.animation}>
          {skinAnimationUrl && !hasFailed ? (
            <AppAnimationPlayer
              type="lottie"
              source={{ uri: skinAnimationUrl }}
              autoPlay
              loop
              onAnimationFailure={() => setHasFailed(true)}
            />
          ) : (
            <QuarvelMark />
          )}
        </View>
        <Text
          styleName="headingXlBold"
          accessibilityRole="header"
          text={headerText}
          customStyle={[styles.text, { color: colors.fixedTextInverseHeading }]}
        />
        <Text
          styleName="bodyBaseRegular"
          text={subHeaderText}
          customStyle={[styles.text, { color: colors.fixedTextInverseBody }]}
        />
        <View
          accessible
          accessibilityRole="progressbar"
          accessibilityLabel={subHeaderText}
          style={styles.progress}
        >
          <LoadingIndicator
            size={IconSize._XL}
            appearance="BLUE_GRADIENT"
            testID={loginAnimationTestIds.loginAnimProgressBarTestId}
          />
        </View>
      </GradientView>
    </Animated.View>
  );
}

/** The cover fades; links wait for the moment when it has gone. */
function useLoaderFade() {
  // Starting from the subject's current value makes a loader that is already wanted opaque from
  // the first frame instead of letting the app show through a fade-in.
  const [isDrawn, setIsDrawn] = useState(loginModule.showLoaderSubject.value);
  const opacity = useRef(new Animated.Value(isDrawn ? 1 : 0)).current;

  useEffect(() => {
    const subscription = loginModule.showLoaderSubject.subscribe((isWanted) => {
      // Mounted before the fade-in, as there would be nothing to see otherwise. For a fade-out the
      // state is left alone here, because clearing it now would make the cover vanish at once.
      if (isWanted) setIsDrawn(true);
      const toValue = isWanted ? 1 : 0;
      Animated.timing(opacity, { toValue, duration: Motion.dur200, useNativeDriver: true }).start(
        ({ finished }) => {
          // If the loader is wanted again 100 ms into a 200 ms fade-out, the new animation stops
          // the old one, whose callback then gets `finished: false`. Without this check that
          // callback would remove a cover that is needed again and report it as gone. A completed
          // fade-in must not get past here either.
          if (!finished || isWanted) return;
          setIsDrawn(false);
          const { loginAnimationCompletedSubject } = loginModule;
          // Set after the fade and not when the loader is dismissed; a value that is already true
          // isn't sent a second time.
          if (!loginAnimationCompletedSubject.value) loginAnimationCompletedSubject.next(true);
        },
      );
    });
    return () => subscription.unsubscribe();
  }, [opacity]);

  return { isDrawn, opacity };
}

/**
 * The box for the animation has a fixed size, so the texts below don't move when the brand mark
 * takes its place.
 */
const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, zIndex: 1 },
  ground: { flex: 1, alignItems: "center", justifyContent: "center", padding: Space.xl, gap: Space.xs },
  animation: { width: 160, height: 160, alignItems: "center", justifyContent: "center" },
  text: { textAlign: "center" },
  progress: { marginTop: Space.md },
});
