import { getAppSelector } from "@quarvel/core/store";
import { CommonHeaderCancelButton, type HeaderOptions } from "@quarvel/frame/navigation/headers/app-header";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { createAppStackNavigator } from "@quarvel/frame/navigation/stack";
import { CSIFlowStackScreenName } from "../names";
import { CSIModal } from "./CSIModal";
import { CSIPage } from "./CSIPage";
import { triggerExitConfirmation } from "./exitConfirmationHandler";
import { selectSetupLabel, useSetupLabel } from "./useSetupLabel";

const Stack = createAppStackNavigator();

function CancelHeaderButton() {
  const cancel = () => triggerExitConfirmation() || rootNavigation.goBack();
  return <CommonHeaderCancelButton cancelText={useSetupLabel("cancelCta")} onPress={cancel} />;
}

const csiOptionsBuilder = (): HeaderOptions => ({
  title: getAppSelector(selectSetupLabel("mainTitle")),
  headerShown: true,
  headerTransparent: true,
  headerRightShown: false,
  headerLeft: () => <CancelHeaderButton />,
});

export default function CSIFlowStackNavigator() {
  return (
    <Stack.Navigator initialRouteName={CSIFlowStackScreenName.CSI_PAGE}>
      <Stack.Screen name={CSIFlowStackScreenName.CSI_PAGE} component={CSIPage} options={csiOptionsBuilder} />
      <Stack.Screen
        name={CSIFlowStackScreenName.CSI_MODAL}
        component={CSIModal}
        options={{ headerShown: false }}
      />
    </Stack.Navigator>
  );
}
