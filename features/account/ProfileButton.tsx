import { translate } from "@quarvel/core/i18n";
import {
  BaseHeaderButton,
  generateHeaderButtonTestID,
  type HeaderButtonOptions,
  HeaderButtonsMap,
} from "@quarvel/frame/navigation/headers/buttons";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { ACCOUNT_SCREEN } from "./accountScreenName";

/** Opens the customer's account from the header. */
export function ProfileButton(options: HeaderButtonOptions) {
  return (
    <BaseHeaderButton
      options={options}
      defaultOptions={{
        Icon: MyQuarvelIcons.PersonalCircleSM,
        headerButtonKey: HeaderButtonsMap.PROFILE,
        testID: generateHeaderButtonTestID("profile"),
        accessibilityLabel: translate("account.title"),
        pressHandler: () => rootNavigation.navigate(ACCOUNT_SCREEN),
      }}
    />
  );
}
