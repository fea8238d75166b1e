/*
 * Draws the modal headers under one another on a single sheet, so that their looks can be
 * compared. No handlers are passed, so the buttons are there to be seen only.
 */
import { ProgressTrackerVariant } from "@quarvel/ui/library/progress";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { View } from "react-native";
import { IconTypes } from "./iconTypes";
import { ModalActionHeader } from "./ModalActionHeader";
import { ModalProgressHeader } from "./ModalProgressHeader";
import { ModalTransparentHeaderOverContent } from "./ModalTransparentHeaderOverContent";

/**
 * The action header appears with icons on both sides, with words and a long title, and with a
 * right action alone. The floating header is positioned absolutely and adds no height, so it gets
 * a coloured box of 120 to lie over.
 */
export default function ModalHeadersSheet() {
  const { FULL_WIDTH_CARD, ALWAYS_COBALT } = useColors();
  return (
    <View style={{ gap: Spacing.L, backgroundColor: FULL_WIDTH_CARD }}>
      <ModalActionHeader
        leftAction={{ iconType: IconTypes.LEFT_ARROW }}
        rightAction={{ iconType: IconTypes.CLOSE }}
        title="Kitchen tablet"
      />
      <ModalActionHeader leftAction={{ text: "Cancel" }} title="A profile with a rather long name" />
      <ModalActionHeader rightAction={{ iconType: IconTypes.RIGHT_ARROW }} />
      <ModalProgressHeader
        currentStep={2}
        stepsIndicator={{ totalSteps: 5, variant: ProgressTrackerVariant.SEGMENTED }}
      />
      <View style={{ height: 120, backgroundColor: ALWAYS_COBALT }}>
        <ModalTransparentHeaderOverContent overrideStatusBar />
      </View>
    </View>
  );
}
