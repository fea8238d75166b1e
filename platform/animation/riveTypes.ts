import type { StyleProp, ViewStyle } from "react-native";

/** How an animation fills its place. Both players spell the values alike. */
export const RiveFit = {
  Cover: "cover",
  Contain: "contain",
  Fill: "fill",
  FitWidth: "fitWidth",
  FitHeight: "fitHeight",
  None: "none",
  ScaleDown: "scaleDown",
  Layout: "layout",
} as const;

export const RiveAlignment = {
  TopLeft: "topLeft",
  TopCenter: "topCenter",
  TopRight: "topRight",
  CenterLeft: "centerLeft",
  Center: "center",
  CenterRight: "centerRight",
  BottomLeft: "bottomLeft",
  BottomCenter: "bottomCenter",
  BottomRight: "bottomRight",
} as const;

export interface RiveViewProps {
  source: { uri: string };
  autoPlay?: boolean;
  resizeMode?: (typeof RiveFit)[keyof typeof RiveFit];
  alignment?: (typeof RiveAlignment)[keyof typeof RiveAlignment];
  /** Binds the animation to the data that its file brings along. */
  dataBinding?: { autoBind: boolean };
  artboard?: string;
  stateMachine?: string;
  onAnimationFailure?(message: string): void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  accessibilityLabel?: string;
}

export interface RiveHandle {
  play(): void;
  pause(): void;
  /** Sets an input of the state machine. */
  setInput(name: string, value: boolean | number): void;
  /** Nothing until the animation has loaded, and for an input that it does not have. */
  getInput(name: string, kind: "boolean" | "number"): Promise<boolean | number | undefined>;
  /** Tells when the inputs may have changed: after loading and with each new state. Gives back the way out. */
  onInputsChange(listener: () => void): () => void;
}
