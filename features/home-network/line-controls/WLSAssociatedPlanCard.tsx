import { AssociatedPlanCard, type AssociatedPlanCardProps } from "@quarvel/features/home-network/cards";
import type { CmsCard } from "@quarvel/frame/pages/card-factory/names";
import { Space } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";

export default function WLSAssociatedPlanCard({ data }: CmsCard<AssociatedPlanCardProps>) {
  return (
    <View style={styles.place}>
      <AssociatedPlanCard {...data} />
    </View>
  );
}

// The card brings a narrower inset than this page has.
const styles = StyleSheet.create({ place: { marginHorizontal: Space.lg - Space.md, marginTop: Space.sm } });
