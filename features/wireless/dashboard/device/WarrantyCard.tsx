/*
 * Shows the state of a device's warranty as a badge and a line of text, with an optional row for
 * an action. The status word and the labels go through `getWarrantyCardData`, which picks the
 * badge's look, its text and a description. The date of cover is the one text chosen here, and it
 * is used for an active warranty alone.
 */
import { createIdsMap } from "@quarvel/core/utils/pure";
import { followAction, type LineAction, usePageLine } from "@quarvel/features/wireless/line";
import { PageCard } from "@quarvel/frame/pages/card-factory/page-card";
import { Badge } from "@quarvel/ui/design-system/badge";
import { Space } from "@quarvel/ui/design-system/tokens";
import { View } from "react-native";
import { ActionRow } from "../ActionRow";
import { GraphicWithDetailsTemplate } from "../DetailsTemplate";
import { getWarrantyCardData, type WarrantyLabels, WarrantyStatus } from "./warranty";

const wirelessDashboardWarrantyCardTestIds = createIdsMap(
  ["container", "header", "body", "badge", "card"],
  "WirelessDashboardWarrantyCard",
);

export interface WarrantyData {
  /** A `WarrantyStatus`. */
  status?: string;
  /** `coveredUntil` is for a warranty that holds. */
  labels?: WarrantyLabels & { title?: string; coveredUntil?: string };
  /**
   * Adds the row at the bottom; the card then drops its bottom padding so that the row can reach
   * the edge.
   */
  action?: LineAction;
}

/**
 * The default covers labels that are undefined, but not null.
 */
export function WarrantyCard({ status, labels = {}, action }: WarrantyData) {
  const line = usePageLine();
  const ids = wirelessDashboardWarrantyCardTestIds;
  // "notCovered" gives an urgent look, the inactive label and its description. An unknown word
  // such as "pending" gives the ineligible label without a description, so the card makes no
  // promise of cover.
  const warranty = getWarrantyCardData(status, labels);
  return (
    <View testID={ids.container}>
      <PageCard testID={ids.card} style={action && { paddingBottom: 0, gap: Space.md }}>
        <View testID={ids.header}>
          <GraphicWithDetailsTemplate
            iconName="Wrench"
            bodyTopText={labels.title}
            bodyCenterText={status === WarrantyStatus.Active ? labels.coveredUntil : warranty.description}
            bodyRightElement={
              !!warranty.badgeText && (
                <Badge
                  variation="status"
                  testID={ids.badge}
                  upperCase={false}
                  type={warranty.status}
                  text={warranty.badgeText}
                />
              )
            }
          />
        </View>
        {action && (
          <ActionRow testID={ids.body} title={action.title} onPress={() => followAction(action, line)} />
        )}
      </PageCard>
    </View>
  );
}
