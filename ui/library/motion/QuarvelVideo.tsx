/*
 * Adapts loosely typed video props to the platform's `VideoView`, filling in defaults and passing
 * the remaining props through. The address and the poster both go through `loadable` first.
 */
import { VideoView } from "@quarvel/platform/video";
import { useLoadable } from "@quarvel/ui/library/images/sources";
import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";

interface QuarvelVideoProps {
  /** Layouts from the server may send anything; without an address nothing is drawn. */
  source?: { uri?: string } | string;
  poster?: string;
  paused?: boolean;
  muted?: boolean;
  repeat?: boolean;
  controls?: boolean;
  resizeMode?: "contain" | "cover";
  onEnd?: () => void;
  onError?: (message: string) => void;
  style?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
  testID?: string;
}

/** A video with the platform's controls. */
export function QuarvelVideo({
  source,
  poster,
  paused = false,
  muted = false,
  repeat = false,
  controls = true,
  resizeMode = "contain",
  style,
  ...rest
}: QuarvelVideoProps) {
  const loadable = useLoadable();
  // `typeof null` is "object" too, hence the `?.` in that branch.
  const uri = loadable(typeof source === "object" ? source?.uri : source);
  // Checked after `loadable`, so an empty address or a result that isn't a string draws nothing.
  if (typeof uri !== "string" || !uri) return null;
  return (
    <VideoView
      {...rest}
      source={{ uri }}
      poster={poster ? loadable({ uri: poster }) : undefined}
      isPaused={paused}
      isMuted={muted}
      isLooping={repeat}
      hasControls={controls}
      fit={resizeMode}
      style={[styles.video, style]}
    />
  );
}

/**
 * Gives the video a height before it has loaded: 390 wide is about 219 high. The caller's `style`
 * comes later and can override it.
 */
const styles = StyleSheet.create({ video: { width: "100%", aspectRatio: 16 / 9 } });
