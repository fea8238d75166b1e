import { getAppDispatch } from "@quarvel/core/store";
import { fetchSuppportLabelsData } from "./labelsService";
import { ownInternetAccounts, ownWirelessAccounts } from "./ownAccounts";
import { selectedInternetAccount, selectedWirelessAccount } from "./state";

export async function chooseOwnAccounts(): Promise<boolean> {
  const dispatch = getAppDispatch();
  dispatch(selectedInternetAccount(ownInternetAccounts()[0]));
  dispatch(selectedWirelessAccount(ownWirelessAccounts()[0]));
  return true;
}

export const loadLabels = () => getAppDispatch()(fetchSuppportLabelsData());
