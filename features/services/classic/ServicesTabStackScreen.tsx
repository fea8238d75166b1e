import { ServicesTabRoute } from "@quarvel/features/services/names";
import { text } from "@quarvel/features/services/texts";
import { createAppStackNavigator } from "@quarvel/frame/navigation/stack";
import type { TabStackProps } from "@quarvel/frame/navigation/tab-stacks";
import { ServicesTab } from "./ServicesTab";

const Stack = createAppStackNavigator();

/** The services tab of the older tab sets. The pages that its cards open register themselves as shared screens. */
export default function ServicesTabStackScreen({ getStackScreens }: TabStackProps) {
  return (
    <Stack.Navigator initialRouteName={ServicesTabRoute.MAIN_PAGE}>
      <Stack.Screen
        name={ServicesTabRoute.MAIN_PAGE}
        component={ServicesTab}
        options={() => ({ title: text("services.title"), headerShown: true, headerBackButtonShown: false })}
      />
      {getStackScreens?.(Stack)}
    </Stack.Navigator>
  );
}
