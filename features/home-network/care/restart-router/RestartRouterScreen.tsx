/*
 * Hosts the gateway restart as a stack of three steps: the offer, the progress and the result. The
 * store decides at mount which of the first two opens. Those two get the account as an initial
 * param and pass it on as they navigate, so the result step needs none set here.
 */
import { LinkPosition } from "@quarvel/core/analytics";
import { getAppSelector, useAppSelector } from "@quarvel/core/store";
import { domivoAnalytics, getDomivoFriendlyName } from "@quarvel/features/home-network/analytics";
import { DomivoStack } from "@quarvel/features/home-network/names";
import { selectIsGatewayRebooting } from "@quarvel/features/home-network/restart";
import { selectInternetAccount } from "@quarvel/features/support/state";
import { HeaderCloseButton, leaveFlow } from "@quarvel/frame/navigation/headers/builders";
import type { HeaderOptions } from "@quarvel/frame/navigation/headers/registry";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { createAppStackNavigator } from "@quarvel/frame/navigation/stack";
import { useState } from "react";
import { DomivoRebootProcess, DomivoRebootResultPage, RestartRouter } from "./steps";

const Stack = createAppStackNavigator();

/**
 * The press is reported under the internet page's name, whichever step is in view.
 */
function close() {
  domivoAnalytics.sendLinkClickAnalytics(
    "X",
    getDomivoFriendlyName(domivoAnalytics.INTERNET_PAGE),
    LinkPosition.HEADER,
  );
  leaveFlow();
}

const HEADER: HeaderOptions = {
  title: "",
  headerShown: true,
  headerTransparent: true,
  headerRightShown: false,
  headerLeft: () => <HeaderCloseButton onPress={close} />,
};

/** The gateway's restart as a flow of its own: one press leaves it from any step, and the restart goes on. */
export default function RestartRouterScreen({ route }: ScreenProps<"RestartRouterScreen">) {
  const ownBan = useAppSelector(selectInternetAccount)?.ban;
  // An account named by the route wins over the internet account in the store, and both may be
  // undefined.
  const ban = route.params?.ban ?? ownBan;
  // A restart that goes on since the flow was closed is followed, not offered again.
  const [isUnderWay] = useState(() => getAppSelector(selectIsGatewayRebooting(ban ?? "")));
  // The navigator reads its initial route only as it mounts, so one reading of the store is
  // enough. Opening at the progress step is no second restart: that step calls `rebootGateway`,
  // which waits for the one under way.
  const firstStep = isUnderWay ? DomivoStack.REBOOT_PROCESS : DomivoStack.REBOOT_ROUTER;
  return (
    <Stack.Navigator screenOptions={HEADER} initialRouteName={firstStep}>
      <Stack.Screen name={DomivoStack.REBOOT_ROUTER} component={RestartRouter} initialParams={{ ban }} />
      <Stack.Screen
        name={DomivoStack.REBOOT_PROCESS}
        component={DomivoRebootProcess}
        initialParams={{ ban }}
      />
      <Stack.Screen name={DomivoStack.REBOOT_RESULT} component={DomivoRebootResultPage} />
    </Stack.Navigator>
  );
}
