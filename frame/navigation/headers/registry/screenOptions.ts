import type { ScreenName } from "@quarvel/frame/navigation/screens";
import type { HeaderBuilder, HeaderOptions, ScreenOptionsArgs, ScreenOptionsBuilder } from "./headerOptions";

type Headers = { [Name in ScreenName]?: HeaderBuilder<Name> };

const builders = new Map<string, ScreenOptionsBuilder>();

/** Gives screens their header wherever they are shown, by their route names. */
export function registerScreenOptions(screens: Headers) {
  for (const [name, builder] of Object.entries(screens)) builders.set(name, builder);
}

/** The same for screens whose feature may bring a header of its own: that one counts, whichever comes first. */
export function registerFallbackScreenOptions(screens: Headers) {
  for (const [name, builder] of Object.entries(screens)) if (!builders.has(name)) builders.set(name, builder);
}

export const getScreenOptions = (args: ScreenOptionsArgs): HeaderOptions =>
  builders.get(args.route.name)?.(args) ?? {};
