import { createAppStackNavigator } from "@quarvel/frame/navigation/stack";
import type { TabStackProps } from "@quarvel/frame/navigation/tab-stacks";
import { NewWelcomePage } from "./NewWelcomePage";

const Stack = createAppStackNavigator();

/** The home tab of somebody who is not signed in. */
export default function NewWelcomePageStackScreen({ getStackScreens }: TabStackProps) {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="newWelcomePage" component={NewWelcomePage} />
      {getStackScreens?.(Stack)}
    </Stack.Navigator>
  );
}
