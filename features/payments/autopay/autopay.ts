import { labelsOver } from "@quarvel/core/i18n";
import { Tempo } from "@quarvel/core/utils/pure";
import { formatDay } from "@quarvel/features/payments/dates";
import { type ManageAutoPayAnswer, PromoServiceType } from "@quarvel/features/payments/model";
import type { ManageAutoPayData } from "@quarvel/features/payments/state";
import { loginModule } from "@quarvel/frame/login/module";
import { UserAccountType } from "@quarvel/frame/login/types";
import { text } from "./texts";

export const labelsOf = (data: ManageAutoPayAnswer) => labelsOver(text, "autopay", data.labels);

export type Label = ReturnType<typeof labelsOf>;

export const enrolledMethodOf = ({ paymentMethods, autoPayMethodId, savedMethod }: ManageAutoPayData) =>
  autoPayMethodId
    ? paymentMethods?.find((method) => method.paymentMethodId === autoPayMethodId)
    : savedMethod;

export const isEnrolledIn = ({ autoPayDetails, autoPayMethodId }: ManageAutoPayAnswer): boolean =>
  autoPayDetails?.enrolled ?? autoPayMethodId !== undefined;

export function shortDay(serverDate: string | undefined): string | undefined {
  const day = serverDate && Tempo.serverDay(serverDate);
  return day && formatDay(day);
}

const PROMO_SERVICE_TYPES: Record<string, PromoServiceType | undefined> = {
  [UserAccountType.WIRELESS]: PromoServiceType.WIRELESS,
  [UserAccountType.WIRELINE]: PromoServiceType.BROADBAND,
  [UserAccountType.OSTREL]: PromoServiceType.BROADBAND,
  [UserAccountType.WBB]: PromoServiceType.DRAVIEL,
};

export function getPromoServiceType(ban: string): PromoServiceType | undefined {
  const account = loginModule.getAccountInfo()?.accounts?.find((each) => each.ban === ban);
  return PROMO_SERVICE_TYPES[account?.type ?? ""];
}
