/*
 * Holds which account is selected for the newest screen and hands it, with the segments and the
 * page's words, to the section that draws them.
 */
import { useState } from "react";
import { SettingsPage, type TogglesProps } from "../SettingsPage";
import { AccountsSection } from "./AccountsSection";
import { segmentsOf } from "./segments";

/** One account at a time, with a switcher between them. */
export function NewNotificationScreen() {
  return <SettingsPage Toggles={Toggles} />;
}

function Toggles({ accounts, page, onToggleClicked }: TogglesProps) {
  // The first account's id is taken at mount and later lists do not reset it. An empty list gives
  // undefined.
  const [selectedAccountId, setSelectedAccountId] = useState(accounts[0]?.accountId);
  return (
    <AccountsSection
      accounts={accounts}
      segments={segmentsOf(accounts)}
      selectedAccountId={selectedAccountId}
      onSegmentChange={({ id }) => setSelectedAccountId(id)}
      updateToggleStateOptimistically={onToggleClicked}
      pushNotificationTitle={page?.pushNotificationTitle}
      accountTitle={page?.accountTitle}
    />
  );
}
