/*
 * Builds the header options of the main page and of the EULA page. The first hides buttons one by
 * one under a transparent header, the second drops the right side altogether.
 */
import type { HeaderButtonOptions, HeaderOptions } from "@quarvel/frame/navigation/headers/registry";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { FLAT } from "./common";
import { text } from "./texts";

/**
 * One object serves six buttons, so a change to it reaches them all.
 */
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

export const eulaPageOptionBuilder = (): HeaderOptions => ({
  headerShown: true,
  headerRightShown: false,
  headerStyle: FLAT,
  headerBackTitleVisible: false,
  headerBackButtonShown: true,
  headerBackButtonOptions: {
    labelVisible: false,
    // Does nothing when there is no screen to return to.
    onPress: () => {
      if (rootNavigation.canGoBack()) rootNavigation.goBack();
    },
  },
});
