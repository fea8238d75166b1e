import { translate } from "@quarvel/core/i18n";
import { type UserAccount, UserAccountType } from "@quarvel/frame/login/types";
import type { ListRow } from "@quarvel/ui/design-system/list";

const LOOKS = {
  [UserAccountType.WIRELESS]: { text: "wireless", iconName: "Smartphone" },
  [UserAccountType.BAP_WIRELESS]: { text: "business", iconName: "Smartphone" },
  [UserAccountType.WIRELINE]: { text: "broadband", iconName: "Wifi" },
  [UserAccountType.OSTREL]: { text: "broadband", iconName: "Wifi" },
  [UserAccountType.WBB]: { text: "broadband", iconName: "Wifi" },
} as const satisfies Record<UserAccountType, { text: string; iconName: string }>;

/** One row for each account: what it is for, its number and how many lines it has. */
export const accountRows = (accounts: readonly UserAccount[]): ListRow[] =>
  accounts.map(({ ban, type, subscribers = [] }) => {
    const { text, iconName } = LOOKS[type];
    return {
      id: ban,
      data: {
        graphic: { variation: "icon", iconName, iconWidth: 24, iconHeight: 24, colorKey: "iconNeutral" },
        content: {
          items: [
            { inputType: "text", text: translate(`account.types.${text}`), styleName: "bodyBaseMedium" },
            {
              inputType: "text",
              text: translate("account.accountNumber", { ban }),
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
  count === 1 ? translate("account.oneLine") : translate("account.lines", { count });
