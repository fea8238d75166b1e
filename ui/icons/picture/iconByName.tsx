import type { ReactElement } from "react";

// biome-ignore lint/suspicious/noExplicitAny: the icons of one table take different properties.
type AnyIcon = (props: any) => ReactElement | null;

/** A table without inherited names: asked for "constructor", it holds nothing. */
export function iconTable<const Entries extends Record<string, AnyIcon>>(
  entries: Entries,
): Readonly<Entries> {
  return Object.freeze(Object.assign(Object.create(null), entries));
}

const pascalCase = (name: string) =>
  name
    .split("_")
    .map((word) => word.charAt(0).toUpperCase() + word.slice(1).toLowerCase())
    .join("");

/** Draws the icon that a table holds under a name, written as in the table or as "check_circle"; else nothing. */
export function getIconByName<Props extends object>(
  name: string | undefined,
  icons: Readonly<Record<string, AnyIcon>>,
  props: Props,
): ReactElement | null {
  if (!name) return null;
  const find = (key: string) => (Object.hasOwn(icons, key) ? icons[key] : undefined);
  const Icon = find(name) ?? find(pascalCase(name));
  return Icon ? <Icon {...props} /> : null;
}
