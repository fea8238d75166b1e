/*
 * Draws eight switches to look at: on each of two grounds, enabled and then disabled, one that is
 * on with a title alone and one that is off with label and subtitle.
 */
import { LightColor, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { View } from "react-native";
import { Toggle } from "./Toggle";

/**
 * The empty entry is the enabled state, as disabled is false unless given.
 */
const STATES = [{}, { disabled: true }] as const;

export default function ToggleSheet() {
  const colors = useColors();
  // The blue ground is taken from the light palette directly, so it does not change with the
  // colours from the hook.
  const grounds = [
    { variation: "default", backgroundColor: colors.uiContainersFullWidth },
    { variation: "onBlue", backgroundColor: LightColor.surfaceActive },
  ] as const;
  return grounds.map(({ variation, backgroundColor }) => (
    <View key={variation} style={{ padding: Space.lg, gap: Space.lg, backgroundColor }}>
      {STATES.map((state, index) => (
        <View key={index} style={{ gap: Space.md }}>
          <Toggle {...state} variation={variation} title="Schedule is on" defaultValue />
          <Toggle
            {...state}
            variation={variation}
            title="Pause the internet"
            hasLabel
            subtitle="Everything in this group goes offline until you turn it back on."
          />
        </View>
      ))}
    </View>
  ));
}
