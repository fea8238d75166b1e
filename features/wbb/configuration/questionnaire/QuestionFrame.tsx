/*
 * Lays out a page of the questionnaire: a head with progress and a close button, and below it the
 * scrolling content. Closing hands the count of earlier failures back unchanged, since leaving by
 * choice is no failure. The same frame serves loading, questions and recommendation, so there is a
 * way out from each of them.
 */
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { CloseButton } from "@quarvel/ui/library/nav-buttons";
import type { ReactNode } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { text } from "../texts";
import { closeQuestionnaire } from "./leaveQuestionnaire";
import { WbbQuestionerProgressBar } from "./WbbQuestionerProgressBar";

interface QuestionFrameProps {
  /** Of the progress bar; none of it shows without steps. */
  numberOfSteps?: number;
  /**
   * Counts from 1; the 0 it falls back to leaves each piece of the bar empty.
   */
  currentStep?: number;
  earlierFailures: number;
  children: ReactNode;
}

/** What every page of the questionnaire stands in. */
export function QuestionFrame({
  numberOfSteps,
  currentStep = 0,
  earlierFailures,
  children,
}: QuestionFrameProps) {
  const backgroundColor = useColors("uiRibbonBackgroundWhite");
  const { top, bottom } = useSafeAreaInsets();
  // The top inset pads the whole page, but the bottom one pads the scrolled content, so the
  // content can pass under the lower edge and its end still comes clear of it.
  return (
    <View style={{ flex: 1, backgroundColor, paddingTop: top }}>
      <View style={styles.head}>
        <View style={styles.close} />
        {numberOfSteps !== undefined && (
          <WbbQuestionerProgressBar numberOfSteps={numberOfSteps} currentStep={currentStep} />
        )}
        <CloseButton
          customContainerStyle={styles.close}
          accessibilityLabel={text("wbbQuestionnaire.close")}
          onPress={() => closeQuestionnaire(earlierFailures)}
        />
      </View>
      <ScrollView tabIndex={0} contentContainerStyle={[styles.content, { paddingBottom: bottom + Space.lg }]}>
        {children}
      </ScrollView>
    </View>
  );
}

/**
 * The empty view on the left shares the close style with the button, and this equal width keeps
 * the bar in the middle.
 */
const styles = StyleSheet.create({
  head: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingHorizontal: Space.xs,
    paddingVertical: Space.xs,
  },
  close: { width: 44, height: 44, padding: 0, paddingTop: 0, alignItems: "center", justifyContent: "center" },
  content: { flexGrow: 1, gap: Space.lg, padding: Space.lg },
});
