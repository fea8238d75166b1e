/*
 * Shows the waiting room's web page with a button to the account beneath it. The page's turn
 * message and both kinds of load failure end in letThrough, which gets the page's close function
 * and is told whether the customer has really waited. Removing the screen runs leaveLine, so a
 * customer who goes back or off to the account gives up the place in the line.
 */
import { AnalyticsManager, LinkPosition } from "@quarvel/core/analytics";
import { NativeUrl } from "@quarvel/core/types";
import { useOwnPage } from "@quarvel/frame/navigation/own-page";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { WebView } from "@quarvel/platform/web-view";
import { Button } from "@quarvel/ui/design-system/button";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { useEffect, useMemo } from "react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { accountDestinationUrl, queueItLinkName } from "./constants";
import { leaveLine, letThrough } from "./QueueItHandler";
import { title } from "./titles";
import { TURN_MESSAGE, waitingRoomUrl } from "./waitingRoomService";

export default function WaitingRoomScreen({ navigation }: ScreenProps<"WaitingRoom">) {
  const backgroundColor = useColors("uiContainersFullWidth");
  const { bottom } = useSafeAreaInsets();
  // Built once per mount, because a new source object on a later render could make the web view
  // load the page again.
  const source = useMemo(() => ({ uri: waitingRoomUrl() }), []);
  // Before the screen slides away: a turn that comes meanwhile is no longer wanted.
  useEffect(() => navigation.addListener("beforeRemove", leaveLine), [navigation]);

  const { close } = useOwnPage();
  // A page that fails to load lets the customer through, marked as not having waited.
  const giveWay = () => letThrough(close, { hasWaited: false });

  function goToAccount() {
    AnalyticsManager.sendRNLinkClick({
      linkName: queueItLinkName,
      linkPosition: LinkPosition.BODY,
      linkDestinationUrl: accountDestinationUrl,
    });
    // Going back first takes the room away, and with it the place in the line, before the account
    // opens.
    navigation.goBack();
    urlNavigationHandler.navigateToURL(NativeUrl.ACCOUNT_OVERVIEW);
  }

  return (
    <View style={[styles.fill, { backgroundColor, paddingBottom: bottom }]}>
      <WebView
        source={source}
        accessibilityLabel={title("waitingRoom.title")}
        onMessage={({ data }) => data === TURN_MESSAGE && letThrough(close, { hasWaited: true })}
        onError={giveWay}
        onHttpError={giveWay}
        style={styles.fill}
      />
      <View style={styles.foot}>
        <Button variant="secondary" label={title("waitingRoom.goToAccount")} onPress={goToAccount} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 }, foot: { padding: Space.lg } });
