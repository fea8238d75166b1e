import { showToastOfPage } from "@quarvel/frame/navigation/page-toast";
import { ToastIconType } from "@quarvel/ui/library/toast";
import { useEffect, useRef } from "react";
import { text } from "./texts";

/** A press on a button that can't go on yet says what is missing. The answer takes it back. */
export const tellObstacle = (title: string | undefined, body?: string): (() => void) =>
  showToastOfPage({ title, text: body, iconType: ToastIconType.ERROR_ALERT_ICON, showCloseButton: false });

/** Tells what is missing, until something else is. */
export function useObstacle(missing: string | undefined, tell = tellObstacle): () => void {
  const takeBack = useRef<() => void>(undefined);
  // biome-ignore lint/correctness/useExhaustiveDependencies: what was told of the former obstacle is untrue
  useEffect(() => () => takeBack.current?.(), [missing]);
  return () => {
    takeBack.current = tell(missing);
  };
}

/** What keeps any phone from being sold, whatever it is for. */
export const tellPhoneObstacle = (obstacle: "notLoaded" | "noPrice" | "soldOut"): void =>
  void tellObstacle(text(`buyingObstacles.${obstacle}`), text(`buyingObstacles.${obstacle}Text`));
