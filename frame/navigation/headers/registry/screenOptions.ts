import type { HeaderOptions, ScreenOptionsArgs, ScreenOptionsBuilder } from "./headerOptions";

const builders = new Map<string, ScreenOptionsBuilder>();

/** Gives screens their header wherever they are shown, by their route names. */
export function registerScreenOptions(screens: Record<string, ScreenOptionsBuilder>) {
  for (const [name, builder] of Object.entries(screens)) builders.set(name, builder);
}

export const getScreenOptions = (args: ScreenOptionsArgs): HeaderOptions =>
  builders.get(args.route.name)?.(args) ?? {};
