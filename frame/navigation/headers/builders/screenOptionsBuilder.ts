import { getScreenOptions, type ScreenOptionsArgs } from "@quarvel/frame/navigation/headers/registry";
import { toStackOptions } from "@quarvel/frame/navigation/headers/screen";

/** The options of any screen, by its route name: for navigators that the app's own stack doesn't draw. */
export const screenOptionsBuilder = (screen: ScreenOptionsArgs) =>
  toStackOptions(getScreenOptions(screen), screen.route);
