import { useAppSelector } from "@quarvel/core/store";
import { lazyComponent } from "@quarvel/frame/navigation/screen-registry";
import { makePaymentDataSelector } from "../state";

const ReceiptModal = lazyComponent(() => import("./ReceiptModal"));

/** Lies over every screen, as the toast that leads to it does. Its code comes with the first payment. */
export default function LastPaymentDetails() {
  const receipt = useAppSelector(makePaymentDataSelector);
  return receipt ? <ReceiptModal receipt={receipt} /> : null;
}
