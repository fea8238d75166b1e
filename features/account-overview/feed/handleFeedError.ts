import { translate } from "@quarvel/core/i18n";
import { loginModule } from "@quarvel/frame/login/module";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { MainStackScreenName } from "@quarvel/frame/navigation/screen-names";
import { showErrorToast } from "@quarvel/ui/library/error-toast";

/** Ends the visit. It is not for a page that merely failed to load: that one offers another try. */
export async function handleFeedError(): Promise<void> {
  await loginModule.logout();
  rootNavigation.navigate(MainStackScreenName.MAIN_PAGE);
  showErrorToast(translate("errorMessage.text"), translate("errorMessage.subText"));
}
