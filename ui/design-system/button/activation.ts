import { isIos } from "@quarvel/platform/device";
import type { ViewProps } from "react-native";

/** Lets a screen reader or a keyboard act where everybody else has to drag; a plain tap does nothing. */
export function assistiveActivation(onActivate: () => void): ViewProps {
  // VoiceOver would offer the action beside the double tap, by its English name.
  if (isIos) return { accessible: true, onAccessibilityTap: onActivate };
  return {
    accessible: true,
    accessibilityActions: [{ name: "activate" }],
    onAccessibilityAction: onActivate,
  };
}
