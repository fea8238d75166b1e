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
  /** With two frames only that segment is played, and looped. */
  play(startFrame?: number, endFrame?: number): void;
  pause(): void;
  reset(): void;
}
