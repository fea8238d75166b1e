/*
 * Lays out the toggles of the selected account, with a switcher and a line naming the account when
 * there is more than one segment. The selection is not kept here: a tap on a segment goes up
 * through onSegmentChange and comes back as selectedAccountId, which filters the accounts. Changes
 * of a toggle pass straight through to the caller's handler.
 */
import { type Segment, SegmentedControl } from "@quarvel/ui/design-system/segmented";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { View } from "react-native";
import type { AccountPreference, OnToggleClicked } from "../../preferences";
import type { NotificationSettingsPage } from "../../services/settingsPage";
import { text } from "../../texts";
import { PushTitle } from "../PushTitle";
import { NotificationScreenTestIds } from "../testIds";
import { AccountPreferencesV2 } from "./AccountPreferencesV2";

/** More would cut their labels off: they scroll. */
const MAX_FITTED_SEGMENTS = 2;

interface AccountsSectionProps
  extends Pick<NotificationSettingsPage, "pushNotificationTitle" | "accountTitle"> {
  accounts: AccountPreference[];
  segments: Segment[];
  /**
   * Left out, it means no filter.
   */
  selectedAccountId?: string;
  onSegmentChange: (segment: Segment) => void;
  updateToggleStateOptimistically: OnToggleClicked;
}

/**
 * Two segments are fitted to the width, three are not. The account line falls back to the built-in
 * word when accountTitle is missing or empty, because || also skips an empty string.
 */
export function AccountsSection({
  accounts,
  segments,
  selectedAccountId,
  onSegmentChange,
  updateToggleStateOptimistically,
  pushNotificationTitle,
  accountTitle,
}: AccountsSectionProps) {
  const styles = useStyles();
  // For accounts A and B, a selected B leaves B's card alone; with nothing selected both are
  // shown.
  const shown = accounts.filter(({ accountId }) => !selectedAccountId || accountId === selectedAccountId);
  return (
    <View style={styles.section}>
      {segments.length > 1 && (
        <View style={styles.switcher}>
          <SegmentedControl
            segments={segments}
            shouldFitContentWidth={segments.length <= MAX_FITTED_SEGMENTS}
            startSegmentById={selectedAccountId}
            onChange={onSegmentChange}
          />
          <Text
            styleName="bodySmRegular"
            text={`${accountTitle || text("notificationSettings.account")} # ${selectedAccountId}`}
            customStyle={styles.account}
          />
        </View>
      )}
      <PushTitle {...pushNotificationTitle} />
      {shown.map((account) => (
        <View
          key={account.accountId}
          testID={NotificationScreenTestIds.accountPreferencesWrapper(account.accountId)}
        >
          <AccountPreferencesV2 account={account} onToggleClicked={updateToggleStateOptimistically} />
        </View>
      ))}
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  section: { gap: Space.sm },
  switcher: { gap: Space.sm, marginBottom: Space.sm },
  account: { color: colors.textBodySubtle },
}));
