/*
 * Turns accounts into the rows that the account screen's list draws. The type chooses icon and
 * title, and the subscribers give the count at the right end.
 */
import { type UserAccount, UserAccountType } from "@quarvel/frame/login/types";
import type { ListRow } from "@quarvel/ui/design-system/list";
import { text } from "../texts";

/**
 * Keyed by the whole enum: a new account type does not compile until it has a look here. Each kind
 * must also be a key under account.types in both languages.
 */
const LOOKS = {
  [UserAccountType.WIRELESS]: { kind: "wireless", iconName: "Smartphone" },
  [UserAccountType.BAP_WIRELESS]: { kind: "business", iconName: "Smartphone" },
  [UserAccountType.WIRELINE]: { kind: "broadband", iconName: "Wifi" },
  [UserAccountType.OSTREL]: { kind: "broadband", iconName: "Wifi" },
  [UserAccountType.WBB]: { kind: "broadband", iconName: "Wifi" },
} as const satisfies Record<UserAccountType, { kind: string; iconName: string }>;

/** One row for each account: what it is for, its number and how many lines it has. */
export const accountRows = (accounts: readonly UserAccount[]): ListRow[] =>
  accounts.map(({ ban, type, subscribers = [] }) => {
    // A WIRELINE account, for example, gets the Wifi icon and the broadband title.
    const { kind, iconName } = LOOKS[type];
    // The account number serves as the row's ID, so it must be unique within the list. An account
    // without subscribers has no trailing text at all.
    return {
      id: ban,
      data: {
        graphic: { variation: "icon", iconName, iconWidth: 24, iconHeight: 24, colorKey: "iconNeutral" },
        content: {
          items: [
            { inputType: "text", text: text(`account.types.${kind}`), styleName: "bodyBaseMedium" },
            {
              inputType: "text",
              text: text("account.accountNumber", { ban }),
              styleName: "bodySmRegular",
            },
          ],
        },
        trailing: subscribers.length
          ? {
              items: [
                { variation: "textRight", text: linesText(subscribers.length), styleName: "bodySmRegular" },
              ],
            }
          : undefined,
      },
    };
  });

const linesText = (count: number) =>
  count === 1 ? text("account.oneLine") : text("account.lines", { count });
