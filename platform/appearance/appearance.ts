import type { WindowSize } from "./types";

export declare function isDark(): boolean;
/** Draws again when the customer changes the colour scheme. */
export declare function useIsDark(): boolean;
/** How much larger than normal the customer wants text; 1 is normal. */
export declare function fontScale(): number;
export declare function useFontScale(): number;
/** The space that the app is drawn in. */
export declare function windowSize(): WindowSize;
export declare function useWindowSize(): WindowSize;
