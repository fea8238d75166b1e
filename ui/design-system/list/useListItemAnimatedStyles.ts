import { Motion, useColors } from "@quarvel/ui/design-system/tokens";
import { useEffect } from "react";
import {
  Easing,
  interpolateColor,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from "react-native-reanimated";

const FADE = { duration: Motion.dur200, easing: Easing.inOut(Easing.ease) };

/** The ground and the border of a row, which change softly when it is selected. */
export function useListItemAnimatedStyles(selected = false, outlined = false) {
  const colors = useColors();
  const backplate = useSwitch(selected);
  const outline = useSwitch(outlined || selected);

  const background = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(
      backplate.value,
      [0, 1],
      [colors.uiListBackplate, colors.uiListBackplateActive],
    ),
    borderColor: interpolateColor(
      outline.value,
      [0, 1],
      [colors.uiGenericStrokeOpacity, colors.uiBorderActive],
    ),
  }));
  return { background };
}

/** 1 while on and 0 while off, with a short way between them. */
function useSwitch(isOn: boolean): SharedValue<number> {
  const value = useSharedValue(isOn ? 1 : 0);
  useEffect(() => {
    value.value = withTiming(isOn ? 1 : 0, FADE);
  }, [isOn, value]);
  return value;
}
