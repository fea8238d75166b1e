/*
 * Shows a header and a description that fade in and out separately. RunningTitle only arranges the
 * two lines and marks them as a polite live region; FadingLine does the work, holding a copy of
 * its text in state because the prop is already gone when the fade-out begins.
 */
import { useTranslateFadeAnimation } from "@quarvel/features/speed-test/motion";
import { Text, type TextProps } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { Durations } from "@quarvel/ui/theme";
import { useEffect, useState } from "react";
import { View } from "react-native";
import Animated from "react-native-reanimated";

/** Larger titles would push the dial off the screen. */
const MAX_FONT_SIZE_MULTIPLIER = 1.5;

export interface TitleLines {
  header?: string;
  description?: string;
}

/** What a test is doing. A line that is left out fades away and keeps its room, so that the dial stays where it is. */
export function RunningTitle({ header, description }: TitleLines) {
  const styles = useStyles();
  return (
    <View aria-live="polite" style={styles.title}>
      <FadingLine
        line={header}
        risePoints={0}
        role="heading"
        styleName="headingXlBold"
        customStyle={styles.header}
      />
      <FadingLine
        line={description}
        risePoints={30}
        styleName="bodyBaseRegular"
        customStyle={styles.description}
      />
    </View>
  );
}

function FadingLine({ line, risePoints, ...look }: { line?: string; risePoints: number } & TextProps) {
  const { animatedStyle, fadeIn, fadeOut } = useTranslateFadeAnimation({ duration: Durations.XL });
  // A line that is missing from the start gets a space, which still takes up the height of one
  // line.
  const [shown, setShown] = useState(line ?? " ");
  // Setting state while rendering makes React render again at once, so the old text is not painted
  // under a new line. The comparison ends the loop, and an empty line leaves the old text in
  // place.
  if (line && line !== shown) setShown(line);
  // Depends on the text itself, so replacing one line by another fades in again.
  useEffect(() => (line ? fadeIn(risePoints) : fadeOut(0)), [line, risePoints, fadeIn, fadeOut]);
  return (
    <Animated.View aria-hidden={!line} style={animatedStyle}>
      <Text {...look} maxFontSizeMultiplier={MAX_FONT_SIZE_MULTIPLIER} text={shown} />
    </Animated.View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  title: { alignItems: "center", gap: Space._2Xs },
  header: { textAlign: "center", color: colors.textHeading },
  description: { textAlign: "center", color: colors.textBodySubtle },
}));
