/*
 * Draws the bar over the classic steps: a way back, the page's name, a way out and, beneath them,
 * one bar per step. `TradeInNavigationHeader` is the entry: it adds the background and the room
 * for the status bar, then hands its props to `TradeInDeviceHeader` for the layout. From there the
 * step number goes down to `StepsIndicator`, which turns it into filled and empty bars. Nothing
 * here holds state, so what is seen follows from the props, the theme and the safe area.
 */
import { tradeInDeviceSpecTestIds as ids, TOTAL_STEPS, tradeInText } from "@quarvel/features/trade-in/offers";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { ProgressBar } from "@quarvel/ui/library/progress";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Spacing, useColors } from "@quarvel/ui/theme";
import type { ReactNode } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

interface BackButtonWithTextProps {
  onPress?: () => void;
  /**
   * Takes the chevron's place unless it is null or undefined. `false` counts as given, so it
   * leaves the button without an icon.
   */
  customIcon?: ReactNode;
  text?: string;
  /**
   * Falls back to `text` when left out, so a button with an icon and no words is given a label
   * only through this prop.
   */
  accessibilityLabel?: string;
}

export function BackButtonWithText({
  onPress,
  customIcon,
  text,
  accessibilityLabel = text,
}: BackButtonWithTextProps) {
  // Shared by the chevron and the words, so that they match; a `customIcon` has to bring its own
  // colour.
  const { HIGH_EMPHASIS } = useColors();
  return (
    <Pressable
      testID="backButtonWithText"
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      onPress={onPress}
      style={styles.button}
    >
      {customIcon ?? <MyQuarvelIcons.ChevronLeft size={20} color={HIGH_EMPHASIS} />}
      <TextWithStyle
        styleName="bodySmMedium"
        text={text}
        maxFontSizeMultiplier={1}
        customStyle={{ color: HIGH_EMPHASIS }}
      />
    </Pressable>
  );
}

interface StepsIndicatorProps {
  /**
   * Counts from 1, while the bars count from 0. With `totalSteps` 5 and `currentStep` 2, the
   * indexes 0 and 1 lie below 2, so two bars are filled and three stay empty. 0 fills none, and a
   * number above `totalSteps` fills them all.
   */
  currentStep: number;
  totalSteps: number;
}

/** As many bars as there are steps; those that are reached are filled. */
export const StepsIndicator = ({ currentStep, totalSteps }: StepsIndicatorProps) => (
  <View testID="stepListContainer" style={styles.steps}>
    {Array.from({ length: totalSteps }, (_, index) => (
      <Step key={index} isSelected={index < currentStep} />
    ))}
  </View>
);

/**
 * Uses a progress bar as a segment that is either full or empty. The equal flex share in
 * `styles.step` lets the segments divide the row between them, however many there are.
 */
function Step({ isSelected }: { isSelected: boolean }) {
  const { BLUE, GRAY_200 } = useColors();
  return (
    <ProgressBar
      isPart
      height={Spacing["2XS"]}
      progress={isSelected ? 1 : 0}
      color={BLUE}
      unfilledColor={GRAY_200}
      style={styles.step}
    />
  );
}

interface TradeInDeviceHeaderProps {
  currentPageName?: string;
  showBack: boolean;
  onBackPress: () => void;
  showCancel: boolean;
  onCancel: () => void;
  cancelText: string;
  isProgressTrackerVisible: boolean;
  currentStep: number;
}

/**
 * Both side wrappers are drawn even when their button isn't. They take equal flex shares around
 * the title, which keeps it in the middle; moving `showBack` or `showCancel` outside the wrappers
 * would let it slide to one side.
 */
function TradeInDeviceHeader({
  currentPageName,
  showBack,
  onBackPress,
  showCancel,
  onCancel,
  cancelText,
  isProgressTrackerVisible,
  currentStep,
}: TradeInDeviceHeaderProps) {
  const { BLUE } = useColors();
  return (
    <View testID={ids.headerContainer} style={styles.header}>
      <View style={styles.row}>
        <View testID={ids.headerBackBtnWrapper} style={styles.side}>
          {showBack && <BackButtonWithText text={tradeInText("tradeInSteps.back")} onPress={onBackPress} />}
        </View>
        <TextWithStyle
          accessibilityRole="header"
          styleName="headingSmMedium"
          text={currentPageName}
          maxFontSizeMultiplier={1}
        />
        <View testID={ids.headerCancelBtnWrapper} style={[styles.side, styles.end]}>
          {showCancel && (
            <Pressable
              testID={ids.headerCancelBtnOpacity}
              accessibilityRole="button"
              onPress={onCancel}
              style={styles.button}
            >
              <TextWithStyle
                styleName="bodySmMedium"
                text={cancelText}
                maxFontSizeMultiplier={1}
                customStyle={{ color: BLUE }}
              />
            </Pressable>
          )}
        </View>
      </View>
      {isProgressTrackerVisible && (
        <View testID={ids.headerProgressTracker}>
          <StepsIndicator currentStep={currentStep} totalSteps={TOTAL_STEPS} />
        </View>
      )}
    </View>
  );
}

interface TradeInNavigationHeaderProps {
  canGoBack: boolean;
  onBackPress: () => void;
  onCancelPress: () => void;
  cancelText: string;
  showCancel: boolean;
  currentPageName?: string;
  /**
   * Matters only while `isVisible` is true, as the bars aren't drawn otherwise.
   */
  currentStep: number;
  /** Whether it shows how far the customer has come. */
  isVisible: boolean;
}

/** Stands over every step of the classic trade-in. */
export function TradeInNavigationHeader({
  canGoBack,
  onCancelPress,
  isVisible,
  ...rest
}: TradeInNavigationHeaderProps) {
  // Three props change their names on the way down: `canGoBack` becomes `showBack`,
  // `onCancelPress` becomes `onCancel` and `isVisible` becomes `isProgressTrackerVisible`. The
  // others pass through `rest`, so their names have to stay the same in both interfaces.
  const { FULL_WIDTH_CARD: backgroundColor } = useColors();
  // Added to the bar's own padding, so the background reaches the top of the screen while the
  // buttons start below the status bar or notch. With an inset of 0 only `Spacing.XS` remains.
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { backgroundColor, paddingTop: top + Spacing.XS }]}>
      <TradeInDeviceHeader
        {...rest}
        showBack={canGoBack}
        onCancel={onCancelPress}
        isProgressTrackerVisible={isVisible}
      />
    </View>
  );
}

/**
 * The row has the same least height as the buttons, so the header keeps its height when neither of
 * them is shown.
 */
const styles = StyleSheet.create({
  bar: { paddingHorizontal: Spacing.L, paddingBottom: Spacing.M },
  header: { gap: Spacing.S },
  row: { flexDirection: "row", alignItems: "center", minHeight: 44 },
  side: { flex: 1, alignItems: "flex-start" },
  end: { alignItems: "flex-end" },
  button: { flexDirection: "row", alignItems: "center", gap: Spacing["2XS"], minHeight: 44 },
  steps: { flexDirection: "row", gap: 5 },
  step: { flex: 1 },
});
