import { PageName } from "@quarvel/core/analytics";
import { useAppDispatch } from "@quarvel/core/store";
import { Tempo } from "@quarvel/core/utils/pure";
import { type PaymentAnswer, PaymentCategory } from "@quarvel/features/payments/model";
import { showOfflineToast } from "@quarvel/features/payments/parts";
import { isPaymentMethodError } from "@quarvel/features/payments/service";
import {
  isPaying,
  paymentNotice,
  setOneClickPaymentData,
  setPaymentMethodErrorCode,
  usePaymentNotice,
} from "@quarvel/features/payments/state";
import { loginModule } from "@quarvel/frame/login/module";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { useTriggerfeedbackModal } from "@quarvel/frame/prompts/feedback";
import type { SwipeToHandle } from "@quarvel/ui/design-system/button";
import { showToast } from "@quarvel/ui/library/toast";
import { useNavigation, useRoute } from "@react-navigation/native";
import { useEffect, useRef, useState } from "react";
import { closeMakePaymentPage } from "../headers";
import type { PaymentPageData } from "../page/usePageData";
import { type Receipt, setMakePaymentData } from "../state";
import { typedCard } from "../status/typedCard";
import { categoryOf, makePayment, type PaymentOrder } from "./makePayment";
import { isPosted, type PaymentOutcome } from "./paymentOutcome";
import {
  showMissedPaymentToast,
  showPaymentArrangementToast,
  showPaymentDetailsToast,
} from "./paymentToasts";

/** Sends the page's payment, and takes the customer to what follows it. */
export function useSubmission(data: PaymentPageData, isNewer: boolean) {
  const navigation = useNavigation<ScreenProps<"makePayment">["navigation"]>();
  const route = useRoute<ScreenProps<"makePayment">["route"]>();
  const dispatch = useAppDispatch();
  const triggerFeedbackModal = useTriggerfeedbackModal();
  const swipe = useRef<SwipeToHandle>(null);
  const [outcome, setOutcome] = useState<PaymentOutcome>();
  const [paymentAttempts, setPaymentAttempts] = useState(0);
  const isUnderWay = isPaying.useValue();
  const sent = usePaymentNotice(data.service.accountNumber);
  /** The payments of which the customer has read here, and means another. */
  const [passed, setPassed] = useState<readonly string[]>([]);
  const unknown = sent?.kind === "unknown" ? sent : undefined;
  const isPassed = unknown?.payments.every(({ id }) => passed.includes(id));
  /** The payments for which the customer has looked into the history after a refusal. */
  const [lookedFor, setLookedFor] = useState<readonly string[]>([]);
  // What this page sends shows by its swipe.
  const notice = isUnderWay || isPassed ? undefined : sent;

  useEffect(
    () => navigation.addListener("beforeRemove", (event) => isPaying.value && event.preventDefault()),
    [navigation],
  );

  // The mark on a refused method belongs to this page alone.
  useEffect(() => () => void dispatch(setPaymentMethodErrorCode("")), [dispatch]);

  async function submit(order: PaymentOrder) {
    setOutcome(undefined);
    // What kept the last swipe from being sent no longer holds.
    showToast({ show: false });
    const result = await makePayment(order, data.analytics?.makePaymentFormResponse);
    if (!result) return;
    setOutcome(result);
    // The balance has moved, or may have: no later page may begin with these figures.
    if (result.kind === "accepted" || result.kind === "unknown") dispatch(setOneClickPaymentData(undefined));
    if (result.kind === "accepted") return finish(order, result.answer);

    swipe.current?.resetButton();
    if (result.kind === "unsent") showOfflineToast();
    else if (!navigation.isFocused()) showMissedPaymentToast(result, data.service.accountNumber, data.labels);
    if (result.kind !== "refused") return;
    // The next swipe works once there is a session again: nobody has to pay on the web for that.
    if (!loginModule.awaitsRenewal()) setPaymentAttempts((count) => count + 1);
    const { code = "" } = result;
    dispatch(setPaymentMethodErrorCode(isPaymentMethodError({ message: code }) ? code : ""));
  }

  function finish(order: PaymentOrder, answer: PaymentAnswer) {
    const receipt: Receipt = {
      account: order.account,
      amount: answer.billingInfoAmountPaid?.amountDue ?? order.amountDue,
      pointsAmount: order.rewards?.amount,
      amountAsked: order.amountAsked,
      method: order.method.displayed,
      day: order.day ?? Tempo.today(),
      // Where the phone's clock is behind, its "tomorrow" is paid at once, and the balance has moved already.
      isScheduled: order.day !== undefined && !isPosted(answer),
      confirmationNumber: answer.confirmationNumber,
      labels: { ...data.labels, ...answer.labels },
    };
    dispatch(setMakePaymentData(receipt));
    // Else a page beneath, which couldn't load its payment, would come next and ask for the bill that was just paid.
    navigation.reset({ routes: [route] });

    if (isNewer && categoryOf(order) !== PaymentCategory.PAY_ARRANGED) {
      const { selection } = order.method;
      typedCard.value = "creditOrDebitCard" in selection ? selection.creditOrDebitCard : undefined;
      navigation.replace("makePaymentConfirmation");
      void triggerFeedbackModal(PageName.PAYMENT_CONFIRMATION_PAGE);
      return;
    }
    // A link may have opened another screen meanwhile, which is not this page's to close.
    if (navigation.isFocused()) closeMakePaymentPage();
    else rootNavigation.removeScreenFromState({ filterBy: { key: route.key } });
    if (receipt.isScheduled) showPaymentArrangementToast(receipt);
    else showPaymentDetailsToast(receipt);
  }

  const isSpent = outcome?.kind === "accepted" || (outcome?.kind === "unknown" && notice !== undefined);
  return {
    swipe,
    submit,
    outcome,
    paymentAttempts,
    /** What the customer has to read in the swipe's place. */
    notice,
    /** Nothing is changed or sent while a payment is under way, or after one that was, or may have been, booked. */
    isLocked: isUnderWay || isSpent || notice !== undefined,
    /** The figures of this page are from before its own payment. */
    isSpent,
    /** Whoever has looked into the history after a lost answer goes on as on a page that was opened anew. */
    lookedUp: () => setOutcome((last) => (last?.kind === "unknown" ? undefined : last)),
    meanAnother: () => setPassed(sent?.payments.map(({ id }) => id) ?? []),
    /** What a refusal leaves open. */
    earlier: unknown && {
      notice: unknown,
      isLookedFor: unknown.payments.every(({ id }) => lookedFor.includes(id)),
      onLookedFor() {
        setLookedFor(unknown.payments.map(({ id }) => id));
        // This one was refused because the earlier one had been made.
        if (paymentNotice(data.service.accountNumber)?.kind !== "unknown") setOutcome(undefined);
      },
    },
    dismissRefusal: () => setOutcome((last) => (last?.kind === "refused" ? undefined : last)),
  };
}
