export {
  fontScale,
  isDark,
  measureInApp,
  useFontScale,
  useIsDark,
  useWindowSize,
  windowSize,
} from "./appearance";
export type { WindowSize } from "./types";
