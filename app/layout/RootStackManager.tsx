/*
 * Builds the root stack from one fixed page, the main page, and the list that useRootScreens
 * returns. The setup module names the screen to start on, so a run can begin before the main page.
 * The options, the page layout and the back-click analytics are set on the navigator and so hold
 * for the registered screens as well.
 */
import { screenOptionsBuilder } from "@quarvel/frame/navigation/headers/builders";
import { pageLayout } from "@quarvel/frame/navigation/page-layout";
import { useBackClickAnalytics, useRootScreens } from "@quarvel/frame/navigation/root";
import { MainStackScreenName } from "@quarvel/frame/navigation/screen-names";
import { toScreenElements } from "@quarvel/frame/navigation/screen-registry";
import { createStackNavigator } from "@react-navigation/stack";
import { MainPage } from "../main-page";
import { setupScreensModule } from "../setup";

/**
 * One stack for the whole run: created inside the component, it would be a new type at each render
 * and remount its pages.
 */
const Stack = createStackNavigator();

interface RootStackManagerProps {
  zidaruduHomeEnabled?: boolean;
}

/** The root stack: the main page, and over it the screens that features have registered. */
export function RootStackManager(_props: RootStackManagerProps) {
  // The list should contain the screen that firstScreen names. If it does not, the stack starts on
  // its first entry, which is the main page.
  const screens = useRootScreens();
  return (
    <Stack.Navigator
      initialRouteName={setupScreensModule.firstScreen}
      screenOptions={screenOptionsBuilder}
      screenLayout={pageLayout}
      screenListeners={useBackClickAnalytics()}
    >
      <Stack.Screen
        name={MainStackScreenName.MAIN_PAGE}
        component={MainPage}
        options={{ headerShown: false }}
      />
      {toScreenElements(Stack, screens)}
    </Stack.Navigator>
  );
}
