import { type ComponentType, createContext } from "react";

/** How controls look on the header that draws them: a screen's builder doesn't know which one that is. */
export interface HeaderLook {
  /** Of texts and icons; the page's own colours where it is missing. */
  color?: string;
  BackIcon?: ComponentType;
}

export const HeaderLookContext = createContext<HeaderLook>({});
