/*
 * Builds the welcome tab's stack from the welcome page, the licence screen and whatever screens
 * the caller adds.
 */
import { lazyScreen } from "@quarvel/frame/navigation/screen-registry";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { createAppStackNavigator } from "@quarvel/frame/navigation/stack";
import type { TabStackProps } from "@quarvel/frame/navigation/tab-stacks";
import { NewWelcomePageScreen } from "../names";
import { NewWelcomePage } from "./NewWelcomePage";

const { NEW_WELCOME_PAGE, MYQUARVEL_EULA_RN_WEB_VIEW } = NewWelcomePageScreen;

const Stack = createAppStackNavigator();

/**
 * The licence viewer's code is imported on demand, since many visits never open it.
 */
const EulaWebView = lazyScreen<ScreenProps<typeof MYQUARVEL_EULA_RN_WEB_VIEW>>(() =>
  import("@quarvel/ui/library/legal").then((room) => room.EulaWebView),
);

/** The home tab of somebody who is not signed in. */
export default function NewWelcomePageStackScreen({ getStackScreens }: TabStackProps) {
  // An added licence screen takes the place of the one here. It is recognised by its React key,
  // not its name prop, so added screens must carry their route name as key.
  const added = getStackScreens?.(Stack) ?? [];
  return (
    <Stack.Navigator>
      <Stack.Screen name={NEW_WELCOME_PAGE} component={NewWelcomePage} options={{ headerShown: false }} />
      {!added.some(({ key }) => key === MYQUARVEL_EULA_RN_WEB_VIEW) && (
        <Stack.Screen name={MYQUARVEL_EULA_RN_WEB_VIEW} component={EulaWebView} />
      )}
      {added}
    </Stack.Navigator>
  );
}
