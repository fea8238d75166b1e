/*
 * Names the test ids that `DeviceProtectionCard` sets on its parts, plus one for a sub-card.
 */
import { createIdsMap, getGeneratedTestID } from "@quarvel/core/utils/pure";

const CARD = "deviceProtectionCard";

export const deviceProtectionCardTestIds = {
  ...createIdsMap(
    ["container", "cardHeader", "cardSubHeader", "cardDescription", "cardInsuranceHeader"],
    CARD,
  ),
  subCardContainer: getGeneratedTestID("cardClaimStatus", CARD),
};
