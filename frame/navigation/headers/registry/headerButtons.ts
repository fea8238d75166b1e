import { type ComponentType, createRef, type RefObject } from "react";
import type { View } from "react-native";
import type { HeaderButtonsMap } from "./headerButtonsMap";
import type { HeaderButtonOptions } from "./headerOptions";

export interface HeaderButtonRegistration {
  ButtonComponent: ComponentType<HeaderButtonOptions>;
  /** The button's outer view, by which its place on the screen is measured. */
  ref: RefObject<View | null>;
}

type HeaderButtons = Record<HeaderButtonsMap, HeaderButtonRegistration | undefined>;

// The header draws its buttons in this order, whoever registers first.
const allHeaderButtons: HeaderButtons = {
  profile: undefined,
  messageCenter: undefined,
  cart: undefined,
  search: undefined,
  chat: undefined,
  kindrel: undefined,
  settings: undefined,
  save: undefined,
};

export function registerHeaderButton(
  key: HeaderButtonsMap,
  ButtonComponent: HeaderButtonRegistration["ButtonComponent"],
) {
  allHeaderButtons[key] = { ButtonComponent, ref: createRef<View>() };
}

/** Loads the buttons' code ahead. What fails here is tried again when the button is drawn. */
export function prepareHeaderButtons(): void {
  for (const button of Object.values(allHeaderButtons))
    (button?.ButtonComponent as { prepare?(): Promise<void> } | undefined)?.prepare?.().catch(() => {});
}

export const getRegisteredHeaderButtons = (): HeaderButtons => allHeaderButtons;

export const getHeaderButtonRefByKey = (key: HeaderButtonsMap | undefined) =>
  key && allHeaderButtons[key]?.ref;
