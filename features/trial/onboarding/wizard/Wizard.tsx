/*
 * Frames a sequence of pages with a progress stepper above and a footer below. The place and the
 * handlers come from useWizard, the animated styles from useWizardMotion, and the drawing of each
 * step from the component passed as page. The caller supplies what happens at both ends.
 */
import type { TrialPage } from "@quarvel/features/trial/names";
import { Page } from "@quarvel/frame/pages/plain-page";
import { ProgressStepper } from "@quarvel/ui/design-system/stepper";
import { StepGuide } from "@quarvel/ui/design-system/text";
import { Space } from "@quarvel/ui/design-system/tokens";
import type { ComponentType } from "react";
import { StyleSheet, View } from "react-native";
import Animated from "react-native-reanimated";
import { TryQuarvelFooter } from "../TryQuarvelFooter";
import { useWizard, type WizardOptions } from "./useWizard";
import { useWizardMotion } from "./useWizardMotion";

interface WizardProps extends WizardOptions<TrialPage> {
  /** Draws one of the steps. */
  page: ComponentType<TrialPage>;
  backLabel?: string;
}

/** Pages that follow one another, with how far one has come. */
export function Wizard({ page: PageOfStep, backLabel, handleNextFromLastPage, ...options }: WizardProps) {
  const { currentStep, pageData, stepCount, handlePressNext, handlePressBack } = useWizard({
    ...options,
    // Wraps the caller's handler so that the leaving animation starts first and navigation follows
    // at once. It can use motion, declared further down, because it runs on a press, after the
    // render has finished.
    handleNextFromLastPage() {
      // The way on never waits for what accompanies it.
      motion.leave();
      handleNextFromLastPage();
    },
  });
  const motion = useWizardMotion(currentStep);

  // The first step offers no back button in the footer. The step counts from 0 but the stepper
  // from 1, so step 0 of 4 shows 1 of 4. The key on the page remounts it for each step, so no
  // state carries over from the one before.
  return (
    <Page
      isFullWidth
      footer={
        <TryQuarvelFooter
          label={pageData?.continueCta?.label}
          onNext={handlePressNext}
          backLabel={backLabel}
          onBack={currentStep > 0 ? handlePressBack : undefined}
        />
      }
    >
      <Animated.View style={[styles.stepper, motion.stepperStyle]}>
        <ProgressStepper progress={currentStep + 1} total={stepCount} />
      </Animated.View>
      <View style={styles.pages}>
        <StepGuide step={currentStep}>
          <Animated.View key={currentStep} style={[styles.page, motion.pageStyle]}>
            {pageData && <PageOfStep {...pageData} />}
          </Animated.View>
        </StepGuide>
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({
  stepper: { transformOrigin: "left center", paddingHorizontal: Space.lg, paddingTop: Space.lg },
  pages: { flexGrow: 1, overflow: "hidden" },
  page: { flexGrow: 1 },
});
