import type { PaymentNotice } from "@quarvel/features/payments/state";
import { paymentNoticeWords } from "./paymentNoticeWords";
import { text } from "./texts";
import { showPaymentToast } from "./toasts";

/** For whoever would go on to the carrier's site, which knows nothing of what this app has sent. */
export function showSentPaymentToast(notice: PaymentNotice, payOnWeb: () => unknown): void {
  const words = paymentNoticeWords(notice);
  const link = { linkText: text("paymentParts.sent.payOnWeb"), onLinkPress: payOnWeb };
  // While one way pays, no other does.
  showPaymentToast("warning", notice.kind === "unknown" ? { ...words, ...link } : { title: words.text });
}
