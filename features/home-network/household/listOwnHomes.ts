import { getAppDispatch } from "@quarvel/core/store";
import { ownInternetAccounts } from "@quarvel/features/support/state";
import { setAccounts } from "./state";

/** Fills the account switcher. The first home is the one that calls go to until another is chosen. */
export function listOwnHomes() {
  const homes = ownInternetAccounts().map(({ ban, serviceAddress = "" }) => ({
    ban,
    address: serviceAddress,
  }));
  getAppDispatch()(setAccounts(homes));
}
