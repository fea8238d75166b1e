import { Live } from "@quarvel/core/config";
import { useEffect } from "react";

const isShown = new Live(false);

export const useIsFirstScreenShown = isShown.useValue;

/** Stands beside whatever is drawn first, and tells that it is there. */
export function FirstScreenMark() {
  useEffect(() => {
    isShown.value = true;
  }, []);
  return null;
}
