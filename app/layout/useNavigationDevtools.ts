import { IS_ANDROID } from "@quarvel/core/utils/pure";
import type { rootNavigationRef } from "@quarvel/frame/navigation/root";
import { useReduxDevToolsExtension } from "@react-navigation/devtools";

/** Shows navigation beside the store in the developer tools, which only Android's debugger has. */
export const useNavigationDevtools: (navigationRef: typeof rootNavigationRef) => void = IS_ANDROID
  ? useReduxDevToolsExtension
  : () => {};
