import { rootNavigation } from "@quarvel/frame/navigation/root";
import { useEffect, useEffectEvent } from "react";

let closeWindow: (() => void) | undefined;

/**
 * The way out that the customer or a page takes: who closes the terms wants the checkout beneath. What the app closes by
 * itself, such as for a new session, it closes as a whole.
 */
export function closeInFront(): void {
  if (closeWindow) closeWindow();
  else rootNavigation.goBack();
}

/** Such a window goes first. */
export function useClosedFirst(isOpen: boolean, close: () => void): void {
  const closeNewest = useEffectEvent(close);
  useEffect(() => {
    if (!isOpen) return;
    closeWindow = () => closeNewest();
    return () => {
      closeWindow = undefined;
    };
  }, [isOpen]);
}
