import { isKept, keepPayments, type SentPayment, sentPayments } from "./sentPayments";

const FORM_STATES = ["made", "underWay", "unknown"] as const;

/** What has become of the money that a form in a chat has sent; nothing where it has sent none. */
export function useFormPayment(formId: string | undefined): SentPayment["state"] | undefined {
  const own = sentPayments.useValue().filter((payment) => formId !== undefined && payment.formId === formId);
  return FORM_STATES.find((state) => own.filter(isKept).some((payment) => payment.state === state));
}

/** Whether a form has to say aloud that its payment was made: once, however often its chat is opened. */
export function mustSayFormPaid(formId: string): boolean {
  const isNews = (payment: SentPayment) =>
    payment.formId === formId && payment.state === "made" && !payment.isSaid;
  if (!sentPayments.value.some(isNews)) return false;
  keepPayments(
    sentPayments.value.map((payment) => (isNews(payment) ? { ...payment, isSaid: true } : payment)),
  );
  return true;
}
