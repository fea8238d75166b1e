/*
 * Lists the methods a page offers and carries a press through to the page's onChoose. A press is
 * reported to analytics, then checked against the page's demands: a refused method ends in a
 * toast, any other goes to send. Click-to-pay has to fetch a card first, while other methods
 * become a choice at once. onDone runs only after onChoose has settled with a choice made, so the
 * list stays open when the customer backs out of click-to-pay.
 */
import type { FormResponse } from "@quarvel/core/analytics";
import { featureFlagsManager } from "@quarvel/core/flags";
import { useSend } from "@quarvel/core/sending";
import {
  oneClickPaymentCtaButtons,
  onSelectPaymentMethodWithRewardsEvent,
  sendMakePaymentMethodSelectionLinkClick,
} from "@quarvel/features/payments/analytics";
import { PaymentMethodType, type PaymentProfile } from "@quarvel/features/payments/model";
import { showPaymentToast } from "@quarvel/features/payments/parts";
import { useState } from "react";
import { View } from "react-native";
import { type OnStepAside, useClickToPay } from "./click-to-pay/useClickToPay";
import { MethodRow, type PaymentMethodsDisplayStyle } from "./MethodRow";
import { choiceOf, isSameMethod, type MethodChoice, marksOf } from "./methodChoice";
import { type MethodDemands, refusalOf } from "./methodRules";
import { text } from "./texts";

/** What a page offers to choose from. */
export interface MethodOffer extends MethodDemands {
  methods: PaymentProfile[];
  selected?: PaymentProfile;
  displayStyle: PaymentMethodsDisplayStyle;
  accountNumber: string;
  amount?: string;
  analytics?: FormResponse;
  /** Settles when the page is ready to pay with the method. */
  onChoose: (choice: MethodChoice) => Promise<void>;
}

interface PaymentMethodsProps extends MethodOffer {
  onDone: () => void;
  /**
   * Passed on to useClickToPay within offer. Without it, the list stays where it is during a web
   * checkout, and a card that arrives after the list was left is dropped.
   */
  onStepAside?: OnStepAside;
}

export function PaymentMethods({ methods, selected, displayStyle, onDone, ...offer }: PaymentMethodsProps) {
  // Tells which row shows the spinner. It isn't cleared after sending, so it counts only together
  // with isSending.
  const [pressed, setPressed] = useState<PaymentProfile>();
  const clickToPay = useClickToPay(offer);

  const { send, isSending } = useSend(
    async (method: PaymentProfile) => {
      setPressed(method);
      const isClickToPay = method.methodType === PaymentMethodType.MASTERCARD_CLICKTOPAY;
      if (isClickToPay) sendMakePaymentMethodSelectionLinkClick(oneClickPaymentCtaButtons.clickToPayCTA);
      // Undefined when the customer left the checkout or was already told of a failure; onChoose
      // is then skipped and isChosen is false, which keeps onDone from running.
      const choice = isClickToPay ? await clickToPay.choose(method) : choiceOf(method);
      if (choice) await offer.onChoose(choice);
      return [undefined, { isChosen: Boolean(choice) }];
    },
    { onSent: ({ isChosen }) => isChosen && onDone() },
  );

  function onPaymentMethodPress(method: PaymentProfile, index: number) {
    const arePointsOn = featureFlagsManager.getFeatureFlag("SVC_ENABLE_REWARDS_POINTS");
    // Reported before the refusal is looked up, so presses on refused methods are counted as well.
    if (offer.analytics) onSelectPaymentMethodWithRewardsEvent(method, index, arePointsOn, offer.analytics);

    // The refusal is also part of the text keys below, so each value that refusalOf can return
    // needs a title and a text under methodChoice.
    const refusal = refusalOf(method.methodType, offer);
    if (!refusal) return send(method);
    showPaymentToast("warning", {
      title: text(`methodChoice.${refusal}.title`),
      text: text(`methodChoice.${refusal}.text`),
    });
  }

  return (
    <View accessibilityLabel={text("methodChoice.title")} accessibilityRole="radiogroup">
      {methods.map((method, index) => {
        // Worked out anew on each render, as the page's demands can change. A refused method isn't
        // shown as selected even if it is the one the page holds.
        const isRefused = Boolean(refusalOf(method.methodType, offer));
        return (
          <View key={method.paymentMethodId ?? marksOf(method)} testID={`actionSheetItem${index}`}>
            <MethodRow
              {...{ method, displayStyle, isRefused }}
              isPreparing={isSending && method === pressed}
              isSelected={!isRefused && isSameMethod(method, selected)}
              onPress={() => onPaymentMethodPress(method, index)}
            />
          </View>
        );
      })}
      {clickToPay.modal}
    </View>
  );
}
