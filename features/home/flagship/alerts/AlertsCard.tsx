import { Space } from "@quarvel/ui/design-system/tokens";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import type { Alert } from "./AlertCard";
import { AlertCardList } from "./AlertCardList";
import { AlertStack } from "./AlertStack";
import { CollapseButton } from "./CollapseButton";
import { alertCardsTestIds } from "./testIds";

/** What needs the customer today, the most urgent first. Several alerts begin as a stack that unfolds. */
export default function AlertsCard({ alerts = [] }: { alerts?: Alert[] }) {
  const [isInitialStackedView, setIsStacked] = useState(true);
  const [front] = alerts;
  if (!front) return null;

  const hasSeveral = alerts.length > 1;
  return (
    <View testID={alertCardsTestIds.container} style={styles.card}>
      {hasSeveral && isInitialStackedView ? (
        <AlertStack front={front} total={alerts.length} onPress={() => setIsStacked(false)} />
      ) : (
        <AlertCardList
          data={alerts}
          footer={hasSeveral && <CollapseButton onPress={() => setIsStacked(true)} />}
        />
      )}
    </View>
  );
}

// The list brings more free space than the page's cards keep between them.
const styles = StyleSheet.create({
  card: { marginHorizontal: Space.lg, marginVertical: Space.sm / 2 - Space.md },
});
