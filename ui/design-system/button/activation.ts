import type { ViewProps } from "react-native";

/** Lets a screen reader or a keyboard act where everybody else has to drag; a plain tap does nothing. */
export function assistiveActivation(onActivate: () => void): ViewProps {
  return {
    accessible: true,
    // iOS tells of a double tap by this, Android by the action.
    onAccessibilityTap: onActivate,
    accessibilityActions: [{ name: "activate" }],
    onAccessibilityAction: onActivate,
  };
}
