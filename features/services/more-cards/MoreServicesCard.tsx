import { getGeneratedTestID } from "@quarvel/core/utils/pure";
import { Space, useIsTextLarge } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";
import { type MoreService, MoreServicesDetailsCard } from "./MoreServicesDetailsCard";

/** A tile for each further service, two in a row; one that is left over takes its whole row. */
export function MoreServicesCard({ services }: { services?: MoreService[] }) {
  const isTextLarge = useIsTextLarge();
  if (!services?.length) return null;
  return (
    <View testID={getGeneratedTestID("MoreServicesCard")} style={styles.grid}>
      {services.map((service) => (
        // One account can have several services.
        <View
          key={`${service.ban} ${service.ctaData?.title}`}
          style={[styles.cell, { width: isTextLarge ? "100%" : "50%" }]}
        >
          <MoreServicesDetailsCard service={service} />
        </View>
      ))}
    </View>
  );
}

const HALF_GAP = Space.sm / 2;

const styles = StyleSheet.create({
  grid: { flexDirection: "row", flexWrap: "wrap", marginHorizontal: Space.lg - HALF_GAP },
  cell: { flexGrow: 1, padding: HALF_GAP },
});
