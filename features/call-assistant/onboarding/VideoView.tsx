/*
 * Shows a video with a button that plays and pauses it. Whether it plays is the parent's state,
 * handed in as `shouldPlay` and `setShouldPlay`: the button flips it, and the end of the video
 * sets it to false. `VideoPlayer` itself remembers only whether the video has run to its end, and
 * shows the last picture for as long as that holds.
 */
import { PauseIcon, PlayIcon } from "@quarvel/features/call-assistant/figure";
import { onBoardingCallScreeningTestIds as testIds } from "@quarvel/features/call-assistant/names";
import { VideoView as PlatformVideo, type VideoHandle } from "@quarvel/platform/video";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { nonDifferingColors, Opacity, Spacing, shadow } from "@quarvel/ui/theme";
import { type Dispatch, type SetStateAction, useRef, useState } from "react";
import { Image, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import type { VideoData } from "./records";
import { text } from "./texts";

/**
 * Used for the proportion of the box, not for its size: 560 / 646 is about 0.87, so a box 300 high
 * becomes about 260 wide.
 */
const videoSize = { width: 560, height: 646 };

interface VideoPlayerProps {
  shouldPlay: boolean;
  videoData: VideoData;
  onEnd: () => void;
}

/** Between its first and last pictures. Once over, it begins anew. */
function VideoPlayer({ shouldPlay, videoData, onEnd }: VideoPlayerProps) {
  const player = useRef<VideoHandle>(null);
  const [isOver, setIsOver] = useState(false);
  // Set during the render, which React allows for a component's own state as long as a condition
  // ends the loop. It renders again at once with `isOver` false, so the last picture is gone
  // before the replay is painted.
  if (shouldPlay && isOver) setIsOver(false);
  return (
    <>
      <PlatformVideo
        ref={player}
        source={{ uri: videoData.videoUrl ?? "" }}
        poster={videoData.firstFrameUrl ? { uri: videoData.firstFrameUrl } : undefined}
        isPaused={!shouldPlay}
        fit="cover"
        style={StyleSheet.absoluteFill}
        onEnd={() => {
          // The last picture covers the player while `seek` takes it back to the start, ready for
          // the next press. `onEnd` has to make `shouldPlay` false: if it stayed true, the check
          // above would clear `isOver` in the next render and the picture would never stay.
          setIsOver(true);
          player.current?.seek(0);
          onEnd();
        }}
      />
      {isOver && (
        <Image
          aria-hidden
          source={{ uri: videoData.lastFrameUrl }}
          style={[StyleSheet.absoluteFill, styles.last]}
        />
      )}
    </>
  );
}

interface VideoViewProps {
  videoData: VideoData;
  buttonText: string;
  shouldPlay: boolean;
  /**
   * Has to accept a function as well as a value, since the button passes an updater that flips the
   * current state.
   */
  setShouldPlay: Dispatch<SetStateAction<boolean>>;
  customStyle?: StyleProp<ViewStyle>;
}

export function VideoView({ videoData, buttonText, shouldPlay, setShouldPlay, customStyle }: VideoViewProps) {
  return (
    <View style={[styles.area, customStyle]}>
      <View testID={testIds.videoView} style={styles.box}>
        <VideoPlayer videoData={videoData} shouldPlay={shouldPlay} onEnd={() => setShouldPlay(false)} />
      </View>
      <PlayPauseButton
        isPlaying={shouldPlay}
        buttonText={buttonText}
        onPress={() => setShouldPlay((isPlaying) => !isPlaying)}
        customStyle={styles.button}
      />
    </View>
  );
}

interface PlayPauseButtonProps {
  isPlaying: boolean;
  buttonText: string;
  onPress: () => void;
  customStyle?: StyleProp<ViewStyle>;
}

/**
 * While the video plays only the pause icon is drawn, so screen readers get a text of their own
 * for it. At rest `buttonText` is both the visible words and the label.
 */
function PlayPauseButton({ isPlaying, buttonText, onPress, customStyle }: PlayPauseButtonProps) {
  return (
    <Pressable
      testID={testIds.playButton}
      accessibilityRole="button"
      accessibilityLabel={isPlaying ? text("callAssistantOnboarding.pause") : buttonText}
      onPress={onPress}
      style={({ pressed }) => [styles.playPause, customStyle, pressed && styles.pressed]}
    >
      {isPlaying ? <PauseIcon testID={testIds.pauseIcon} /> : <PlayIcon testID={testIds.playIcon} />}
      {!isPlaying && <TextWithStyle text={buttonText} styleName="bodyMedium" customStyle={styles.label} />}
    </Pressable>
  );
}

/**
 * The margin of -24 pulls the button up by half of its least height of 48, so it straddles the
 * lower edge of the box. It can do so only as a sibling of the box, which cuts off what reaches
 * beyond it.
 */
const styles = StyleSheet.create({
  area: { alignItems: "center", paddingHorizontal: Spacing.M, paddingBottom: Spacing.L },
  box: {
    flex: 1,
    maxWidth: "100%",
    aspectRatio: videoSize.width / videoSize.height,
    borderRadius: 24,
    overflow: "hidden",
  },
  last: { resizeMode: "cover" },
  button: { marginTop: -24 },
  playPause: {
    flexDirection: "row",
    alignItems: "center",
    gap: Spacing.XS,
    minHeight: 48,
    paddingHorizontal: Spacing.M,
    borderRadius: 24,
    backgroundColor: nonDifferingColors.ALWAYS_WHITE,
    ...shadow.sm,
  },
  label: { color: nonDifferingColors.ALWAYS_QUARVEL_BLUE },
  pressed: { opacity: Opacity.L },
});
