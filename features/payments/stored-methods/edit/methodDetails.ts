import { asPostalCode } from "@quarvel/core/utils/pure";
import type { PaymentProfile } from "@quarvel/features/payments/model";
import { formatExpiry } from "@quarvel/features/payments/parts";

/** What can be changed of a stored method, and read again. */
export type Details = Record<"name" | "expires" | "zipCode", string | undefined>;

export const detailsOf = ({ methodName, paymentMethodInfo }: PaymentProfile): Details => {
  const { expires, zipCode } = paymentMethodInfo?.ccInfo ?? {};
  return {
    name: methodName,
    expires: expires && formatExpiry(expires),
    zipCode: zipCode && asPostalCode(zipCode),
  };
};

/** Only what was changed can tell, and nothing where that is the security code alone. */
export function hasChangedTo(wished: Details, stored: Details, before: Details): boolean | undefined {
  const changed = (["name", "expires", "zipCode"] as const).filter(
    (key) => wished[key] && stored[key] && wished[key] !== before[key],
  );
  return changed.length > 0 ? changed.every((key) => stored[key] === wished[key]) : undefined;
}

/** The method as it is once these were saved. */
export function withDetails(method: PaymentProfile, { name, expires, zipCode }: Details): PaymentProfile {
  const methodName = name || method.methodName;
  const { paymentMethodInfo: info } = method;
  if (!info?.ccInfo) return { ...method, methodName };
  const renewed = { expires: expires || info.ccInfo.expires, zipCode: zipCode || info.ccInfo.zipCode };
  const ccInfo = { ...info.ccInfo, ...renewed, expired: false, abouttoexpire: false };
  return { ...method, methodName, expired: false, paymentMethodInfo: { ...info, ccInfo } };
}
