/*
 * Shows a close button beside the progress, with the tutorial's title below them. It keeps no
 * state: TryQuarvelTutorial passes the place and decides what closing does.
 */
import { HeaderCloseButton } from "@quarvel/frame/navigation/headers/builders";
import { ProgressTracker } from "@quarvel/ui/library/progress";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

interface TutorialHeaderProps {
  title: string;
  /**
   * Counts from 1, unlike the place in the route: place 0 of 4 steps arrives as currentStep 1 and
   * totalSteps 4.
   */
  currentStep: number;
  totalSteps: number;
  onClose: () => void;
}

/** The way out, and how much is still to come. */
export function TryQuarvelTutorialHeader({ title, currentStep, totalSteps, onClose }: TutorialHeaderProps) {
  const { HIGH_EMPHASIS: color } = useColors();
  // Keeps the row clear of the status bar or a notch; the inset differs between phones, so it is
  // applied inline and not in the style sheet.
  const { top } = useSafeAreaInsets();
  return (
    <View style={{ paddingTop: top }}>
      <View style={styles.row}>
        <HeaderCloseButton onPress={onClose} />
        <View style={styles.progress}>
          <ProgressTracker currentStep={currentStep} totalSteps={totalSteps} />
        </View>
      </View>
      <TextWithStyle
        styleName="headingSmBold"
        text={title}
        accessibilityRole="header"
        customStyle={[styles.title, { color }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: Spacing.M, paddingRight: Spacing.L },
  progress: { flex: 1 },
  title: { width: "80%", alignSelf: "center", textAlign: "center" },
});
