/*
 * Decides where a press on a service's bill history leads. The service, the list of user IDs and a
 * feature flag must all agree before the history is requested, and the page opens only if it
 * loaded. In every other case the fallback link's onPress runs, if one was given.
 */
import { featureFlagsManager } from "@quarvel/core/flags";
import type { BillHistoryConfig, BillService } from "@quarvel/features/bills/model";
import { ServiceIcons } from "@quarvel/features/payments/model";
import { loginModule } from "@quarvel/frame/login/module";
import { openWhenLoaded } from "@quarvel/frame/navigation/open-when-loaded";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { BillHistoryScreenName } from "./names";
import { loadBillHistory } from "./state";

/** Opens a service's bill history where the app can show it, else follows the card's own link to the bill. */
export function handleBillDetailsNavigation(
  service: BillService,
  config: BillHistoryConfig | undefined,
  fallbackLink?: { onPress: () => void },
): Promise<boolean> {
  const { accountNumber, serviceName, serviceIcon } = service;
  const isServed =
    serviceIcon !== undefined &&
    serviceIcon !== ServiceIcons.DRAVIEL &&
    isSlidInBillWhitelist(config?.approvedSlids) &&
    featureFlagsManager.getFeatureFlag("SVC_BP_SHOW_BILLING_HISTORY");
  return openWhenLoaded({
    // A false isServed ends the && at once, so no request is sent and open receives false.
    load: async () => [undefined, isServed && (await loadBillHistory(accountNumber))],
    open(isLoaded) {
      if (!isLoaded) return fallbackLink?.onPress();
      rootNavigation.navigate(BillHistoryScreenName.BILL_HISTORY_PAGE, {
        serviceName,
        accountNumber,
        viewAndDownloadBillsHandoff: service.viewAndDownloadBills,
        billingSupportUrl: service.billingSupport?.url,
      });
    },
  });
}

/**
 * An empty list admits every user, while a missing one admits none.
 */
const isSlidInBillWhitelist = (approvedSlids: string[] | undefined) =>
  approvedSlids?.length === 0 ||
  Boolean(approvedSlids?.includes(loginModule.getCredentials().accessId ?? ""));
