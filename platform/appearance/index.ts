export {
  fontScale,
  isDark,
  measureInApp,
  useFontScale,
  useIsDark,
  useKeyboardHeight,
  useWindowSize,
  windowSize,
} from "./appearance";
export type { WindowSize } from "./types";
