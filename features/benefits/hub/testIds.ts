/*
 * Names the test ids that the hub's parts look up by key; the account rows add their position to
 * them.
 */
import { createIdsMap } from "@quarvel/core/utils/pure";

export const hubTestIds = createIdsMap(
  [
    "bHSponsorshipTextTestId",
    "bHMemberSinceTestId",
    "bHPerksTitleTestId",
    "bHBenefitsListTestId",
    "bHBenefitsCheckCircleTestId",
    "bHBenefitsTextTestId",
    "bHHeaderSvgTestId",
    "bHAccountsListTitleTestId",
    "bHAccountsListTestId",
    "bHAccountsListAccountNameId",
    "bHAccountsListAccountNumberId",
    "bHButtonTermsTitleTestId",
  ],
  "BenefitsHub",
);
