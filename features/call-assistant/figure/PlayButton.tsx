import { audioPlayerTestIDs } from "@quarvel/features/call-assistant/names";
import { nonDifferingColors, shadow } from "@quarvel/ui/theme";
import { Pressable, StyleSheet, View } from "react-native";
import Svg, { Path } from "react-native-svg";
import { text } from "./texts";

const INK = "#00388F";

export const PlayIcon = ({ testID }: { testID?: string }) => (
  <Svg testID={testID} width={15} height={16} viewBox="0 0 15 16">
    <Path
      d="M2 2.2v11.6a.8.8 0 0 0 1.2.7l9.6-5.8a.8.8 0 0 0 0-1.4L3.2 1.5a.8.8 0 0 0-1.2.7Z"
      fill={INK}
      stroke={INK}
      strokeWidth={1.5}
      strokeLinejoin="round"
    />
  </Svg>
);

export const PauseIcon = ({ testID }: { testID?: string }) => (
  <Svg testID={testID} width={32} height={32} viewBox="0 0 32 32">
    <Path
      d="M11.5 8h1a1.5 1.5 0 0 1 1.5 1.5v13a1.5 1.5 0 0 1-1.5 1.5h-1a1.5 1.5 0 0 1-1.5-1.5v-13A1.5 1.5 0 0 1 11.5 8Zm8 0h1a1.5 1.5 0 0 1 1.5 1.5v13a1.5 1.5 0 0 1-1.5 1.5h-1a1.5 1.5 0 0 1-1.5-1.5v-13A1.5 1.5 0 0 1 19.5 8Z"
      fill={INK}
    />
  </Svg>
);

interface PlayButtonProps {
  isPlaying: boolean;
  toggleIsPlaying: () => void;
}

/** Starts and stops an example of the assistant's voice. */
export const PlayButton = ({ isPlaying, toggleIsPlaying }: PlayButtonProps) => (
  <Pressable
    testID={audioPlayerTestIDs.button}
    accessibilityRole="button"
    accessibilityLabel={text(isPlaying ? "callAssistantFigure.pause" : "callAssistantFigure.play")}
    onPress={toggleIsPlaying}
    style={styles.button}
  >
    <View style={styles.icon}>
      {isPlaying ? (
        <PauseIcon testID={audioPlayerTestIDs.pauseIcon} />
      ) : (
        <PlayIcon testID={audioPlayerTestIDs.playIcon} />
      )}
    </View>
  </Pressable>
);

const styles = StyleSheet.create({
  button: {
    width: 44,
    height: 44,
    borderRadius: 22,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: nonDifferingColors.ALWAYS_WHITE,
    ...shadow.md,
  },
  icon: {
    width: 30,
    height: 30,
    borderRadius: 15,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: nonDifferingColors.ALWAYS_QUARVEL_BLUE_100,
  },
});
