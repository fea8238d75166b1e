import { markBanClicked, markBanInFocusCardVisited, setServiceName } from "./banInFocusSlice";
import { billAndPaymentDispatch as dispatch } from "./billAndPaymentSlice";
import { setSelectedAccountNumber } from "./selectedAccountNumberSlice";

/** For code outside screens. Its slices are there as soon as it is imported, so no call comes too early. */
export const CommonBillAndPaymentModule = {
  setSelectedAccountNumber: (accountNumber: string) => void dispatch(setSelectedAccountNumber(accountNumber)),
  setServiceName: (serviceName: string) => void dispatch(setServiceName(serviceName)),
  markBanInFocusCardVisited: () => void dispatch(markBanInFocusCardVisited()),
  markBanClicked: (accountNumber: string) => void dispatch(markBanClicked(accountNumber)),
};
