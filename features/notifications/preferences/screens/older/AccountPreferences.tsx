/*
 * Shows one account as a heading and a card of category rows, for both older screens. What a row
 * looks like is left to the Row component, while the choice of categories and the making of a
 * change stay here. A change goes up to onToggleClicked with the account, the category and the
 * category's own link click.
 */
import { Text } from "@quarvel/ui/design-system/text";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import type { ComponentType } from "react";
import { StyleSheet, View } from "react-native";
import type { AccountPreference, OnToggleClicked } from "../../preferences";
import { text } from "../../texts";
import { RowsCard } from "../RowsCard";
import { NotificationScreenTestIds } from "../testIds";
import { useShownCategories } from "../useShownCategories";
import type { PreferenceRowProps } from "../useToggle";
import { PreferenceCard } from "./switchRows";

interface AccountPreferencesProps {
  account: AccountPreference;
  onToggleClicked: OnToggleClicked;
  /**
   * The legacy screen passes its list item; left out, PreferenceCard is used.
   */
  Row?: ComponentType<PreferenceRowProps>;
}

export function AccountPreferences({
  account,
  onToggleClicked,
  Row = PreferenceCard,
}: AccountPreferencesProps) {
  const { accountId, accountType } = account;
  const categories = useShownCategories(account);
  return (
    <View testID={NotificationScreenTestIds.accountPreferencesWrapper(accountId)} style={styles.account}>
      <AccountPreferenceHeader account={account} />
      <RowsCard>
        {categories.map(({ categoryId, title, subtitle, preference, analytics }) => (
          <Row
            key={categoryId}
            title={title}
            subtitle={subtitle}
            isEnabled={preference}
            setEnabled={() => {
              // The row's argument is not used: the new state is the opposite of the preference
              // this row was drawn with, so true becomes false. The link click is passed on as it
              // is, undefined when the category has no analytics.
              const linkClick = analytics?.linkClick;
              return onToggleClicked({
                accountId,
                accountType,
                categoryId,
                newState: !preference,
                linkClick,
              });
            }}
          />
        ))}
      </RowsCard>
    </View>
  );
}

/**
 * The header role lets screen readers jump from account to account.
 */
function AccountPreferenceHeader({ account: { accountId, accountType } }: { account: AccountPreference }) {
  const { textHeading } = useColors();
  return (
    <Text
      styleName="headingXsMedium"
      text={text("notificationSettings.accountHeader", { accountId, accountType })}
      accessibilityRole="header"
      customStyle={{ color: textHeading }}
    />
  );
}

const styles = StyleSheet.create({ account: { gap: Space.sm } });
