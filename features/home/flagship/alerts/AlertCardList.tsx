/*
 * Renders alerts as a plain column of cards with an optional footer below. An absent or empty list
 * renders nothing, not even the footer.
 */
import { Space } from "@quarvel/ui/design-system/tokens";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { type Alert, AlertCard } from "./AlertCard";
import { alertCardListTestIds } from "./testIds";

/** Alerts one below the other; the page around them scrolls. */
export function AlertCardList({ data, footer }: { data?: Alert[]; footer?: ReactNode }) {
  if (!data?.length) return null;
  return (
    <View testID={alertCardListTestIds.list} style={styles.list}>
      {data.map((alert) => (
        <AlertCard key={String(alert.cardIndex)} data={alert} />
      ))}
      {!!footer && <View style={styles.footer}>{footer}</View>}
    </View>
  );
}

/**
 * The footer's margin adds to the list's gap: md + (xl - md) leaves xl above it.
 */
const styles = StyleSheet.create({
  list: { gap: Space.md, paddingVertical: Space.md },
  footer: { marginTop: Space.xl - Space.md, marginBottom: Space.sm },
});
