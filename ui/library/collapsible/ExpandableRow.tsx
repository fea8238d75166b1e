/*
 * Shows a pressable title row and folds its children open and shut under it. `useFold` turns the
 * expanded flag into `progress` and the styles of the fold. The arrow's turn and the content's
 * fade are computed from that same `progress`, which keeps them in step with the fold.
 */
import { BorderWrapper } from "@quarvel/ui/library/layout";
import { RightArrow } from "@quarvel/ui/library/nav-buttons";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Touchable } from "@quarvel/ui/library/touchable";
import { FontSize, FontsFamily, Spacing, useColors } from "@quarvel/ui/theme";
import { type ReactNode, useState } from "react";
import { StyleSheet } from "react-native";
import Animated, { interpolate, useAnimatedStyle } from "react-native-reanimated";
import { useFold } from "./useFold";

type ExpandableRowProps = {
  title?: string;
  /** In the arrow's place. */
  customArrow?: ReactNode;
  /** Given, the owner opens and closes the row in `onPress`. */
  isOpen?: boolean;
  onPress?: () => void;
  /** Called once the row is quite open or closed. */
  onAnimationEnd?: () => void;
  testID?: string;
  children?: ReactNode;
};

/** A title with an arrow, and content that opens under it. */
export function ExpandableRow({
  title,
  customArrow,
  isOpen,
  onPress,
  onAnimationEnd,
  testID,
  children,
}: ExpandableRowProps) {
  const { BLACK, BLUE, WHITE } = useColors();
  const [ownState, setOwnState] = useState(false);
  // `??` makes `isOpen={false}` count as given; only a missing or null value falls back to the
  // row's own state.
  const isExpanded = isOpen ?? ownState;
  const { progress, windowStyle, contentStyle, onContentLayout } = useFold(isExpanded, {
    onEnd: onAnimationEnd,
  });

  // The content stays invisible up to a progress of 0.3, then fades in: at 0.65 the opacity is
  // 0.5. The arrow turns over the whole way, from 90 to 270 degrees, so it stands at 180 halfway.
  const fade = useAnimatedStyle(() => ({ opacity: interpolate(progress.value, [0, 0.3, 1], [0, 0, 1]) }));
  const turn = useAnimatedStyle(() => ({
    transform: [{ rotate: `${interpolate(progress.value, [0, 1], [90, 270])}deg` }],
  }));
  // The children are rendered while the row is closed too, so their state outlives closing and
  // their height can be measured by `onContentLayout`.
  return (
    <BorderWrapper hideTop testId={testID}>
      <Touchable
        aria-expanded={isExpanded}
        onPress={() => {
          // Set even when `isOpen` is given. It doesn't show then, but the row would use it if
          // `isOpen` went back to undefined.
          setOwnState(!isExpanded);
          onPress?.();
        }}
        style={[styles.row, { backgroundColor: WHITE }]}
      >
        <TextWithStyle text={title} customStyle={[styles.title, { color: BLACK }]} />
        <Animated.View style={turn}>
          {customArrow ?? <RightArrow style={[styles.arrow, { tintColor: BLUE }]} />}
        </Animated.View>
      </Touchable>
      <Animated.View style={windowStyle}>
        <Animated.View onLayout={onContentLayout} style={[contentStyle, fade]}>
          {children}
        </Animated.View>
      </Animated.View>
    </BorderWrapper>
  );
}

/**
 * `flexShrink` lets a long title wrap instead of pushing the arrow out of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", padding: Spacing.M },
  title: { flexShrink: 1, fontFamily: FontsFamily.SANS_MEDIUM, fontSize: FontSize.M },
  arrow: { width: 9, height: 16 },
});
