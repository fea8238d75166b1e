import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { mayHaveArrived } from "@quarvel/core/network";
import { useSend } from "@quarvel/core/sending";
import {
  choiceOf,
  firstChoice,
  isSameMethod,
  type MethodChoice,
  useMethodPicker,
} from "@quarvel/features/payments/methods";
import { AutoPayEventType, AutoPayScreenName, FlowID, isEnrolledIn } from "@quarvel/features/payments/model";
import { showPaymentToast } from "@quarvel/features/payments/parts";
import { isDravielBan } from "@quarvel/features/payments/service";
import type { ManageAutoPayData } from "@quarvel/features/payments/state";
import { useOwnPage } from "@quarvel/frame/navigation/own-page";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { useStayDuring } from "@quarvel/frame/navigation/stack";
import type { SwipeToHandle } from "@quarvel/ui/design-system/button";
import { useRef, useState } from "react";
import { enrolledMethodOf, labelsOf } from "./autopay";
import { saveAutopay } from "./saveAutopay";

export type AutoPay = ReturnType<typeof useAutoPay>;

/** What the autopay page remembers, and what a save means, in both generations. */
export function useAutoPay(data: ManageAutoPayData) {
  const { accountNumber } = data;
  const paymentMethods = data.paymentMethods ?? [];
  const { close, goOn } = useOwnPage();
  const isAccountLander = useFeatureFlagEnabled("SVC_ENABLE_ACCOUNT_LANDER");
  const label = labelsOf(data);
  const isEnrolled = isEnrolledIn(data);
  const [isEnrolledAtFirst] = useState(isEnrolled);
  const enrolledMethod = enrolledMethodOf(data);
  const swipe = useRef<SwipeToHandle>(null);

  // An enrolled account is never shown a method that does not pay it.
  const choiceAtFirst = () =>
    isEnrolled
      ? enrolledMethod && choiceOf(enrolledMethod)
      : firstChoice(paymentMethods.filter(({ expired }) => !expired));
  const [choice, setChoice] = useState(choiceAtFirst);
  // The site may have turned it on, or have it use another method.
  const payingId = enrolledMethod?.paymentMethodId;
  const [before, setBefore] = useState({ isEnrolled, payingId });
  if (isEnrolled !== before.isEnrolled || (payingId && payingId !== before.payingId)) {
    setBefore({ isEnrolled, payingId });
    setChoice(choiceAtFirst);
  }
  const isNew = ({ displayed }: MethodChoice) => !(enrolledMethod && isSameMethod(enrolledMethod, displayed));
  const hasNewMethod = Boolean(choice && isNew(choice));

  const stayDuring = useStayDuring();
  const { send, isSending, error } = useSend(
    (event: AutoPayEventType, method?: MethodChoice) => stayDuring(saveAutopay(data, event, method)),
    {
      onFailed: () => swipe.current?.resetButton(),
      onSent(event) {
        swipe.current?.resetButton();
        if (event === AutoPayEventType.SETUP && !isEnrolledAtFirst)
          goOn(() => rootNavigation.replace(AutoPayScreenName.AUTOPAY_YOUR_ALL_SET_MODAL));
        else if (event === AutoPayEventType.DEACTIVATE || !isAccountLander) close();
      },
    },
  );

  const picker = useMethodPicker({
    flowID: FlowID.AUTOPAY,
    account: { accountNumber, isDravielBan: isDravielBan(accountNumber) },
    methods: paymentMethods,
    selected: choice?.displayed,
    onChoose(chosen) {
      setChoice(chosen);
      if (isAccountLander && isEnrolled && isNew(chosen)) void send(AutoPayEventType.UPDATE, chosen);
    },
  });

  return {
    label,
    isAccountLander,
    isEnrolled,
    enrolledMethod,
    method: choice?.displayed,
    hasNewMethod,
    picker,
    isSending,
    /** Nobody knows yet whether the last change was made. */
    isOutcomeOpen: error !== undefined && mayHaveArrived(error),
    update: () => send(AutoPayEventType.UPDATE, choice),
    turnOff: () => send(AutoPayEventType.DEACTIVATE),
    swipeTo: {
      ref: swipe,
      text: label(isEnrolled ? "swipeToUpdate" : "swipeToEnroll"),
      disabled: !hasNewMethod || isSending,
      onSwipeComplete: () =>
        send(isAccountLander && isEnrolled ? AutoPayEventType.UPDATE : AutoPayEventType.SETUP, choice),
      onDisabledTouch() {
        if (!isSending)
          showPaymentToast("warning", {
            title: label(choice ? "chooseAnotherMethodFirst" : "chooseMethodFirst"),
          });
      },
    },
  };
}
