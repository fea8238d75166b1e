/*
 * Walks through the tutorial's steps on a single screen, with the current place held in the
 * route's screenData instead of in state. Moving forward plays the old step out, waits on a timer,
 * navigates to this screen with the next number and plays the new step in; moving back navigates
 * at once. After the last step it goes to the activation loader, and before the first it goes back
 * in the navigation. The ellipse behind the picture rocks independently of the steps.
 */
import { useSafeTimeout } from "@quarvel/core/utils/hooks";
import { useTrialPage } from "@quarvel/features/trial/activation";
import { TryQuarvelStackScreenName as Screen } from "@quarvel/features/trial/names";
import { leaveFlow } from "@quarvel/frame/navigation/headers/builders";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { Page, PagePlaceholder, reportClick, usePageLoad } from "@quarvel/frame/pages/plain-page";
import { useFontScale } from "@quarvel/platform/appearance";
import { RemoteImage } from "@quarvel/ui/design-system/media";
import { StepGuide } from "@quarvel/ui/design-system/text";
import { MyQuarvelPictograms } from "@quarvel/ui/icons/ds";
import { ButtonWithStyle } from "@quarvel/ui/library/buttons/styled";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Touchable } from "@quarvel/ui/library/touchable";
import { Durations, MAX_FONT_SIZE_MULTIPLIER, Spacing, useColors } from "@quarvel/ui/theme";
import { useRef } from "react";
import { Animated, StyleSheet, View } from "react-native";
import { BackFunctionalArrowIcon } from "./BackFunctionalArrowIcon";
import { Ellipse } from "./Ellipse";
import { TryQuarvelTutorialHeader } from "./TryQuarvelTutorialHeader";
import { useRocking, useStepMotion } from "./useTutorialMotion";

const openStep = (screenData: number) => rootNavigation.navigate(Screen.TRYQUARVEL_TUTORIAL, { screenData });

/** One step after the other on how the eSIM gets onto the phone, up to its installation. */
export function TryQuarvelTutorial({ route }: ScreenProps<"TryQuarvelTutorial">) {
  // Counts from 0, and a route without parameters opens the first step.
  const place = route.params?.screenData ?? 0;
  const tutorial = useTrialPage("tutorial");
  const labels = useTrialPage("commonLabels");
  const { HIGH_EMPHASIS, MEDIUM_EMPHASIS } = useColors();
  // Grows the back button along with larger system text, up to the limit MAX_FONT_SIZE_MULTIPLIER.
  const paddingVertical = Spacing.M * Math.min(useFontScale(), MAX_FONT_SIZE_MULTIPLIER);
  const { setSafeTimeout } = useSafeTimeout();
  // True from a press on next until the next step opens. A ref, because the presses must see the
  // change at once and nothing has to be drawn anew for it.
  const isOnItsWay = useRef(false);
  const motion = useStepMotion();
  const rocking = useRocking();

  const steps = tutorial?.steps ?? [];
  // Undefined while the tutorial loads and also for a place beyond the end: with 4 steps, place 4
  // gives the placeholder below.
  const step = steps[place];
  usePageLoad(step?.analyticsPageLoad);
  if (!tutorial || !step) return <Page children={<PagePlaceholder />} />;

  function next() {
    // A second press during the way out would report another click and start the animation and the
    // timer again.
    if (isOnItsWay.current) return;
    reportClick(step?.continueCta?.analyticsLinkClick);
    // With 4 steps, place 3 finds nothing at index 4 and goes to the loader without the step
    // animation.
    if (!steps[place + 1]) return rootNavigation.navigate(Screen.TRYQUARVEL_ESIM_ACTIVATION_LOADER);
    isOnItsWay.current = true;
    motion.out();
    // Durations.M is also how long motion.out() moves the picture, so the content changes once the
    // old picture has gone. The lock opens first, so the new step takes presses while it is still
    // coming in.
    setSafeTimeout(() => {
      isOnItsWay.current = false;
      openStep(place + 1);
      motion.in();
    }, Durations.M);
  }

  function back() {
    // Without this check, back from place 2 would open place 1, and the pending timer would then
    // jump to place 3.
    if (isOnItsWay.current) return;
    const linkClickData = step?.backCta?.analyticsLinkClick;
    // The click travels with goBack here and so is not passed to reportClick as well; the other
    // steps report it themselves below.
    if (place === 0) return rootNavigation.goBack({ linkClickData });
    reportClick(linkClickData);
    openStep(place - 1);
  }

  return (
    <Page
      isFullWidth
      footer={
        <View style={styles.buttons}>
          <Touchable
            accessibilityRole="button"
            accessibilityLabel={labels?.back}
            onPress={back}
            style={[styles.back, { paddingVertical }]}
          >
            <BackFunctionalArrowIcon />
          </Touchable>
          <ButtonWithStyle text={step.continueCta?.label} onPress={next} customStyle={styles.next} />
        </View>
      }
    >
      <TryQuarvelTutorialHeader
        title={tutorial.title}
        currentStep={place + 1}
        totalSteps={steps.length}
        onClose={leaveFlow}
      />
      <View style={styles.picture}>
        <Animated.View style={[styles.ellipse, rocking]}>
          <Ellipse />
        </Animated.View>
        <Animated.View style={[styles.image, motion.imageStyle]}>
          {step.image ? (
            <RemoteImage uri={step.image} resizeMode="contain" style={styles.whole} />
          ) : (
            <MyQuarvelPictograms.Smartphone size={144} />
          )}
        </Animated.View>
      </View>
      <Animated.View style={[styles.words, motion.textStyle]}>
        <StepGuide step={place}>
          <TextWithStyle
            styleName="headingXlBold"
            text={step.title}
            accessibilityRole="header"
            customStyle={[styles.centred, { color: HIGH_EMPHASIS }]}
          />
          <TextWithStyle
            styleName="bodyRegular"
            text={step.subtitle}
            customStyle={[styles.centred, { color: MEDIUM_EMPHASIS }]}
          />
        </StepGuide>
      </Animated.View>
    </Page>
  );
}

const styles = StyleSheet.create({
  picture: { flexGrow: 1, minHeight: 280, alignItems: "center", justifyContent: "center" },
  ellipse: { position: "absolute" },
  image: { width: "100%", height: 240, alignItems: "center", justifyContent: "center" },
  whole: { width: "100%", height: "100%" },
  words: { gap: Spacing.S, padding: Spacing.L },
  centred: { textAlign: "center" },
  buttons: { flexDirection: "row", alignItems: "center", gap: Spacing.M },
  back: { minWidth: 44, minHeight: 44, alignItems: "center", justifyContent: "center" },
  next: { flex: 1 },
});
