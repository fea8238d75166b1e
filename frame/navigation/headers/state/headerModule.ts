import {
  getRegisteredHeaderButtons,
  type HeaderButtonRegistration,
  type HeaderButtonsMap,
  registerHeaderButton,
} from "@quarvel/frame/navigation/headers/registry";
import type { ComponentType } from "react";
import { isRibbonHeader } from "./headerHeight";
import { registerHeaderReducer } from "./headerSlice";
import { registerRibbonHeaderReducer } from "./ribbonHeaderSlice";

/** Where features hand in what the header draws for them. */
export class HeaderModule {
  private searchInput?: ComponentType;

  init = () => {
    // A promotion finds its button through the older slice, whichever header is drawn.
    registerHeaderReducer();
    if (isRibbonHeader()) registerRibbonHeaderReducer();
  };

  /** A later component takes the place of an earlier one under the same key. */
  registerButtonToHeader = (
    key: HeaderButtonsMap,
    ButtonComponent: HeaderButtonRegistration["ButtonComponent"],
  ) => registerHeaderButton(key, ButtonComponent);

  getRightButtons = () => {
    const buttons = getRegisteredHeaderButtons();
    // In the newer tab set, search, chat and benefits have places of their own.
    return isRibbonHeader()
      ? { ...buttons, search: undefined, chat: undefined, kindrel: undefined }
      : buttons;
  };

  registerSearchInput = (SearchInput: ComponentType) => {
    this.searchInput = SearchInput;
  };

  getSearchInput = () => this.searchInput;
}

export const headerModule = new HeaderModule();
