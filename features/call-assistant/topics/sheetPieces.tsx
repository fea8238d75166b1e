/*
 * Supplies the pieces that the assistant's sheets are put together from: the band to pull by, the
 * title row with its close button, and what stands in for the topics while they load or when there
 * are none. The pieces keep no state and get their words from whoever draws them. The close button
 * is the one part that acts, and it hides the sheet of rejected calls by its fixed id.
 */
import { Spinner } from "@quarvel/features/call-assistant/common";
import {
  emptyStateIconTestId,
  emptyStateWrapperTestId,
  RejectedCallsSheetsIds,
  rejectedIntentsSkeletonTestId,
} from "@quarvel/features/call-assistant/names";
import { Gradient } from "@quarvel/platform/gradient";
import { SheetManager } from "@quarvel/ui/library/sheet";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Opacity, Spacing, useColors } from "@quarvel/ui/theme";
import { Pressable, StyleSheet, View } from "react-native";
import Svg, { Circle, Path } from "react-native-svg";
import type { RejectedTopics } from "./records";

/** The band on top of the assistant's sheets, by which they are pulled. */
export function CustomHeaderComponent() {
  // The handle's colour follows the theme, the band's colours do not. The gradient runs from left
  // to right, as x goes from 0 to 1 and y stays 0, and its last two colours are equal, so the
  // shade changes only on the way to the second.
  const { GRAY_600 } = useColors();
  return (
    <Gradient
      colors={["#FCF5F2", "#DBEEFF", "#DBEEFF"]}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 0 }}
      style={styles.band}
    >
      <View style={[styles.handle, { backgroundColor: GRAY_600 }]} />
    </Gradient>
  );
}

interface TitleAndCloseButtonProps {
  title: string;
  closeButton: string;
  /** Told of the press before the sheet goes. */
  onClose?: () => void;
}

export function TitleAndCloseButton({ title, closeButton, onClose }: TitleAndCloseButtonProps) {
  const { HIGH_EMPHASIS } = useColors();
  // The callback may be left out, and its answer is not looked at: it can add a report to the
  // closing but not refuse it.
  function close() {
    onClose?.();
    void SheetManager.hide(RejectedCallsSheetsIds.REJECTED_CALLS);
  }
  return (
    <View style={styles.titleRow}>
      <TextWithStyle
        text={title}
        styleName="headingSmBold"
        allowFontScaling={false}
        accessibilityRole="header"
        customStyle={styles.title}
      />
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={closeButton}
        onPress={close}
        style={({ pressed }) => [styles.close, pressed && styles.pressed]}
      >
        <TextWithStyle
          text={closeButton}
          styleName="bodyRegular"
          allowFontScaling={false}
          customStyle={{ color: HIGH_EMPHASIS }}
        />
      </Pressable>
    </View>
  );
}

/**
 * Draws a spinner and borrows the empty state's style, so a change to that style moves both.
 */
export const RejectedCallsSkeleton = () => (
  <View testID={rejectedIntentsSkeletonTestId} style={styles.empty}>
    <Spinner size={20} />
  </View>
);

/** A handset under a prohibition sign. */
const EmptyStateSvg = ({ testID }: { testID: string }) => {
  // The handset follows the theme, while the sign keeps its red. The bar runs from (32, 20) to
  // (44, 8), so its middle is (38, 14), the circle's centre. Whoever moves one must move the other
  // by the same amount.
  const { HIGH_EMPHASIS } = useColors();
  return (
    <Svg testID={testID} width={52} height={52} viewBox="0 0 52 52" fill="none">
      <Path
        d="M19 11.5 14.4 10a3.4 3.4 0 0 0-4.2 2C8.6 16.6 10.3 25.5 18.5 33.7s17.1 9.9 21.7 8.3a3.4 3.4 0 0 0 2-4.2l-1.5-4.6a3.4 3.4 0 0 0-3-2.3l-5.6-.4a3.4 3.4 0 0 0-2.7 1l-1.8 1.9a21 21 0 0 1-8.8-8.8l1.9-1.8a3.4 3.4 0 0 0 1-2.7l-.4-5.6a3.4 3.4 0 0 0-2.3-3Z"
        fill={HIGH_EMPHASIS}
      />
      <Circle cx={38} cy={14} r={9} stroke="#C70032" strokeWidth={3} />
      <Path d="m32 20 12-12" stroke="#C70032" strokeWidth={3} />
    </Svg>
  );
};

/**
 * Where data is missing the drawing still appears, and both texts get undefined.
 */
export function RejectedCallsEmptyState({ data }: { data?: RejectedTopics["labels"]["noRejectedCalls"] }) {
  const { HIGH_EMPHASIS, MEDIUM_EMPHASIS } = useColors();
  return (
    <View testID={emptyStateWrapperTestId} style={styles.empty}>
      <EmptyStateSvg testID={emptyStateIconTestId} />
      <TextWithStyle
        text={data?.title}
        styleName="headingLgBold"
        customStyle={[styles.centred, { color: HIGH_EMPHASIS }]}
      />
      <TextWithStyle
        text={data?.description}
        styleName="bodyRegular"
        customStyle={[styles.centred, { color: MEDIUM_EMPHASIS }]}
      />
    </View>
  );
}

/**
 * The close button is positioned absolutely, so it takes no width from the row and the title stays
 * centred on the sheet. The title's side margins keep long words from running under the button.
 */
const styles = StyleSheet.create({
  band: { alignItems: "center", paddingTop: Spacing.XS, paddingBottom: Spacing.M },
  handle: { width: 38, height: 4, borderRadius: 2 },
  titleRow: { justifyContent: "center", minHeight: 44 },
  title: { textAlign: "center", marginHorizontal: Spacing["7XL"] },
  close: { position: "absolute", left: 0, minHeight: 44, justifyContent: "center" },
  pressed: { opacity: Opacity.L },
  empty: { alignItems: "center", gap: Spacing.XS, paddingVertical: Spacing.XL },
  centred: { textAlign: "center" },
});
