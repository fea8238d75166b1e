/*
 * Draws the text of the second step and its "don't show again" checkbox. The tick lives with the
 * caller, because the answers drawn beside this part are handled by the same steps hook.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { Space } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";
import { DontShowAgain } from "./DontShowAgain";
import { useAppFeedbackAnalytics } from "./feedbackAnalytics";
import type { FeedbackPromptInfo } from "./feedbackInfo";
import { StepTexts } from "./StepTexts";

interface FeedbackPromptProps {
  feedbackPrompt?: FeedbackPromptInfo;
  checkboxSelected: boolean;
  setCheckboxSelected: (isSelected: boolean) => void;
}

/** The second step: what could be better? */
export function FeedbackPrompt({
  feedbackPrompt,
  checkboxSelected,
  setCheckboxSelected,
}: FeedbackPromptProps) {
  const { feedbackPageLoadAnalytics, dontShowAgainAnalytics } = useAppFeedbackAnalytics();

  // Reports the click before it changes the tick, and does so both ways: ticking and unticking
  // send the same record, which doesn't tell them apart.
  function flip() {
    AnalyticsManager.sendRNLinkClick(dontShowAgainAnalytics);
    setCheckboxSelected(!checkboxSelected);
  }

  return (
    <View style={styles.step}>
      <StepTexts step={feedbackPrompt} pageLoad={feedbackPageLoadAnalytics} />
      <DontShowAgain
        label={feedbackPrompt?.checkboxLabel ?? ""}
        isSelected={checkboxSelected}
        onPress={flip}
      />
    </View>
  );
}

const styles = StyleSheet.create({ step: { gap: Space.xs } });
