/*
 * Puts the search icon in the header and opens the search stack from the root navigation when
 * pressed. The button can be hidden for one group of signed-in customers by a feature flag;
 * otherwise it hands its defaults, with the caller's options beside them, to the shared header
 * button.
 */
import { HeaderAnalyticsKey } from "@quarvel/core/analytics";
import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { translate } from "@quarvel/core/i18n";
import { loginModule } from "@quarvel/frame/login/module";
import { LoginState } from "@quarvel/frame/login/types";
import {
  BaseHeaderButton,
  generateHeaderButtonTestID,
  type HeaderButtonOptions,
  HeaderButtonsMap,
} from "@quarvel/frame/navigation/headers/buttons";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { SearchIcon } from "@quarvel/ui/icons/nav";
import { SEARCH_STACK_NAME, SearchScreenName } from "./names";

// With the screen named, a press on a result's page returns to the search beneath it.
const openSearch = () => rootNavigation.navigate(SEARCH_STACK_NAME, { screen: SearchScreenName.SEARCH_BOX });

export default function SearchButton(options: HeaderButtonOptions) {
  // Both hooks run before the early return, so their order stays the same whether or not the
  // button is drawn.
  const isHiddenForDraviel = useFeatureFlagEnabled("SVC_HIDE_SEARCH_FOR_DRAVIEL");
  const isSignedIn = loginModule.useLoginState() === LoginState.LOGGED_IN;
  // All three conditions must hold: with the flag on, a guest still sees the button, and so does a
  // signed-in customer of another kind.
  if (isHiddenForDraviel && isSignedIn && loginModule.getIsDravielUser()) return null;
  return (
    <BaseHeaderButton
      options={options}
      defaultOptions={{
        Icon: SearchIcon,
        headerButtonKey: HeaderButtonsMap.SEARCH,
        analyticsProps: { headerAnalyticsKey: HeaderAnalyticsKey.SEARCH },
        testID: generateHeaderButtonTestID(HeaderButtonsMap.SEARCH),
        accessibilityLabel: translate("headerIconsAccessibilitylabel.search"),
        pressHandler: openSearch,
      }}
    />
  );
}
