/*
 * Builds the header options of the backup screens in layers. BACK_ALONE is the base, the settings
 * builder adds an empty title and a flat background to it, and the activation and closing builders
 * spread that result and override parts of it. The spreads are shallow and the later key wins, so
 * overrides have to follow the spread.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { registerTexts } from "@quarvel/core/i18n";
import type { InternetBackupParams } from "@quarvel/features/internet/names";
import { flatBackground, HeaderCloseButton } from "@quarvel/frame/navigation/headers/builders";
import type { HeaderBuilder, HeaderOptions } from "@quarvel/frame/navigation/headers/registry";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { MainStackScreenName } from "@quarvel/frame/navigation/screen-names";

const title = registerTexts({
  en: { internetBackupTitle: "Internet backup" },
  es: { internetBackupTitle: "Respaldo de internet" },
});

const IBHeaderBackground = flatBackground("FLOATING_CARD", { elevation: 0, borderBottomWidth: 0 });

const BACK_ALONE = {
  headerShown: true,
  headerBackButtonShown: true,
  headerBackButtonOptions: { labelVisible: false },
  headerRightShown: false,
  headerButtonsOptions: { hideAllButtons: true },
};

export const toMainPage = () => rootNavigation.navigate(MainStackScreenName.MAIN_PAGE);

export function ibOptionsBuilder({ route }: { route: { params?: InternetBackupParams } }): HeaderOptions {
  // Only a non-empty string is taken from the route: both "" and 42 lead to the registered title.
  const given = route.params?.ibHeaderTitle;
  return { ...BACK_ALONE, title: (typeof given === "string" && given) || title("internetBackupTitle") };
}

export const ibManageSettingsOptionsBuilder = (): HeaderOptions => ({
  ...BACK_ALONE,
  title: "",
  headerBackground: IBHeaderBackground,
});

export const ibActivateOptionsBuilder: HeaderBuilder<"internetBackupActivation"> = ({ route }) => {
  // Without content the button gets an empty text, but pressing it still leads to the main page.
  const { text = "", analytics } = route.params?.content?.pageNavigations?.cancel ?? {};
  function onPress() {
    if (analytics?.linkClick) AnalyticsManager.sendRNLinkClick(analytics.linkClick);
    toMainPage();
  }
  // headerButtonsOptions replaces the base's object as a whole, so hideAllButtons has to be
  // repeated here.
  return {
    ...ibManageSettingsOptionsBuilder(),
    headerRightShown: true,
    headerButtonsOptions: { hideAllButtons: true, customButton: { text, onPress } },
  };
};

/** For a page that is closed, not gone back from. */
export const closedBy = (onPress: () => void) => (): HeaderOptions => ({
  ...ibManageSettingsOptionsBuilder(),
  // The action is fixed when the screen is registered and gets no route.
  headerLeft: () => <HeaderCloseButton onPress={onPress} />,
});
