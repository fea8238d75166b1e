import { createIdsMap } from "@quarvel/core/utils/pure";

/** Of the newer dashboard. */
export const mobileSecurityTestIds = createIdsMap(
  [
    "InfoIcon",
    "CallProtectionItem",
    "CallProtectionSettings",
    "MobileSecurityOverviewSpamAlert",
    "SpamAlertCloseIcon",
    "MsdbDetailsBlockedCallsCardBottom",
  ],
  "MobileSecurity",
);

/** Of the older one. */
export const msdbTestIds = createIdsMap(
  [
    "mobileSecurityCardRedesign",
    "spamBlockAlert",
    "msdbCardTitle",
    "msdbCardDescription",
    "introInfoModalButtonTestId",
  ],
  "Msdb",
);
