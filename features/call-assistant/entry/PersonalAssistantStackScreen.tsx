/*
 * Gives the call assistant a stack of its own with the lander as its one screen.
 */
import { PersonalAssistantLanderPage } from "@quarvel/features/call-assistant/lander";
import { PersonalAssistantScreens } from "@quarvel/features/call-assistant/names";
import { createAppStackNavigator } from "@quarvel/frame/navigation/stack";

/**
 * Made outside the component: a navigator created at each render would be a new component type,
 * and its screens would mount afresh.
 */
const Stack = createAppStackNavigator();

export default function PersonalAssistantStackScreen() {
  return (
    <Stack.Navigator>
      <Stack.Screen
        name={PersonalAssistantScreens.PERSONAL_ASSISTANT_LANDER_PAGE}
        component={PersonalAssistantLanderPage}
      />
    </Stack.Navigator>
  );
}
