import type { BillService } from "@quarvel/features/bills/model";
import { AutoPayStatus } from "@quarvel/features/payments/model";
import { type AutopayCard, isAutopayOn } from "@quarvel/features/payments/service";
import { UpdateTriggers, useReloadAfter } from "@quarvel/frame/pages/real-time-updates";
import { useCallback, useMemo, useState } from "react";
import { billLabels } from "./labels";
import { isAutoPayAccount } from "./services";

// Cards are asked for again only some time after AutoPay was saved. Whoever believes until then that it pays the bill
// misses the payment. Once it is on, the bill goes on asking to be paid: AutoPay may not cover one that is open already.

const SAVED = [UpdateTriggers.AUTOPAY_OCCURRED];

/** Draws a card again when AutoPay was saved. */
function useSaves(): number {
  const [saves, setSaves] = useState(0);
  useReloadAfter(
    SAVED,
    useCallback(() => setSaves((count) => count + 1), []),
  );
  return saves;
}

const isTurnedOff = (accountNumber: string, card: AutopayCard, isToldOn: boolean): boolean =>
  !isAutopayOn(accountNumber, card, isToldOn) && isToldOn;

/** Whether AutoPay is on, by what the card was told and what was saved since. */
export function useAutopayOn(accountNumber: string, card: AutopayCard, isToldOn: boolean): boolean {
  useSaves();
  return isAutopayOn(accountNumber, card, isToldOn);
}

/** What it has paid, or is paying, stays so whatever becomes of it afterwards. */
const PAID: (AutoPayStatus | undefined)[] = [
  AutoPayStatus.Applied_NoActionRequired,
  AutoPayStatus.NotScheduled_NoActionRequired_Inprogress,
];

const hasPaid = ({ autoPayDetails }: BillService): boolean => PAID.includes(autoPayDetails?.autoPayStatus);

/** Unless the same words tell of a payment that is still to come. */
const tellsOfPaid = (words: string): boolean =>
  /autopay (has )?paid|autopay (ya )?pagó/i.test(words) && !/\b(pays|will pay|paga)/i.test(words);

const OFF = { isAutoPay: false, autoPayDetails: { enrolled: false }, autoPayMessage: undefined };

export function useCurrentServices(services: BillService[] | undefined): BillService[] | undefined {
  const saves = useSaves();
  // biome-ignore lint/correctness/useExhaustiveDependencies: what was saved lies over the card from then on
  return useMemo(
    () =>
      services?.map((service) =>
        !hasPaid(service) && isTurnedOff(service.accountNumber, "bills", isAutoPayAccount(service))
          ? { ...service, ...OFF }
          : service,
      ),
    [services, saves],
  );
}

/** For a status whose words all come from the server. Its first paragraph is about the account, others may not be. */
export function useCurrentStatus(accountNumber: string, html = ""): string {
  const [own = "", ...others] = html.split("</p>");
  const isToldOn = /autopay/i.test(own);
  const isOn = useAutopayOn(accountNumber, "summary", isToldOn);
  if (isOn || !isToldOn || tellsOfPaid(own)) return html;
  return [`<p>${billLabels().autopayTurnedOffStatusMessage}`, ...others].join("</p>");
}
