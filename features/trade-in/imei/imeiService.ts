import { API_ROUTES } from "@quarvel/core/config";
import { ask } from "@quarvel/core/network";
import type { ServiceResult } from "@quarvel/core/utils/pure";
import type { ValidationResult } from "@quarvel/features/buying/device-id";
import type { TradeInDevice } from "@quarvel/features/trade-in/offers";

/** What the back end says of an IMEI, with the phone if it knows it. */
export interface TradeInImeiDetails extends ValidationResult, TradeInDevice {}

/** By its 15 digits. */
export const validateTradeInDeviceImei = (imei: string): Promise<ServiceResult<TradeInImeiDetails>> =>
  ask<TradeInImeiDetails>(
    `${API_ROUTES.TRADE_IN_IMEI.deviceImeiValidate}/${imei}/details`,
    {},
    "validationState",
  );
