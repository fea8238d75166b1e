import { NATIVE_FLOW_ID, NativeUrl, WebFuncName, WebModules } from "@quarvel/core/types";
import { register } from "@quarvel/frame/register";

const { oneClickPayment, manageAutoPay, billBreakdownPage } = NATIVE_FLOW_ID;

/** The door through which links, flow ids and the site's bill pages reach the payment screens. */
export const BillAndPaymentModule = {
  init() {
    const billDocument = () => import("./billDocument").then((file) => file.billPdfFlowFromWeb);
    register.webMessage(WebModules.PDF, billDocument, WebFuncName.PDF_BILL);
    register.webMessage(WebModules.PDF_LEGACY, billDocument);

    const links = () => import("./paymentLinks");
    for (const id of [oneClickPayment, manageAutoPay, billBreakdownPage]) {
      register.nativeFlow(id, () => links().then((file) => file.onNavigate));
    }
    for (const url of [NativeUrl.PAYMENT, NativeUrl.AUTOPAY]) {
      register.nativeUrl(url, () => links().then((file) => file.onUrlNavigate));
    }
  },
};
