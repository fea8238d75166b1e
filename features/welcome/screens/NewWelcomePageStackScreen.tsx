import { createAppStackNavigator } from "@quarvel/frame/navigation/stack";
import type { TabStackProps } from "@quarvel/frame/navigation/tab-stacks";
import { NewWelcomePage } from "./NewWelcomePage";

const Stack = createAppStackNavigator();

/** The home tab of somebody who is not signed in. */
export default function NewWelcomePageStackScreen({ getStackScreens }: TabStackProps) {
  return (
    <Stack.Navigator>
      <Stack.Screen name="newWelcomePage" component={NewWelcomePage} options={{ headerShown: false }} />
      {getStackScreens?.(Stack)}
    </Stack.Navigator>
  );
}

declare module "@quarvel/frame/navigation/screens" {
  interface Screens {
    newWelcomePage: undefined;
  }
}
