import type { StyleProp, ViewStyle } from "react-native";

export interface LottieViewProps {
  /** A Lottie document, or the address of one. */
  source: object | { uri: string };
  autoPlay?: boolean;
  loop?: boolean;
  speed?: number;
  resizeMode?: "contain" | "cover" | "center";
  onAnimationLoaded?(): void;
  /** Told whether it was cut short. */
  onAnimationFinish?(isCancelled: boolean): void;
  onAnimationFailure?(message: string): void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  accessibilityLabel?: string;
}

export interface LottieHandle {
  play(): void;
  pause(): void;
  reset(): void;
}

export interface RiveViewProps {
  source: { uri: string };
  autoPlay?: boolean;
  resizeMode?: "contain" | "cover";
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
}
