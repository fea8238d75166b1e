/*
 * Writes the heading and body of one step and reports that step as a page. Both entry prompts and
 * the feedback prompt go through it, so swapping steps mounts a new copy with the next page
 * record.
 */
import { type PageLoad, useReportedWindow } from "@quarvel/core/analytics";
import { Text, type TextStyleName } from "@quarvel/ui/design-system/text";
import { useColors } from "@quarvel/ui/design-system/tokens";
import { FeedbackModalTestIds } from "./testIds";

interface StepTextsProps {
  /**
   * Only the two texts are asked for, so the content of either step fits.
   */
  step?: { heading?: string; subContent?: string };
  pageLoad: PageLoad;
  headingStyle?: TextStyleName;
}

/** What a step says; it reports the step as a page of its own when it appears. */
export function StepTexts({ step, pageLoad, headingStyle = "headingXlBold" }: StepTextsProps) {
  const centred = { textAlign: "center", color: useColors("textBody") } as const;

  useReportedWindow(pageLoad);

  return (
    <>
      <Text
        styleName={headingStyle}
        text={step?.heading ?? ""}
        customStyle={centred}
        accessibilityRole="header"
        testID={FeedbackModalTestIds.title}
      />
      <Text
        styleName="bodyBaseRegular"
        text={step?.subContent ?? ""}
        customStyle={centred}
        testID={FeedbackModalTestIds.message}
      />
    </>
  );
}
