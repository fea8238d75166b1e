import { rootNavigation } from "@quarvel/frame/navigation/root";
import { showToast, type ToastRecord } from "@quarvel/ui/library/toast";

/**
 * For what only this page can do something about: on the next one it would be in the way, or untrue by then. The answer
 * takes it back earlier.
 */
export function showToastOfPage(toast: ToastRecord): () => void {
  const page = rootNavigation.getCurrentRouteKey();
  let isOver = false;
  const stopWatching = rootNavigation.addListener("state", () => {
    if (rootNavigation.getCurrentRouteKey() !== page) takeBack();
  });
  function end() {
    isOver = true;
    stopWatching?.();
  }
  function takeBack() {
    if (isOver) return;
    end();
    showToast({ show: false });
  }
  showToast({
    ...toast,
    onGone(reason) {
      end();
      toast.onGone?.(reason);
    },
  });
  return takeBack;
}
