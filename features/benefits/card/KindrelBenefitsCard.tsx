/*
 * Wraps the membership rows in a white ribbon for use as a card. The rows, their reports and their
 * presses belong to the content component; this one decides whether there is anything to wrap.
 */
import { BackgroundType, RibbonContainer } from "@quarvel/ui/design-system/ribbon";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { StyleSheet } from "react-native";
import { KindrelBenefitsCardContent, type Memberships } from "./KindrelBenefitsCardContent";

export default function KindrelBenefitsCard({ fanDetails, analytics }: Memberships) {
  const backgroundColor = useColors("uiRibbonBackgroundWhite");
  // Without memberships not even the ribbon and its margin may show. The return stands after the
  // colour hook because hooks must run in the same order on every render.
  if (!fanDetails?.length) return null;
  return (
    <RibbonContainer
      type={BackgroundType.Solid}
      backgroundColor={backgroundColor}
      hasTopCap={false}
      topLeftRadius={0}
      style={styles.ribbon}
      contentStyle={styles.content}
    >
      <KindrelBenefitsCardContent fanDetails={fanDetails} analytics={analytics} />
    </RibbonContainer>
  );
}

const styles = StyleSheet.create({
  ribbon: { marginTop: Space.md },
  content: { paddingHorizontal: Space.lg, paddingTop: Space.lg },
});
