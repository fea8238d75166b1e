import { ButtonSpinner } from "@quarvel/ui/design-system/button";
import { Text } from "@quarvel/ui/design-system/text";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";
import { text } from "../texts";
import { ageOf } from "./age";
import { welcomeCenterTestIds as testIds } from "./testIds";

/** Without an age the messages are still on their way. */
export function LastUpdate({ ageMs }: { ageMs?: number }) {
  const color = useColors("fixedTextInverseBody");
  return (
    <View style={styles.row}>
      <Text
        styleName="bodySmRegular"
        text={ageMs === undefined ? text("welcomeCenter.updating") : wordsFor(ageMs)}
        customStyle={{ color }}
        testID={testIds.getWelcomeCenterLastUpdateTextTestId}
      />
      {ageMs === undefined && (
        <View aria-hidden testID={testIds.getWelcomeCenterLoadingLottieTestId}>
          <ButtonSpinner color={color} />
        </View>
      )}
    </View>
  );
}

function wordsFor(ageMs: number): string {
  const { unit, amount } = ageOf(ageMs);
  return text(`welcomeCenter.updated.${unit}.${amount === 1 ? "one" : "many"}`, { amount });
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: Space.xs, minHeight: 24 },
});
