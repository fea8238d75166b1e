import type { PageRequest } from "@quarvel/frame/pages/page-builder/registry";
import { createContext } from "react";

/** How the page was asked for: a card that is fetched again is put back there. */
export const PageRequestContext = createContext<PageRequest | undefined>(undefined);
