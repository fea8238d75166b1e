/*
 * Fetches the texts and the analytics data of the IMEI page. The api is created and registered
 * with the store as the module loads, so importing the hook is enough; its caller passes a flow
 * root and reads the content.
 */
import type { LinkClick, PageLoad } from "@quarvel/core/analytics";
import { QUERY_API_ROUTES } from "@quarvel/core/config";
import { baseQuery, createQueryApi } from "@quarvel/core/network";
import { registerQueryService } from "@quarvel/core/store";
import type { ValidationTexts } from "@quarvel/features/buying/device-id";

const { baseUrl, deviceInfo } = QUERY_API_ROUTES.TRADE_IN_IMEI;

/** Texts and reports of the page that asks for an IMEI. */
export interface TradeInImeiContent {
  tradeInLabels: ValidationTexts & {
    /** HTML: how to find the number. */
    imeiHelp?: string;
    scanIMEI?: string;
    /** In the scanner. */
    alignFrame?: string;
    /** Without it nothing can be scanned. */
    missingCameraPermissionText?: string;
    tryAgain?: string;
  };
  analytics?: {
    imeiTypingEventCode?: string;
    continueLinkClick?: LinkClick;
    imeiScanLinkClick?: LinkClick;
    closeScanLinkClick?: LinkClick;
    imeiScanWirelessPageLoadAnalytics?: PageLoad;
  };
}

const tradeInDeviceImei = createQueryApi({
  reducerPath: "tradeInDeviceImei",
  baseQuery: baseQuery({ baseUrl }),
  endpoints: (build) => ({
    getTradeInDeviceImei: build.query<TradeInImeiContent, string>({
      // The flow root is part of the cache key as well as a request parameter, so each flow gets
      // its own entry.
      query: (tradeInFlowRoot) => ({ url: deviceInfo, params: { tradeInFlowRoot } }),
      extraOptions: { field: "tradeInLabels" },
    }),
  }),
});

registerQueryService(tradeInDeviceImei);

/**
 * RTK Query derives this name from the endpoint's: getTradeInDeviceImei becomes
 * useGetTradeInDeviceImeiQuery, so the two can only be renamed together.
 */
export const { useGetTradeInDeviceImeiQuery } = tradeInDeviceImei;
