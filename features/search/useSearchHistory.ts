/*
 * Reads and changes the history in storage, under a key chosen by the signed-in user's id, or one
 * for guests when nobody is signed in.
 */
import { storage, useStoredString } from "@quarvel/core/storage";
import { loginModule } from "@quarvel/frame/login/module";
import { LoginState } from "@quarvel/frame/login/types";
import { historyKeyOf, parseHistory, type SearchItem, withItem } from "./history";

/** The results that whoever holds the phone has opened lately. */
export function useSearchHistory() {
  const isSignedIn = loginModule.useLoginState() === LoginState.LOGGED_IN;
  const key = historyKeyOf(isSignedIn ? loginModule.getCredentials().userId : undefined);
  const [stored] = useStoredString(key);
  const history = parseHistory(stored);
  return {
    history,
    addSearchItemToHistory: (item: SearchItem) => storage.set(key, withItem(history, item)),
    // The index counts in the whole stored list. The flyout shows the start of that list, so a
    // row's position there is the right index.
    removeSearchHistoryItem: (index: number) =>
      storage.set(
        key,
        history.filter((_, each) => each !== index),
      ),
    resetSearchHistory: () => storage.remove(key),
  };
}
