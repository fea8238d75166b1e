import {
  getScreenOptions,
  type HeaderOptions,
  type ScreenOptionsArgs,
} from "@quarvel/frame/navigation/headers/registry";
import { isWeb } from "@quarvel/platform/device";
import { getFocusedRouteNameFromRoute } from "@react-navigation/native";
import type { StackNavigationOptions } from "@react-navigation/stack";
import { ScreenHeader } from "./ScreenHeader";

/** A screen's options as the stack's view needs them: the app's header, what was registered for it and what it sets. */
export function toStackOptions(
  screen: ScreenOptionsArgs,
  given?: HeaderOptions,
): HeaderOptions & StackNavigationOptions {
  const { headerBackTitleVisible, animationEnabled, ...options } = { ...getScreenOptions(screen), ...given };
  return {
    header: (props) => <ScreenHeader {...props} />,
    // A screen that holds a navigator leaves the header to the screens inside.
    headerShown: getFocusedRouteNameFromRoute(screen.route) === undefined,
    ...(headerBackTitleVisible === false && { headerBackButtonDisplayMode: "minimal" }),
    // The library draws what is called modal, and any page after it that isn't called a card, as a hanging sheet.
    presentation: "card",
    ...(options.presentation === "modal" && !isWeb && { animation: "slide_from_bottom" }),
    ...(animationEnabled === false && { animation: "none" }),
    ...options,
    // The app's header belongs to its page and moves with it.
    headerMode: "screen",
    // In a browser as narrow as a phone the library lets a page outgrow the window, which does not scroll here.
    cardStyle: [{ flex: 1 }, options.cardStyle],
  };
}
