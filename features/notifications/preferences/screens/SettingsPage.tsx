/*
 * Lays out the settings page that the generations share, and leaves the toggles to the component
 * passed in. `SettingsPage` gives the scrolling frame, and `Settings` inside it loads the data and
 * picks what to show: an error, a placeholder, a notice or the toggles. A flipped toggle goes to
 * `changePreference`, whose promise tells the toggle where it ends.
 */
import { useBottomPaddingStyle } from "@quarvel/frame/navigation/tab-bar";
import { PageError } from "@quarvel/frame/pages/skeleton-page/page";
import { getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import type { ComponentType } from "react";
import { ScrollView } from "react-native";
import { changePreference } from "../changePreference";
import type { OnToggleClicked } from "../preferences";
import { type SettingsWithPage, useGetSettingsQuery } from "../state";
import { text } from "../texts";
import { EmailAndSMSCard, onEmailAndSMSSettingsPress } from "./EmailAndSMSCard";
import { NoAccounts } from "./NoAccounts";
import { PhoneRefuses } from "./PhoneRefuses";
import { SettingsPlaceholder } from "./SettingsPlaceholder";
import { NotificationScreenTestIds } from "./testIds";

export interface TogglesProps extends SettingsWithPage {
  onToggleClicked: OnToggleClicked;
}

interface SettingsPageProps {
  /** All that the three generations differ in. */
  Toggles: ComponentType<TogglesProps>;
}

export function SettingsPage({ Toggles }: SettingsPageProps) {
  const styles = useStyles();
  // The bottom padding is added to the page's own `Space.lg`, so that the last card keeps its
  // distance.
  const { paddingBottom } = useBottomPaddingStyle();
  return (
    <ScrollView
      testID={NotificationScreenTestIds.scroll}
      style={styles.page}
      contentContainerStyle={[styles.content, { paddingBottom: paddingBottom + Space.lg }]}
    >
      <Settings Toggles={Toggles} />
    </ScrollView>
  );
}

function Settings({ Toggles }: SettingsPageProps) {
  const { data: settings, error, isFetching, isError, refetch } = useGetSettingsQuery();

  // A retry takes the error away while it runs. Once it has failed, the error replaces the whole
  // content, even if older settings are still at hand.
  if (isError && !isFetching)
    return <PageError title={text("notificationSettings.notLoaded")} error={error} onRetry={refetch} />;
  // Reached on the first load and on a retry with nothing loaded yet. Later fetches keep the
  // settings on screen.
  if (!settings) return <SettingsPlaceholder />;

  // The accounts go along with each change, because the name of the reported click holds the
  // account's position: the second one gives 2.
  const { accounts, page } = settings;
  return (
    <>
      {accounts.length === 0 ? (
        <NoAccounts />
      ) : (
        <>
          <PhoneRefuses />
          <Toggles {...settings} onToggleClicked={(change) => changePreference(change, accounts)} />
        </>
      )}
      <EmailAndSMSCard
        emailAndSMSSettings={page?.emailAndSMSSettings}
        onPress={() => onEmailAndSMSSettingsPress(page)}
      />
    </>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  page: { backgroundColor: colors.uiRibbonBackgroundGray },
  content: { flexGrow: 1, gap: Space.lg, padding: Space.lg },
}));
