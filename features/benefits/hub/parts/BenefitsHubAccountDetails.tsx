/*
 * Shows whom the membership comes from, worded by the kind of subscription. A Kindrel member sees
 * the sponsor's line from the server and the date of joining. For the others the line is chosen by
 * the shared wording helper.
 */
import { KindrelSubscriptionType } from "@quarvel/features/benefits/membership";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { FontsFamily, Spacing } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";
import type { BenefitsHubData } from "../hubData";
import { hubTestIds } from "../testIds";
import { sponsorshipText } from "../wording";

/**
 * Every type other than Kindrel takes the second branch, and so does a missing one.
 */
export const BenefitsHubAccountDetails = ({ hub }: { hub: BenefitsHubData }) =>
  hub.subscriptionType === KindrelSubscriptionType.KINDREL ? (
    <KindrelContent {...hub} />
  ) : (
    <AppreciationContent subHeader={sponsorshipText(hub)} />
  );

function KindrelContent({ subHeader, memberSince }: Pick<BenefitsHubData, "subHeader" | "memberSince">) {
  // Joins the two halves, "Member since" and "March 2022", into one line. If either is missing or
  // empty the result is empty too, so no half sentence is shown.
  const since = memberSince?.title && memberSince.value && `${memberSince.title} ${memberSince.value}`;
  return (
    <View style={styles.lines}>
      <TextWithStyle testID={hubTestIds.bHSponsorshipTextTestId} styleName="subtitleBold" text={subHeader} />
      <TextWithStyle testID={hubTestIds.bHMemberSinceTestId} styleName="bodySmRegular" text={since} />
    </View>
  );
}

const AppreciationContent = ({ subHeader }: { subHeader?: string }) => (
  <TextWithStyle
    testID={hubTestIds.bHSponsorshipTextTestId}
    styleName="subtitleMedium"
    customStyle={styles.bold}
    text={subHeader}
  />
);

const styles = StyleSheet.create({
  lines: { gap: Spacing["2XS"] },
  bold: { fontFamily: FontsFamily.SANS_BOLD },
});
