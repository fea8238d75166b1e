/*
 * Draws the bell in the header that leads to the message center. One value from the store,
 * hasUnread, drives both the dot and the accessibility label, so a screen reader tells what the
 * dot shows. The button's own settings are passed as defaults beside the options that the header
 * hands in.
 */
import { HeaderAnalyticsKey } from "@quarvel/core/analytics";
import { useAppSelector } from "@quarvel/core/store";
import {
  BaseHeaderButton,
  generateHeaderButtonTestID,
  type HeaderButtonOptions,
  HeaderButtonsMap,
  HeaderUnreadDot,
} from "@quarvel/frame/navigation/headers/buttons";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { IconSize } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { MessageCenterScreenName } from "./names";
import { selectHasUnreadMessages } from "./state";
import { testIds } from "./testIds";
import { text } from "./texts";

export default function MessageCenterButton(options: HeaderButtonOptions) {
  const hasUnread = useAppSelector(selectHasUnreadMessages);
  return (
    <BaseHeaderButton
      options={options}
      defaultOptions={{
        Icon: MyQuarvelIcons.Bell,
        style: { icon: { width: IconSize._MD, height: IconSize._MD } },
        headerButtonKey: HeaderButtonsMap.MESSAGE_CENTER,
        analyticsProps: { headerAnalyticsKey: HeaderAnalyticsKey.MESSAGE_CENTER },
        testID: generateHeaderButtonTestID(HeaderButtonsMap.MESSAGE_CENTER),
        accessibilityLabel: text(hasUnread ? "messageCenter.bellWithUnread" : "messageCenter.bell"),
        children: hasUnread && <HeaderUnreadDot testID={testIds.unreadDot} />,
        // Uses the root navigation, so the button needs no navigation object from the screen in
        // whose header it stands.
        pressHandler: () => rootNavigation.navigate(MessageCenterScreenName.MAIN),
      }}
    />
  );
}
