export { fontScale, isDark, useFontScale, useIsDark, useWindowSize, windowSize } from "./appearance";
export type { WindowSize } from "./types";
