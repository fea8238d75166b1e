/*
 * Lists the payment links of the account in focus, plus one for benefits if it has a membership.
 */
import type { LinkGroupCardData } from "@quarvel/features/bills/model";
import type { Call } from "../../frame/routes";
import { words } from "../bills/words";

export default function card(call: Call): LinkGroupCardData {
  const text = words[call.language];
  const { ban, membership } = call.account;
  // The membership also picks the title, so each of its values needs an entry in the words of both
  // languages.
  const benefits = membership && {
    nativeFlowId: "kindrelBenefits",
    title: text[membership],
    fanDetails: { fanProgramType: membership },
  };
  return {
    ban,
    links: [
      { nativeFlowId: "managePaymentMethods", title: text.methods },
      { nativeFlowId: "paymentHistory", title: text.paymentHistory },
      ...(benefits ? [benefits] : []),
    ],
  };
}
