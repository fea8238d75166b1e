/*
 * Holds the two setup screens in a stack of their own and hands both the parameters that the flow
 * was opened with. CSIPage gets a transparent header with a Cancel button, while CSIModal draws
 * its own header.
 */
import { CommonHeaderCancelButton, type HeaderOptions } from "@quarvel/frame/navigation/headers/app-header";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { useScreenParams } from "@quarvel/frame/navigation/screens";
import { createAppStackNavigator } from "@quarvel/frame/navigation/stack";
import { CSIFlowStackScreenName } from "../names";
import { CSIModal } from "./CSIModal";
import { CSIPage } from "./CSIPage";
import { triggerExitConfirmation } from "./exitConfirmationHandler";
import { useSetupLabel } from "./useSetupLabel";

const Stack = createAppStackNavigator();

function CancelHeaderButton() {
  // With a handler registered, that handler takes over and the answer is true, so goBack is
  // skipped. Without one the button simply goes back, so it isn't dead while no page has
  // registered.
  const cancel = () => triggerExitConfirmation() || rootNavigation.goBack();
  return <CommonHeaderCancelButton cancelText={useSetupLabel("cancelCta")} onPress={cancel} />;
}

const csiOptionsBuilder = (title: string): HeaderOptions => ({
  title,
  headerShown: true,
  headerTransparent: true,
  headerRightShown: false,
  headerLeft: () => <CancelHeaderButton />,
});

/** It begins on the screen that was asked for: the other one would run a second setup beneath it. */
export default function CSIFlowStackNavigator() {
  // Opened without parameters, the flow starts on CSI_PAGE and passes undefined on as
  // initialParams.
  const { screen = CSIFlowStackScreenName.CSI_PAGE, params } = useScreenParams("CSIFlowStack") ?? {};
  const title = useSetupLabel("mainTitle");
  return (
    <Stack.Navigator initialRouteName={screen}>
      <Stack.Screen
        name={CSIFlowStackScreenName.CSI_PAGE}
        component={CSIPage}
        initialParams={params}
        options={csiOptionsBuilder(title)}
      />
      <Stack.Screen
        name={CSIFlowStackScreenName.CSI_MODAL}
        component={CSIModal}
        initialParams={params}
        options={{ headerShown: false }}
      />
    </Stack.Navigator>
  );
}
