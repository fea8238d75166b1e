/*
 * Shows one line on the state of the messages: loading with a spinner, failed with a button to try
 * again, or the age of the last update. `wordsFor` picks the words, and `ageOf` turns the elapsed
 * time into a unit and an amount.
 */
import { ButtonSpinner } from "@quarvel/ui/design-system/button";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { Touchable } from "@quarvel/ui/library/touchable";
import { View } from "react-native";
import { text } from "../texts";
import { ageOf } from "./age";
import { welcomeCenterTestIds as testIds } from "./testIds";
import type { Update } from "./useWelcomeMessages";

/**
 * The clock is the parent's: the age moves on only when a new `now` is passed in.
 */
interface LastUpdateProps {
  update: Update;
  now: number;
  onRetry: () => void;
}

/** How fresh the messages are. */
export function LastUpdate({ update, now, onRetry }: LastUpdateProps) {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <Text
        styleName="bodySmRegular"
        text={wordsFor(update, now)}
        customStyle={styles.words}
        testID={testIds.getWelcomeCenterLastUpdateTextTestId}
      />
      {update.state === "loading" && (
        <View aria-hidden testID={testIds.getWelcomeCenterLoadingLottieTestId}>
          <ButtonSpinner color={styles.words.color} />
        </View>
      )}
      {update.state === "failed" && (
        <Touchable onPress={onRetry} style={styles.retry}>
          <Text
            styleName="bodySmMedium"
            text={text("welcomeCenter.tryAgain")}
            customStyle={[styles.words, styles.link]}
          />
        </Touchable>
      )}
    </View>
  );
}

/**
 * The two early returns leave only an update that has a time `at`. An age of 1 minute reads the
 * key `updated.minute.one`, 5 minutes `updated.minute.many` with 5 filled in; an amount of 0 also
 * takes "many".
 */
function wordsFor(update: Update, now: number): string {
  if (update.state === "loading") return text("welcomeCenter.updating");
  if (update.state === "failed") return text("welcomeCenter.notUpdated");
  const { unit, amount } = ageOf(now - update.at);
  return text(`welcomeCenter.updated.${unit}.${amount === 1 ? "one" : "many"}`, { amount });
}

/**
 * The retry button's 44 less its two margins of 10 is 24, the row's own minimum, so the button
 * does not make a single-line row taller when it appears.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  row: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", columnGap: Space.xs, minHeight: 24 },
  words: { flexShrink: 1, color: colors.fixedTextInverseBody },
  link: { textDecorationLine: "underline" },
  // A touch area of 44 points that takes the room of 24.
  retry: { minHeight: 44, paddingVertical: 10, marginVertical: -10, justifyContent: "center" },
}));
