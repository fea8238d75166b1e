/*
 * Draws the gear for a header, or nothing while the flag for the global header is on. The caller's
 * options travel beside a set of defaults for icon, label, test id and press.
 */
import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import {
  BaseHeaderButton,
  generateHeaderButtonTestID,
  type HeaderButtonOptions,
  HeaderButtonsMap,
} from "@quarvel/frame/navigation/headers/buttons";
import { IconSize } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { openSettings } from "./links";
import { title } from "./titles";

export default function SettingsButton(options: HeaderButtonOptions) {
  // Under the global header the gear stands on the account page, and leads to the newer settings.
  if (useFeatureFlagEnabled("SVC_ENABLE_ZIDARUDU_GLOBAL_HEADER")) return null;
  // The press goes to openSettings, which looks at the login state at that moment, so the button
  // itself need not know who is signed in.
  return (
    <BaseHeaderButton
      options={options}
      defaultOptions={{
        Icon: MyQuarvelIcons.Gear,
        style: { icon: { width: IconSize._MD, height: IconSize._MD } },
        headerButtonKey: HeaderButtonsMap.SETTINGS,
        testID: generateHeaderButtonTestID(HeaderButtonsMap.SETTINGS),
        accessibilityLabel: title("moreTitles.settings"),
        pressHandler: openSettings,
      }}
    />
  );
}
