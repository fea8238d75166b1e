import type { LinkClick } from "@quarvel/core/analytics";
import type { RingmoatSettingsToggleId } from "@quarvel/features/security/names";
import { getInputRange, getOutputRange, getSelectedAction } from "@quarvel/features/security/state";
import { ChoicePressable } from "@quarvel/ui/design-system/press";
import { useSegmentChoice } from "@quarvel/ui/design-system/segmented";
import { Motion } from "@quarvel/ui/design-system/tokens";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { BorderRadius, getStylesWithColorsHook, Opacity, Spacing } from "@quarvel/ui/theme";
import { useEffect, useState } from "react";
import { View } from "react-native";
import Animated, { interpolate, useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import type { SettingOption } from "../cardData";

interface SegmentedButtonsProps {
  settingsData: SettingOption[];
  onSettingsChange: (segment: { id: string }) => Promise<boolean>;
  id?: RingmoatSettingsToggleId;
  lineNumber?: string;
  analytics?: LinkClick;
}

/** What may happen to one kind of calls, with a slider under the present choice. */
export function SegmentedButtons({ settingsData, onSettingsChange }: SegmentedButtonsProps) {
  const styles = useStyles();
  const { chosenId, isPending, choose } = useSegmentChoice({
    startSegmentById: getSelectedAction(settingsData),
    onChange: onSettingsChange,
    isAsyncAction: true,
  });
  const chosen = settingsData.findIndex(({ action }) => action === chosenId);
  const [width, setWidth] = useState(0);
  const slider = useSlider(chosen, width, settingsData);
  return (
    <View
      accessibilityRole="radiogroup"
      aria-busy={isPending}
      onLayout={({ nativeEvent }) => setWidth((last) => nativeEvent.layout.width || last)}
      style={styles.row}
    >
      {chosen >= 0 && width > 0 && <Animated.View style={[styles.slider, slider]} />}
      {settingsData.map(({ action, label = action }) => (
        <ChoicePressable
          key={action}
          kind="radio"
          isOn={action === chosenId}
          accessibilityLabel={label}
          onPress={() => choose({ id: action, label })}
          style={({ pressed }) => [styles.button, pressed && styles.pressed]}
        >
          <TextWithStyle text={label} styleName="bodySmMedium" customStyle={styles.label} />
        </ChoicePressable>
      ))}
    </View>
  );
}

function useSlider(chosen: number, width: number, options: SettingOption[]) {
  const at = useSharedValue(chosen);
  useEffect(() => {
    at.value = withTiming(chosen, { duration: Motion.dur200 });
  }, [at, chosen]);
  const places = getInputRange(options);
  const starts = getOutputRange(width, options);
  return useAnimatedStyle(() => ({
    width: width / places.length,
    transform: [{ translateX: places.length > 1 ? interpolate(at.value, places, starts) : 0 }],
  }));
}

const useStyles = getStylesWithColorsHook((colors) => ({
  row: {
    flexDirection: "row",
    flexGrow: 1,
    maxWidth: "100%",
    borderRadius: BorderRadius.XL,
    backgroundColor: colors.UTILITY_BLUE,
  },
  slider: {
    position: "absolute",
    top: 0,
    bottom: 0,
    borderWidth: 1,
    borderColor: colors.BLUE,
    borderRadius: BorderRadius.XL,
    backgroundColor: colors.FLOATING_CARD,
  },
  button: {
    flex: 1,
    minHeight: 44,
    alignItems: "center",
    justifyContent: "center",
    padding: Spacing["2XS"],
  },
  pressed: { opacity: Opacity.L },
  label: { color: colors.HIGH_EMPHASIS, textAlign: "center" },
}));
