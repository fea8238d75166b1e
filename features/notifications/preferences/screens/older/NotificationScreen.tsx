/*
 * Puts the push title above the accounts' cards in the shared settings page. Without the page's
 * words, spreading undefined gives the title no props and the cards still appear.
 */
import { PushTitle } from "../PushTitle";
import { SettingsPage, type TogglesProps } from "../SettingsPage";
import { AccountPreferences } from "./AccountPreferences";

/** All accounts under each other, a card for each. */
export function NotificationScreen() {
  return <SettingsPage Toggles={Toggles} />;
}

function Toggles({ accounts, page, onToggleClicked }: TogglesProps) {
  return (
    <>
      <PushTitle {...page?.pushNotificationTitle} />
      {accounts.map((account) => (
        <AccountPreferences key={account.accountId} account={account} onToggleClicked={onToggleClicked} />
      ))}
    </>
  );
}
