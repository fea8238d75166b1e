/*
 * Turns accounts into the switcher's segments, with the account id as the segment's id.
 */
import type { Segment } from "@quarvel/ui/design-system/segmented";
import type { AccountPreference } from "../../preferences";
import { text } from "../../texts";

const kindOf = ({ accountType }: AccountPreference) =>
  text(accountType === "MOBILE" ? "notificationSettings.wireless" : "notificationSettings.internet");

/** Accounts of one kind are told apart by their last digits. */
export const segmentsOf = (accounts: readonly AccountPreference[]): Segment[] =>
  accounts.map((account) => {
    const kind = kindOf(account);
    // The account counts itself, so 1 means no other shares its label. Two Internet accounts show
    // as "Internet 0417" and the like.
    const isOnlyOne = accounts.filter((other) => kindOf(other) === kind).length === 1;
    return { id: account.accountId, label: isOnlyOne ? kind : `${kind} ${account.accountId.slice(-4)}` };
  });
