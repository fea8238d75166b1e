import { appConfig, settings } from "@quarvel/core/config";
import { type FlagName, featureFlagsManager } from "@quarvel/core/flags";
import { SPANISH_PATH } from "@quarvel/frame/web/address";
import { UpdateTriggers } from "./updateTriggers";

interface ClosedPageRule {
  /** Without one the rule always holds. */
  flag?: FlagName;
  /** Sections of the carrier's site, where the customer may have changed something. */
  paths: string[];
  trigger: UpdateTriggers;
}

const rules: ClosedPageRule[] = [
  { flag: "SVC_MAS_ORDER_REAL_TIME_UPDATE", paths: ["/buy"], trigger: UpdateTriggers.ORDER_OCCURRED },
  {
    flag: "SVC_ENABLE_VOVOVAVAZ_BILLING_HOME_TAB",
    paths: [
      "/acctmgmt/passthrough/makepayment",
      "/acctmgmt/passthrough/billandpay",
      "/acctmgmt/billpayment",
      "/acctmgmt/billing",
    ],
    trigger: UpdateTriggers.BILL_PAY_STATUS_CHANGED,
  },
  // Reached from the payment page, which must not go on with the old amount in any generation.
  { paths: ["/acctmgmt/billandpay"], trigger: UpdateTriggers.BILL_PAY_STATUS_CHANGED },
  {
    flag: "SVC_BP_AUTOPAY_INVOKE_REFRESH_ENABLED",
    paths: ["/acctmgmt/passthrough/settings", "/acctmgmt/billpayment/managepaymentmethods"],
    trigger: UpdateTriggers.AUTOPAY_OCCURRED,
  },
  {
    paths: ["/wireless/call-blocking", "/wireless/mobile-security"],
    trigger: UpdateTriggers.ACCOUNT_STATUS_CHANGED_EVENT,
  },
];

/** What a web page may have changed by the time it is closed. */
export function triggersOfClosedPage(url: string): UpdateTriggers[] {
  const sites = [settings.webDomain, appConfig.brenlowBaseUrl.replace(/^https?:\/\//, "")];
  const isOf = (path: string) =>
    sites.some((site) => url.includes(site + path) || url.includes(site + SPANISH_PATH + path));
  return rules
    .filter(({ flag, paths }) => (!flag || featureFlagsManager.getFeatureFlag(flag)) && paths.some(isOf))
    .map(({ trigger }) => trigger);
}
