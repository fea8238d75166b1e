import { plainBackground } from "@quarvel/frame/navigation/headers/builders";
import type { HeaderButtonOptions, HeaderOptions } from "@quarvel/frame/navigation/headers/registry";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { tabTitle } from "@quarvel/frame/navigation/tab-stacks";
import { Colors } from "@quarvel/ui/theme";
import { HeaderShade } from "./HeaderShade";

/** Over the welcome card the header is tinted glass with white icons; below it, a plain one with a title. */
export function mainFeedOptionsBuilder({ route }: Pick<ScreenProps<"MainFeed">, "route">): HeaderOptions {
  const { isWelcomeCardViewable } = route.params ?? {};
  const icon: HeaderButtonOptions = {
    styleBuilder: ({ ALWAYS_WHITE, BLACK }) => ({
      icon: { color: isWelcomeCardViewable ? ALWAYS_WHITE : BLACK },
    }),
  };
  return {
    title: tabTitle("Home"),
    headerShown: true,
    headerTransparent: true,
    headerMode: "float",
    headerBackButtonShown: false,
    headerButtonsOptions: {
      search: icon,
      cart: icon,
      chat: icon,
      kindrel: icon,
      // Seven buttons leave the title no room; the settings are on the More tab and behind the profile.
      settings: { hideButton: true },
      profile: icon,
      messageCenter: icon,
    },
    ...(isWelcomeCardViewable
      ? { headerTitleStyle: { color: Colors().ALWAYS_WHITE, opacity: 0 }, headerBackground: HeaderShade }
      : { headerBackground: plainBackground }),
  };
}
