/*
 * Draws the options of a setting as a radio group and slides a highlight under the chosen one.
 * useSegmentChoice holds the choice, and a press reaches it through choose. The index of the
 * chosen option and the measured size then go to useSlider, which turns them into the highlight's
 * size and offset. All of this works along a row or, with large text, down a column.
 */
import type { LinkClick } from "@quarvel/core/analytics";
import type { RingmoatSettingsToggleId } from "@quarvel/features/security/names";
import { getInputRange, getOutputRange, getSelectedAction } from "@quarvel/features/security/state";
import { ChoicePressable } from "@quarvel/ui/design-system/press";
import { useSegmentChoice } from "@quarvel/ui/design-system/segmented";
import { Motion, useIsTextLarge } from "@quarvel/ui/design-system/tokens";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { BorderRadius, getStylesWithColorsHook, Opacity, Spacing } from "@quarvel/ui/theme";
import { useEffect, useState } from "react";
import { View } from "react-native";
import Animated, { interpolate, useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import type { SettingOption } from "../cardData";

interface SegmentedButtonsProps {
  /** Of the calls. */
  label?: string;
  settingsData: SettingOption[];
  onSettingsChange: (segment: { id: string }) => Promise<boolean>;
  id?: RingmoatSettingsToggleId;
  lineNumber?: string;
  analytics?: LinkClick;
}

/** What may happen to one kind of calls, with a slider under the present choice. */
export function SegmentedButtons({ label: name, settingsData, onSettingsChange }: SegmentedButtonsProps) {
  const styles = useStyles();
  // chosenId is compared with the actions of the options, so the starting segment and the id given
  // to choose both have to be actions.
  const { chosenId, isPending, choose } = useSegmentChoice({
    startSegmentById: getSelectedAction(settingsData),
    onChange: onSettingsChange,
    isAsyncAction: true,
  });
  // Is -1 when no option matches; the slider is then not drawn.
  const chosen = settingsData.findIndex(({ action }) => action === chosenId);
  // Large words stand under each other.
  const isStacked = useIsTextLarge();
  // Stays at zero until the first layout, and the slider waits for it. A layout without width is
  // ignored, so the last real size is kept.
  const [size, setSize] = useState({ width: 0, height: 0 });
  // The length is measured along the way the slider moves: the height when stacked, otherwise the
  // width.
  const slider = useSlider(chosen, isStacked ? size.height : size.width, settingsData, isStacked);
  return (
    <View
      accessibilityRole="radiogroup"
      accessibilityLabel={name}
      aria-busy={isPending}
      onLayout={({ nativeEvent }) => nativeEvent.layout.width > 0 && setSize(nativeEvent.layout)}
      style={[styles.row, isStacked && styles.column]}
    >
      {chosen >= 0 && size.width > 0 && <Animated.View style={[styles.slider, slider]} />}
      {settingsData.map(({ action, label = action }) => (
        <ChoicePressable
          key={action}
          kind="radio"
          isOn={action === chosenId}
          accessibilityLabel={label}
          onPress={() => choose({ id: action, label })}
          style={({ pressed }) => [styles.button, pressed && styles.pressed]}
        >
          <TextWithStyle text={label} styleName="bodyXsMedium" customStyle={styles.label} />
        </ChoicePressable>
      ))}
    </View>
  );
}

function useSlider(chosen: number, length: number, options: SettingOption[], isStacked: boolean) {
  // Starts at the present choice, so the slider doesn't travel when it first appears.
  const at = useSharedValue(chosen);
  // Glides to a new choice; on the way from option 0 to option 1, at passes through values such as
  // 0.5, which the style below turns into a place between the two.
  useEffect(() => {
    at.value = withTiming(chosen, { duration: Motion.dur200 });
  }, [at, chosen]);
  const places = getInputRange(options);
  const starts = getOutputRange(length, options);
  return useAnimatedStyle(() => {
    // interpolate needs at least two points, so a lone option keeps its slider at 0.
    const start = places.length > 1 ? interpolate(at.value, places, starts) : 0;
    // With three places and a length of 240, the slider is 80 long. The buttons share the space
    // evenly too, through flexBasis 0 and flexGrow 1.
    const part = length / places.length;
    return isStacked
      ? { width: "100%", height: part, transform: [{ translateY: start }] }
      : { width: part, height: "100%", transform: [{ translateX: start }] };
  });
}

const useStyles = getStylesWithColorsHook((colors) => ({
  row: {
    flexDirection: "row",
    flexGrow: 1,
    maxWidth: "100%",
    borderRadius: BorderRadius.XL,
    backgroundColor: colors.UTILITY_BLUE,
  },
  column: { flexDirection: "column" },
  slider: {
    position: "absolute",
    top: 0,
    left: 0,
    borderWidth: 1,
    borderColor: colors.BLUE,
    borderRadius: BorderRadius.XL,
    backgroundColor: colors.FLOATING_CARD,
  },
  button: {
    flexGrow: 1,
    flexBasis: 0,
    minHeight: 44,
    alignItems: "center",
    justifyContent: "center",
    paddingVertical: Spacing["2XS"],
  },
  pressed: { opacity: Opacity.L },
  label: { color: colors.HIGH_EMPHASIS, textAlign: "center" },
}));
