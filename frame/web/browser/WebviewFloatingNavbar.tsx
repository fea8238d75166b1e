/*
 * Lays out the pill's buttons from three pairs of callback and enabled state, which the parent
 * supplies. It keeps no state of its own: a press goes straight to the callback, and a changed
 * look comes with the next props. Where the pill stands on the screen is the parent's business
 * too.
 */
import { translate } from "@quarvel/core/i18n";
import { Button } from "@quarvel/ui/design-system/button";
import { BorderRadius, BoxShadow, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIconByName } from "@quarvel/ui/icons/ds";
import { StyleSheet, View } from "react-native";
import {
  webviewBackButtonTestId,
  webviewChatButtonTestId,
  webviewFloatingNavbarTestId,
  webviewForwardButtonTestId,
} from "./browserLayout";
import "./texts";

interface BarButton {
  onPress: () => void;
  isEnabled: boolean;
}

/**
 * `isEnabled` works in two ways: false takes the chat button out of the row, while back and
 * forward stay in place, disabled and in another colour, so the pill keeps its width as the page
 * history changes.
 */
interface WebviewFloatingNavbarProps {
  chatButton: BarButton & { hasUnreadMessage?: boolean };
  backButton: BarButton;
  forwardButton: BarButton;
}

/** Chat, back and forward on a pill that floats over the page. */
export function WebviewFloatingNavbar(props: WebviewFloatingNavbarProps) {
  const { chatButton, backButton, forwardButton } = props;
  const colors = useColors();
  const look = { backgroundColor: colors.uiContainersNested, borderColor: colors.uiContainersStroke };
  // The dot can only be seen, so an unread message is also added to the label after a comma for
  // screen readers.
  const chat = translate("inAppBrowser.chat");

  return (
    <View style={[styles.bar, look]} testID={webviewFloatingNavbarTestId}>
      {chatButton.isEnabled && (
        <View>
          <PillButton
            {...chatButton}
            icon="VozidiChat"
            label={chatButton.hasUnreadMessage ? `${chat}, ${translate("inAppBrowser.newMessage")}` : chat}
            testID={webviewChatButtonTestId}
          />
          {chatButton.hasUnreadMessage && (
            <View pointerEvents="none" style={[styles.dot, { backgroundColor: colors.iconUrgent }]} />
          )}
        </View>
      )}
      <PillButton
        {...backButton}
        icon="ChevronLeft"
        label={translate("inAppBrowser.back")}
        testID={webviewBackButtonTestId}
      />
      <PillButton
        {...forwardButton}
        icon="ChevronRight"
        label={translate("inAppBrowser.forward")}
        testID={webviewForwardButtonTestId}
      />
    </View>
  );
}

/**
 * The colour that the button offers is ignored: the icon's colour and `disabled` both come from
 * `isEnabled`, so they cannot disagree.
 */
function PillButton(props: BarButton & { icon: string; label: string; testID: string }) {
  const colors = useColors();
  const { onPress, isEnabled, icon, label, testID } = props;
  return (
    <Button
      type="icon"
      variant="frameless"
      accessibilityLabel={label}
      disabled={!isEnabled}
      icon={(size: number, _color: string) => (
        <MyQuarvelIconByName
          name={icon}
          size={size}
          color={isEnabled ? colors.iconLink : colors.iconActiveDisabled}
        />
      )}
      onPress={onPress}
      testID={testID}
    />
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: "row",
    gap: Space.xs,
    paddingHorizontal: Space.xs,
    paddingVertical: Space._2Xs,
    borderRadius: BorderRadius.full,
    borderWidth: 1,
    ...BoxShadow.shadowMd,
  },
  dot: { position: "absolute", top: 10, right: 10, width: 8, height: 8, borderRadius: 4 },
});
