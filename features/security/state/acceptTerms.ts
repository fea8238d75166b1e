/*
 * Keeps the customer's consent both in the store and on the device. Accepting sets the store first
 * and does not wait for the write.
 */
import { type AppDispatch, getAppDispatch } from "@quarvel/core/store";
import { setHasTermsAndConditionsAccepted } from "./deviceDetails";
import { MsdbStorage } from "./MsdbStorage";

/** Later locks are then saved without asking again. */
export function setTermsAndConditionsAccepted(dispatch: AppDispatch): void {
  dispatch(setHasTermsAndConditionsAccepted(true));
  void MsdbStorage.setTermsAndConditionsAccepted(true);
}

export async function readTermsAndConditionsAccepted(): Promise<void> {
  // A stored false changes nothing, as the reducer takes only true: a late read cannot undo a
  // consent just given.
  getAppDispatch()(setHasTermsAndConditionsAccepted(await MsdbStorage.getTermsAndConditionsAccepted()));
}
