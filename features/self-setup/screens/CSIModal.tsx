/*
 * Runs the setup in its older form. useSetupFlow supplies the step, SetupScreen puts the shared
 * handling around it, and this code adds one scrolling card and a header. The card reports its
 * scrolling upwards, so that the header can draw a line beneath itself.
 */
import { useScreenParams } from "@quarvel/frame/navigation/screens";
import { IconTypes, ModalActionHeader, ModalProgressHeader } from "@quarvel/ui/library/modal";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { useState } from "react";
import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { CSIAdaptiveCard } from "../elements/CSIAdaptiveCard";
import { SetupScreen } from "./SetupScreen";
import { useSetupFlow } from "./useSetupFlow";

/** The older screen: the whole card scrolls under a header that counts the steps. */
export function CSIModal() {
  const { ban = "", type } = useScreenParams("CSIModal") ?? {};
  const flow = useSetupFlow({ ban, type, isOlder: true });
  // Keeps the number of the scrolled step, not just a flag. When the flow goes from step 3 to step
  // 4, the comparison with stepNumber fails by itself, and the new card starts without the line.
  const [scrolledStep, setScrolledStep] = useState<number>();
  const { adaptiveCard, progress } = flow.step;

  const header = (
    <CSIModalHeader
      progress={progress?.step}
      totalSteps={progress?.totalSteps}
      handleClose={flow.askToLeave}
      isScrollable={scrolledStep === flow.stepNumber}
    />
  );
  return (
    <SetupScreen flow={flow} header={header}>
      <CSIAdaptiveCard
        adaptiveCard={adaptiveCard}
        containerStyle={{ paddingVertical: Spacing.M }}
        onScrolled={(isScrolled) => setScrolledStep(isScrolled ? flow.stepNumber : undefined)}
      />
    </SetupScreen>
  );
}

interface CSIModalHeaderProps {
  totalSteps?: number;
  progress?: number;
  handleClose: () => void;
  /**
   * True once the current card has been scrolled, which is what colours the line.
   */
  isScrollable: boolean;
}

/**
 * Shows progress when both numbers are there and differ: 2 of 5 gets the bar, 5 of 5 just the
 * close action. A 0 counts as missing.
 */
function CSIModalHeader({ totalSteps, progress, handleClose, isScrollable }: CSIModalHeaderProps) {
  const { OUTLINE } = useColors();
  // The navigator hides its header for this screen, so this one has to clear the top inset itself.
  const { top } = useSafeAreaInsets();
  return (
    <View
      style={{
        paddingTop: top,
        borderBottomWidth: 1,
        borderBottomColor: isScrollable ? OUTLINE : "transparent",
      }}
    >
      {progress && totalSteps && progress !== totalSteps ? (
        <ModalProgressHeader
          currentStep={progress}
          stepsIndicator={{ totalSteps, variant: "continuous" }}
          cancelClick={handleClose}
        />
      ) : (
        <ModalActionHeader rightAction={{ iconType: IconTypes.CLOSE, onPress: handleClose }} />
      )}
    </View>
  );
}
