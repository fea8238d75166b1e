import { LinkPosition } from "@quarvel/core/analytics";
import {
  type HeaderButtonOptions,
  type HeaderOptions,
  headerPart,
} from "@quarvel/frame/navigation/headers/registry";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { InternetStackScreenName } from "@quarvel/frame/navigation/screen-names";
import { FLAT } from "./common";
import { text } from "./texts";

const hidden: HeaderButtonOptions = { hideButton: true };

/** Leaves the account and the messages. */
export const mainPageOptionsBuilder = (): HeaderOptions => ({
  title: text("headerTitles.WelcomeMessage"),
  headerShown: true,
  headerTransparent: true,
  headerButtonsOptions: {
    search: hidden,
    chat: hidden,
    kindrel: hidden,
    settings: hidden,
    cart: hidden,
    save: hidden,
  },
});

export const profileOptionsBuilder = (): HeaderOptions => ({
  title: "",
  headerShown: true,
  headerRightShown: false,
  headerBackTitleVisible: false,
  headerBackButtonOptions: {
    labelVisible: false,
    linkClickData: {
      linkName: "Back_Arrow",
      linkPosition: LinkPosition.HEADER,
      linkDestinationUrl: headerPart("getHomeNetworkPageUrl")?.(InternetStackScreenName.MY_DEVICES),
      optionalData: {},
    },
  },
});

export const eulaPageOptionBuilder = (): HeaderOptions => ({
  headerShown: true,
  headerRightShown: false,
  headerStyle: FLAT,
  headerBackTitleVisible: false,
  headerBackButtonShown: true,
  headerBackButtonOptions: {
    labelVisible: false,
    onPress: () => {
      if (rootNavigation.canGoBack()) rootNavigation.goBack();
    },
  },
});
