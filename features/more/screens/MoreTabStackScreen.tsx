/*
 * Sets up the More tab's own navigation stack. It starts at the menu, adds the policies and
 * licence screens, and takes in the shared screens that `getStackScreens` supplies.
 */
import { lazyScreen } from "@quarvel/frame/navigation/screen-registry";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { createAppStackNavigator } from "@quarvel/frame/navigation/stack";
import type { TabStackProps } from "@quarvel/frame/navigation/tab-stacks";
import { MoreScreenName } from "../names";
import { title } from "../titles";
import { PoliciesAndPermissions } from "./listPages";
import { MoreTabScreen } from "./MoreTabScreen";

const { MORE_TAB_SCREEN, POLICIES_AND_PERMISSIONS, MYQUARVEL_EULA_RN_WEB_VIEW } = MoreScreenName;

const Stack = createAppStackNavigator();

/**
 * The licence view's module is imported on demand; `then` hands over the component itself and not
 * the module.
 */
const EulaWebView = lazyScreen<ScreenProps<typeof MYQUARVEL_EULA_RN_WEB_VIEW>>(() =>
  import("@quarvel/ui/library/legal").then((room) => room.EulaWebView),
);

/** Settings, notification settings and the other apps are among the screens that all tabs share. */
export default function MoreTabStackScreen({ getStackScreens }: TabStackProps) {
  // Titles sit in `options` functions, so they are looked up when the options are read, not when
  // the module loads. `getStackScreens` is called as a function and not rendered as a component,
  // since a navigator accepts just screens, groups and fragments as children.
  return (
    <Stack.Navigator initialRouteName={MORE_TAB_SCREEN}>
      <Stack.Screen
        name={MORE_TAB_SCREEN}
        component={MoreTabScreen}
        options={() => ({ title: title("moreTitles.more"), headerShown: true, headerBackButtonShown: false })}
      />
      <Stack.Screen name={POLICIES_AND_PERMISSIONS} component={PoliciesAndPermissions} />
      <Stack.Screen
        name={MYQUARVEL_EULA_RN_WEB_VIEW}
        component={EulaWebView}
        options={() => ({ title: title("moreTitles.license") })}
      />
      {getStackScreens?.(Stack)}
    </Stack.Navigator>
  );
}
