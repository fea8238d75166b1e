import { ServicesLanderScreenName } from "@quarvel/features/services/names";
import { text } from "@quarvel/features/services/texts";
import type { HeaderOptions } from "@quarvel/frame/navigation/headers/registry";
import { getZidaruduTabSharedScreens } from "@quarvel/frame/navigation/shared-screens";
import { createAppStackNavigator } from "@quarvel/frame/navigation/stack";
import type { TabStackProps } from "@quarvel/frame/navigation/tab-stacks";
import { ServicesLander } from "./ServicesLander";

const Stack = createAppStackNavigator();

const hidden = { hideButton: true };

const servicesLanderOptionsBuilder = (): HeaderOptions => ({
  title: text("services.title"),
  headerShown: true,
  headerTransparent: true,
  headerBackButtonShown: false,
  headerButtonsOptions: { search: hidden, chat: hidden, kindrel: hidden, cart: hidden },
});

/** The services tab of the newest tab set. The pages that its cards open register themselves as shared screens. */
export default function ServicesLanderStackScreen({ getStackScreens }: TabStackProps) {
  return (
    <Stack.Navigator initialRouteName={ServicesLanderScreenName.SERVICES_LANDER_MAIN_PAGE}>
      <Stack.Screen
        name={ServicesLanderScreenName.SERVICES_LANDER_MAIN_PAGE}
        component={ServicesLander}
        options={servicesLanderOptionsBuilder}
        initialParams={{ addHeaderHeightPadding: true }}
      />
      {getStackScreens?.(Stack)}
      {getZidaruduTabSharedScreens(Stack)}
    </Stack.Navigator>
  );
}
