/*
 * Makes the test ids of the account list's window, the list itself and its cards, each group with
 * its own second argument to createIdsMap.
 */
import { createIdsMap } from "@quarvel/core/utils/pure";

export const accountListModalTestIds = createIdsMap(
  [
    "accountListModal",
    "accountListModalHeader",
    "accountListModalDescription",
    "accountListModalLink",
    "accountListModalSave",
  ],
  "AccountListModal",
);
export const accountListTestIds = createIdsMap(["accountList"], "AccountListTestIds");
export const accountCardTestIds = createIdsMap(["accountCardContainer"], "AccountCard");
