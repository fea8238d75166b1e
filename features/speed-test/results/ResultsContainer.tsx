/*
 * Fades a finished result in and sets two buttons below it, one that goes back and one for another
 * run. What a new run means is up to the caller, which passes it in as onRunAgain.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { useTranslateFadeAnimation } from "@quarvel/features/speed-test/motion";
import { speedTestClick } from "@quarvel/features/speed-test/state";
import { text } from "@quarvel/features/speed-test/texts";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { Button } from "@quarvel/ui/design-system/button";
import { Space } from "@quarvel/ui/design-system/tokens";
import { type ReactNode, useEffect } from "react";
import { StyleSheet, View } from "react-native";
import Animated from "react-native-reanimated";

/** The result of a test that shows it on its own screen, and the ways on. */
export function ResultsContainer({ children, onRunAgain }: { children: ReactNode; onRunAgain: () => void }) {
  const { animatedStyle, fadeIn } = useTranslateFadeAnimation({ direction: "up" });
  // Runs after mount, and again if fadeIn changes identity. Whatever fadeIn returns is handed to
  // React as the effect's cleanup.
  useEffect(() => fadeIn(), [fadeIn]);

  // Done sends its click along with goBack; here the click is sent by hand before the callback
  // takes over.
  function runAgain() {
    AnalyticsManager.sendRNLinkClick(speedTestClick("Run_New_Test", "run"));
    onRunAgain();
  }

  return (
    <Animated.View style={[styles.results, animatedStyle]}>
      {children}
      <View style={styles.buttons}>
        <Button
          label={text("speedTest.done")}
          onPress={() => rootNavigation.goBack({ linkClickData: speedTestClick("Done", "results") })}
        />
        <Button variant="secondary" label={text("speedTest.runAgain")} onPress={runAgain} />
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({ results: { gap: Space.lg }, buttons: { gap: Space.sm } });
