import { featureFlagsManager } from "@quarvel/core/flags";
import { logger } from "@quarvel/core/logger";
import { duringSession } from "@quarvel/core/session";
import type { PaymentProfile } from "@quarvel/features/payments/model";
import { showPaymentToast } from "@quarvel/features/payments/parts";
import { useEffect, useRef, useState } from "react";
import type { MethodChoice } from "../methodChoice";
import { text } from "../texts";
import { type ClickToPayCard, getClickToPayData, getToken } from "./clickToPayService";
import { UCSModal } from "./UCSModal";
import { type OnCheckoutEnd, openWebCheckout } from "./webCheckout";

/** A web page is about to open, which a sheet would cover. Its page waits in its place. */
export type OnStepAside = (untilChosen: Promise<unknown>) => void;

interface Payment {
  accountNumber: string;
  amount?: string;
  onStepAside?: OnStepAside;
}

/** Lets the customer choose a card at the card network: in a modal, or on its page in the in-app browser. */
export function useClickToPay({ accountNumber, amount = "", onStepAside }: Payment) {
  const [checkout, setCheckout] = useState<{ end: OnCheckoutEnd }>();
  const isListShown = useRef(false);
  useEffect(() => {
    isListShown.current = true;
    return () => {
      isListShown.current = false;
    };
  }, []);

  async function cardOf(transactionId: string | undefined): Promise<ClickToPayCard | undefined> {
    if (!transactionId) return undefined;
    const [error, card] = await getClickToPayData({ accountIdentifier: accountNumber, transactionId });
    return error ? fail(error) : card;
  }

  /** A card that arrives after the list was left would replace what the customer has chosen since. */
  const whileListed = (card: ClickToPayCard | undefined) => (isListShown.current ? card : undefined);

  async function inModal() {
    const transactionId = await new Promise<string | undefined>((end) => setCheckout({ end }));
    setCheckout(undefined);
    return whileListed(await cardOf(transactionId));
  }

  async function inBrowser() {
    const [error, data] = await getToken(accountNumber);
    if (!isListShown.current) return undefined;
    if (error) return fail(error);

    const card = duringSession(openWebCheckout(data, amount)).then(cardOf);
    if (!onStepAside) return whileListed(await card);
    onStepAside(card);
    return card;
  }

  /** Nothing when the customer left, or was told of a failure. */
  async function choose(method: PaymentProfile): Promise<MethodChoice | undefined> {
    const hasModal = featureFlagsManager.getFeatureFlag("SVC_BP_CLICK_TO_PAY_MODAL");
    const card = await (hasModal ? inModal() : inBrowser());
    return (
      card && {
        displayed: { ...method, shortCardNumber: card.shortCardNumber ?? method.shortCardNumber },
        selection: { clicktopay: card },
        allowedAmount: amount,
      }
    );
  }

  const modal = checkout && (
    <UCSModal
      amount={amount}
      onEnd={checkout.end}
      onFailed={() => checkout.end(fail(new Error("The card network's script did not load")))}
    />
  );
  return { choose, modal };
}

function fail(error: Error): undefined {
  logger.error("Click-to-pay failed", error);
  showPaymentToast("warning", {
    title: text("methodChoice.clickToPayFailed.title"),
    text: text("methodChoice.clickToPayFailed.text"),
  });
}
