import { billAndPaymentDispatch as dispatch } from "./billAndPaymentSlice";
import { setSelectedAccountNumber } from "./selectedAccountNumberSlice";

/** For code outside screens. Its slice is there as soon as it is imported, so no call comes too early. */
export const CommonBillAndPaymentModule = {
  setSelectedAccountNumber: (accountNumber: string) => void dispatch(setSelectedAccountNumber(accountNumber)),
};
