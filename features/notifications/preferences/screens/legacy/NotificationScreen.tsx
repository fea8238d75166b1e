/*
 * Fills the shared settings page with the older account lists, handing them a row of its own in
 * place of their default card.
 */
import { AccountPreferences } from "../older/AccountPreferences";
import { NotificationsListItem } from "../older/switchRows";
import { SettingsPage, type TogglesProps } from "../SettingsPage";
import type { PreferenceRowProps } from "../useToggle";

/** The first generation: the accounts' lists and nothing around them. */
export function NotificationScreen() {
  return <SettingsPage Toggles={Toggles} />;
}

function Toggles({ accounts, onToggleClicked }: TogglesProps) {
  return accounts.map((account) => (
    <AccountPreferences
      key={account.accountId}
      account={account}
      onToggleClicked={onToggleClicked}
      Row={Row}
    />
  ));
}

/**
 * The list item spells the prop subTitle, so it is renamed here; the others pass through.
 */
const Row = ({ subtitle, ...row }: PreferenceRowProps) => (
  <NotificationsListItem {...row} subTitle={subtitle} />
);
