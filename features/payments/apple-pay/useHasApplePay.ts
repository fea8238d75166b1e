import { applePay } from "@quarvel/platform/apple-pay";
import { useEffect, useState } from "react";

/** Whether this device can pay with Apple Pay. */
export function useHasApplePay(): boolean {
  const [hasApplePay, setHasApplePay] = useState(false);
  useEffect(() => {
    applePay.canMakePayments().then(setHasApplePay, () => setHasApplePay(false));
  }, []);
  return hasApplePay;
}
