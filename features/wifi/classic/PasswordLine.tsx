/*
 * Shows one password as dots until the eye is pressed, and fits the height of the window around
 * it. The words are placed absolutely inside a clipped window, so they are measured at their full
 * height, whatever the window's height is just then. That measure goes to a shared value, which
 * the window follows with an animation. Revealing changes just the text and its style; the new
 * layout sets off the rest.
 */
import { PasswordEye } from "@quarvel/features/wifi/networks";
import { HiddenFromReplay } from "@quarvel/platform/replay";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Durations, FontSize, LineHeight } from "@quarvel/ui/theme";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";

/** As many for every password: its length is a secret too. */
const HIDDEN = "••••••••";

interface PasswordLineProps {
  network?: string;
  password: string;
  index: number;
}

/** Opens smoothly to the height of a password that takes several lines. */
export function PasswordLine({ network, password, index }: PasswordLineProps) {
  const [isRevealed, setIsRevealed] = useState(false);
  // Starts at one line, because an absolutely placed child gives its parent no height: from zero,
  // nothing would be seen until the first layout.
  const height = useSharedValue<number>(LineHeight.M);
  const opened = useAnimatedStyle(() => ({ height: height.value }));
  return (
    <View style={styles.row}>
      <Animated.View style={[styles.window, opened]}>
        <View
          style={styles.words}
          onLayout={({ nativeEvent }) =>
            height.set(withTiming(nativeEvent.layout.height, { duration: Durations.S }))
          }
        >
          <HiddenFromReplay>
            <TextWithStyle
              testID={`password${index}`}
              styleName="bodyMedium"
              text={isRevealed ? password : HIDDEN}
              customStyle={isRevealed ? styles.revealed : styles.hidden}
            />
          </HiddenFromReplay>
        </View>
      </Animated.View>
      <PasswordEye network={network} isRevealed={isRevealed} onPress={() => setIsRevealed(!isRevealed)} />
    </View>
  );
}

/**
 * With left and right at 0 the words take the window's width, at which a long password wraps and
 * so reports a greater height.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center" },
  window: { flex: 1, overflow: "hidden" },
  words: { position: "absolute", left: 0, right: 0 },
  hidden: { fontSize: FontSize.M, letterSpacing: 3 },
  revealed: { fontSize: FontSize.S, letterSpacing: 0.25 },
});
