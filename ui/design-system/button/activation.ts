import type { ViewProps } from "react-native";

/** Lets a screen reader or a keyboard act where everybody else has to drag; a plain tap does nothing. */
export function assistiveActivation(onActivate: () => void): ViewProps {
  return {
    accessible: true,
    accessibilityActions: [{ name: "activate" }],
    onAccessibilityAction: onActivate,
  };
}
