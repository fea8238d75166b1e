/*
 * Sets up the shared plan page for the older look, with its own skeleton, list settings and
 * dividers. The wrapper builds the page anew when its parameters change.
 */
import { purchaseStep } from "@quarvel/features/buying/pieces";
import { LineDivider } from "@quarvel/ui/library/layout";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { View } from "react-native";
import { classicSkeletonId } from "../names";
import { PlanPage, type PlanPageParams } from "../PlanPage";

/**
 * Replaces the page's usual load report when the customer brings a phone.
 */
const BYOD_PAGE_LOAD = {
  friendlyPageName: "myQuarvel Native Buy BYOD Plans Pg",
  locationUrl: "/myquarvelapp/virtual/buy/byod/plans",
  flowCode: "DSAAL",
  lineOfBusiness: "Wireless",
  pageFunction: "Sales",
  optionalData: { productType: "Postpaid BYOD" },
};

function Divider() {
  const { NESTED_CARD_STROKE } = useColors();
  return (
    <View style={{ marginHorizontal: Spacing.S }}>
      <LineDivider width="100%" color={NESTED_CARD_STROKE} />
    </View>
  );
}

/**
 * Kept outside the component so the list gets the same object and separator type on each render; a
 * separator defined inline would be remounted.
 */
const LIST = { initialNumToRender: 10, windowSize: 20, ItemSeparatorComponent: Divider };

/** The plan step of the older look. */
export const WirelessPlanConfiguration = purchaseStep(({ params }: PlanPageParams) => (
  <PlanPage
    params={params}
    skeletonId={classicSkeletonId}
    sectionListProps={LIST}
    pageLoadOverride={params?.isByod === true ? BYOD_PAGE_LOAD : undefined}
  />
));
