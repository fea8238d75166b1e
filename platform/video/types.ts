import type { StyleProp, ViewStyle } from "react-native";

export interface VideoViewProps {
  source: { uri: string } | number;
  /** Shown until the first picture of the video. */
  poster?: { uri: string } | number;
  isPaused?: boolean;
  isMuted?: boolean;
  isLooping?: boolean;
  hasControls?: boolean;
  fit?: "contain" | "cover" | "fill";
  /** The picture's own size, once it is known. */
  onSize?(width: number, height: number): void;
  onEnd?(): void;
  onError?(message: string): void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  accessibilityLabel?: string;
}

export interface VideoHandle {
  seek(seconds: number): void;
}
