/*
 * Puts the customer's membership benefits in a blue band that goes on from the one above it.
 */
import { KindrelBenefitsCardContent, type Memberships } from "@quarvel/features/benefits/card";
import { Space } from "@quarvel/ui/design-system/tokens";
import { StyleSheet } from "react-native";
import { Band } from "./Band";

export default function ShopLanderV2KindrelBenefitsCard({ fanDetails, analytics }: Memberships) {
  // Missing and empty details both end here, so no empty band is left between the cards.
  if (!fanDetails?.length) return null;
  return (
    <Band color="uiRibbonBackgroundBlue" isContinued contentStyle={styles.content}>
      <KindrelBenefitsCardContent fanDetails={fanDetails} analytics={analytics} />
    </Band>
  );
}

const styles = StyleSheet.create({
  content: { paddingTop: Space._2Xl, paddingHorizontal: Space.lg, paddingBottom: Space._5Xl },
});
