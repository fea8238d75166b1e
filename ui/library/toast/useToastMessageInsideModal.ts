import type { ToastFunctions } from "@quarvel/ui/library/toast-model";
import { useCallback, useRef } from "react";

/**
 * For the owner of a modal: hand the setter to the modal, and the reference holds the functions that show
 * toasts inside it. They are missing until the modal's content is on screen.
 */
export function useToastMessageInsideModal() {
  const functions = useRef<Partial<ToastFunctions>>({});
  const setFunctions = useCallback((given: Partial<ToastFunctions>) => {
    functions.current = { ...functions.current, ...given };
  }, []);
  return [functions, setFunctions] as const;
}
