/*
 * Shows one account's categories as a card of toggles. A change in a row goes up through
 * setEnabled to onToggleClicked, together with the account, the category and the analytics of the
 * click. The rows keep no copy of the preference: they show what the account says.
 */
import { Toggle } from "@quarvel/ui/design-system/toggle";
import { View } from "react-native";
import type { AccountPreference, OnToggleClicked } from "../../preferences";
import { RowsCard } from "../RowsCard";
import { PreferenceCardV2TestIds } from "../testIds";
import { useShownCategories } from "../useShownCategories";
import { type PreferenceRowProps, useToggle } from "../useToggle";

const linkDestinationUrl = "/myquarvelapp/virtual/notificationsettings";

interface AccountPreferencesV2Props {
  account: AccountPreference;
  onToggleClicked: OnToggleClicked;
}

export function AccountPreferencesV2({ account, onToggleClicked }: AccountPreferencesV2Props) {
  const { accountId, accountType } = account;
  const categories = useShownCategories(account);
  return (
    <RowsCard>
      {categories.map(({ categoryId, title, subtitle, preference, analytics }) => (
        <PreferenceCardV2
          key={categoryId}
          title={title}
          subtitle={subtitle}
          isEnabled={preference}
          setEnabled={(newState) => {
            // The destination is spread last, so it wins over one in the category's own analytics.
            // Without analytics, spreading undefined adds nothing and the destination is still
            // sent.
            const linkClick = { ...analytics?.linkClick, linkDestinationUrl };
            return onToggleClicked({ accountId, accountType, categoryId, newState, linkClick });
          }}
        />
      ))}
    </RowsCard>
  );
}

/**
 * The title is part of the toggle's test id, so rows are told apart by it.
 */
function PreferenceCardV2(row: PreferenceRowProps) {
  const toggle = useToggle(row);
  return (
    <View testID={PreferenceCardV2TestIds.container}>
      <Toggle
        {...toggle}
        variation="default"
        title={row.title}
        subtitle={row.subtitle}
        testID={PreferenceCardV2TestIds.toggle(row.title)}
      />
    </View>
  );
}
