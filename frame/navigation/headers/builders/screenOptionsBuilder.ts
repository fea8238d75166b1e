import { getScreenOptions, type ScreenOptionsBuilder } from "@quarvel/frame/navigation/headers/registry";

/** The options of any screen, by its route name. */
export const screenOptionsBuilder: ScreenOptionsBuilder = getScreenOptions;
