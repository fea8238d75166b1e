/*
 * Loads the account's figures and holds them as loading, failed or loaded. The loading state
 * itself starts the request, so `retry` only has to set it again. A good answer goes to the store
 * before the local state changes, so whatever renders on "loaded" finds it there.
 */
import { type BillingService, owedCents } from "@quarvel/features/payments/model";
import { getOneClickPaymentData } from "@quarvel/features/payments/service";
import { billAndPaymentDispatch, setOneClickPaymentData } from "@quarvel/features/payments/state";
import { useEffect, useState } from "react";
import { amountAskedIn } from "../amount/amountRules";
import { isAbout } from "../page/usePageData";

type Load =
  | { state: "loading" | "failed" }
  | {
      state: "loaded";
      service: BillingService;
      /** What the carrier asks for now. */
      amountAsked: string;
    };

/** Asks how the account stands now. The card-on-file offer reads the same answer from the store. */
export function useAccountAfterPayment(accountNumber: string) {
  const [load, setLoad] = useState<Load>({ state: "loading" });
  const isLoading = load.state === "loading";

  useEffect(() => {
    if (!isLoading) return;
    // Turned off by the cleanup, so an answer that comes after unmounting or for a former account
    // touches neither the store nor the state.
    let isWanted = true;
    void getOneClickPaymentData(accountNumber).then(([, data]) => {
      if (!isWanted) return;
      // Only an undefined sum is refused; owing 0 is a valid answer.
      if (!isAbout(data, accountNumber) || owedCents(data.service.amount) === undefined)
        return setLoad({ state: "failed" });
      billAndPaymentDispatch(setOneClickPaymentData(data));
      setLoad({ state: "loaded", service: data.service, amountAsked: amountAskedIn(data) });
    });
    return () => {
      isWanted = false;
    };
  }, [accountNumber, isLoading]);

  return { ...load, retry: () => setLoad({ state: "loading" }) };
}

export type AccountAfterPayment = ReturnType<typeof useAccountAfterPayment>;
