import { rootNavigation } from "@quarvel/frame/navigation/root";
import { showToast, type ToastRecord } from "@quarvel/ui/library/toast";

/** For what only this page can do something about: on the next one it would be in the way, or untrue by then. */
export function showToastOfPage(toast: ToastRecord): void {
  const page = rootNavigation.getCurrentRouteKey();
  const stopWatching = rootNavigation.addListener("state", () => {
    if (rootNavigation.getCurrentRouteKey() === page) return;
    stopWatching?.();
    showToast({ show: false });
  });
  showToast({
    ...toast,
    onGone(reason) {
      stopWatching?.();
      toast.onGone?.(reason);
    },
  });
}
