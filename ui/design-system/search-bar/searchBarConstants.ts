import { getGeneratedTestID } from "@quarvel/core/utils/pure";

export const SearchSizeEnum = { SMALL: "sm", BASE: "base" } as const;

/** The inset of the container that the search bar sits in. */
export const PARENT_HORIZONTAL_PADDING = 24;

export const crossIconTestId = getGeneratedTestID("cross_icon", "searchbar");
