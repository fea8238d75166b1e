import { getAppDispatch, getAppSelector } from "@quarvel/core/store";
import { fetchSuppportLabelsData } from "./labelsService";
import { ownInternetAccounts, ownWirelessAccounts } from "./ownAccounts";
import {
  selectedInternetAccount,
  selectedWirelessAccount,
  selectInternetAccount,
  selectWirelessAccount,
} from "./state";

/** A session that is renewed signs in again: what the customer has chosen by then stays, while it is theirs. */
const chosenOrFirst = (chosen: { ban: string } | null, own: { ban: string }[]) =>
  chosen && own.some(({ ban }) => ban === chosen.ban) ? chosen : own[0];

export async function chooseOwnAccounts(): Promise<boolean> {
  const dispatch = getAppDispatch();
  const internet = chosenOrFirst(getAppSelector(selectInternetAccount), ownInternetAccounts());
  const wireless = chosenOrFirst(getAppSelector(selectWirelessAccount), ownWirelessAccounts());
  dispatch(selectedInternetAccount(internet));
  dispatch(selectedWirelessAccount(wireless));
  return true;
}

export const loadLabels = () => getAppDispatch()(fetchSuppportLabelsData());
