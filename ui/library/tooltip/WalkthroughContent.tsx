import { TextWithStyle } from "@quarvel/ui/library/text";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";
import { CoachingTooltipContent, type CoachingTooltipContentProps } from "./CoachingTooltipContent";
import { translate } from "./texts";

export type WalkthroughContentProps = CoachingTooltipContentProps & {
  /** From 1 on. */
  currentStep?: number;
  totalSteps?: number;
};

/** One step of a guided walkthrough. */
export function WalkthroughContent({
  currentStep,
  totalSteps,
  buttonLabel = translate("tooltip.next"),
  ...lesson
}: WalkthroughContentProps) {
  const { HIGH_EMPHASIS_REV } = useColors();
  return (
    <View style={styles.step}>
      {currentStep && totalSteps && (
        <TextWithStyle
          text={translate("tooltip.step", { currentStep, totalSteps })}
          styleName="legalRegular"
          customStyle={{ color: HIGH_EMPHASIS_REV }}
        />
      )}
      <CoachingTooltipContent {...lesson} buttonLabel={buttonLabel} />
    </View>
  );
}

const styles = StyleSheet.create({ step: { gap: Spacing["2XS"], padding: Spacing.M } });
