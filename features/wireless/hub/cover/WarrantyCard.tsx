/*
 * Shows a warranty's header and description inside a `FullWidthCard`. Both texts may be undefined
 * and are handed to `HubText` as they come, so the frame with its padding is drawn even when there
 * is nothing to say in it.
 */
import { createIdsMap } from "@quarvel/core/utils/pure";
import { HubText } from "@quarvel/features/wireless/hub-parts";
import { FullWidthCard } from "./FullWidthCard";

export interface WarrantyData {
  header?: string;
  description?: string;
}

const warrantyCardTestIds = createIdsMap(["container", "header", "description"], "warrantyCard");

export default function WarrantyCard({ header, description }: WarrantyData) {
  return (
    <FullWidthCard testID={warrantyCardTestIds.container}>
      <HubText
        testID={warrantyCardTestIds.header}
        text={header}
        styleName="headingSmMedium"
        accessibilityRole="header"
      />
      <HubText
        testID={warrantyCardTestIds.description}
        text={description}
        styleName="bodySmRegular"
        colorKey="MEDIUM_EMPHASIS"
      />
    </FullWidthCard>
  );
}
