import {
  registerFallbackScreenOptions,
  type ScreenOptionsArgs,
} from "@quarvel/frame/navigation/headers/registry";
import { toStackOptions } from "@quarvel/frame/navigation/headers/screen";
import { MainStackScreenName, NavigationTabs } from "@quarvel/frame/navigation/screen-names";
import { eulaPageOptionBuilder, mainPageOptionsBuilder } from "./homeBuilders";

registerFallbackScreenOptions({
  [MainStackScreenName.MAIN_PAGE]: mainPageOptionsBuilder,
  [NavigationTabs.MYQUARVEL_EULA_RN_WEB_VIEW]: eulaPageOptionBuilder,
});

/** The options of any screen, by its route name: for navigators that the app's own stack doesn't draw. */
export const screenOptionsBuilder = (screen: ScreenOptionsArgs) => toStackOptions(screen);
