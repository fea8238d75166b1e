import { createContext } from "react";

/** What a page tells all of its cards beyond their records. */
export const CardPropsContext = createContext<object | undefined>(undefined);
