/*
 * Shows the benefits page built by SkeletonPage, with a loader of its own for the first load. If
 * that page fails and the customer is no member, a note about the missing membership replaces it.
 * The failure is kept in local state, while membership is read anew on each render.
 */
import { noMembershipText, useMembership } from "@quarvel/features/benefits/membership";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { SkeletonPage } from "@quarvel/frame/pages/page-builder/page";
import { NothingThere, Page } from "@quarvel/frame/pages/plain-page";
import { useWindowSize } from "@quarvel/platform/appearance";
import { BackgroundType, RibbonContainer } from "@quarvel/ui/design-system/ribbon";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { LoaderSkeletonElement } from "@quarvel/ui/library/shimmer";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { KINDREL_BENEFITS_SKELETON_ID } from "./names";

/**
 * The account number from the route is optional and goes to the page as it is.
 */
export default function KindrelBenefitsPage({ route }: ScreenProps<"KINDREL_BENEFITS_PAGE">) {
  const isMember = !!useMembership();
  const [hasFailed, setHasFailed] = useState(false);
  // Both conditions are needed: a member whose page fails stays with SkeletonPage, and a customer
  // without a membership still sees a page that loads. Should the customer become a member later,
  // SkeletonPage is mounted again.
  if (hasFailed && !isMember) {
    return (
      <Page>
        <NothingThere
          pictogram="CheckCircle"
          title={noMembershipText("noMembership.title")}
          description={noMembershipText("noMembership.hint")}
        />
      </Page>
    );
  }
  // The state setter itself is the failure callback, so the value SkeletonPage passes to it
  // becomes hasFailed.
  return (
    <SkeletonPage
      pageName={KINDREL_BENEFITS_SKELETON_ID}
      pageParams={{ accountNumber: route.params?.accountNumber }}
      firstPageLoader={KindrelBenefitsPageLoader}
      onFailure={setHasFailed}
      screenBackgroundColor="uiRibbonBackgroundWhite"
    />
  );
}

/**
 * Grey shapes in place of the picture, icon, two lines of text and perks. The last block's height
 * follows the window's width, so it is taller on a wider screen.
 */
function KindrelBenefitsPageLoader() {
  const { width } = useWindowSize();
  const { grays300, uiRibbonBackgroundWhite } = useColors();
  return (
    <View style={{ backgroundColor: uiRibbonBackgroundWhite }}>
      <RibbonContainer
        type={BackgroundType.Solid}
        mirror
        backgroundColor={grays300}
        hasTopCap={false}
        topLeftRadius={0}
        style={styles.picture}
      />
      <View style={styles.words}>
        <LoaderSkeletonElement fixedHeight={Space.xl} customStyle={styles.icon} />
        <LoaderSkeletonElement fixedHeight={22} />
        <LoaderSkeletonElement fixedHeight={22} />
        <LoaderSkeletonElement fixedHeight={width - Space._3Xl} customStyle={styles.perks} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { height: 357 },
  words: { gap: Space._2Xs, paddingHorizontal: Space.lg },
  icon: { width: Space.xl, alignSelf: "center" },
  perks: { marginTop: Space.lg },
});
