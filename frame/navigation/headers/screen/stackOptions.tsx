import type { HeaderOptions } from "@quarvel/frame/navigation/headers/registry";
import { getFocusedRouteNameFromRoute } from "@react-navigation/native";
import type { StackNavigationOptions } from "@react-navigation/stack";
import { ScreenHeader } from "./ScreenHeader";

/** What the stack's view understands of a screen's options. The header reads the rest. */
export function toStackOptions(
  options: HeaderOptions,
  route: object,
): HeaderOptions & StackNavigationOptions {
  const { headerBackTitleVisible, animationEnabled, ...rest } = options;
  return {
    header: (props) => <ScreenHeader {...props} />,
    // A screen that holds a navigator leaves the header to the screens inside.
    headerShown: getFocusedRouteNameFromRoute(route) === undefined,
    ...(headerBackTitleVisible === false && { headerBackButtonDisplayMode: "minimal" }),
    ...(animationEnabled === false && { animation: "none" }),
    ...rest,
    // The app's header belongs to its page and moves with it.
    headerMode: "screen",
  };
}
