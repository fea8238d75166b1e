import { useOwnPage } from "@quarvel/frame/navigation/own-page";
import { STEPS_BACK_AND_TAB, useBackGuard } from "@quarvel/frame/navigation/stack";
import { useRef, useState } from "react";

export type LeaveQuestion = ReturnType<typeof useLeaveQuestion>;

/** Holds a screen with unsaved changes until the customer has answered, and while they are being saved. */
export function useLeaveQuestion(hasChanges: boolean, isSaving: boolean) {
  const { close } = useOwnPage();
  const [isAsked, setIsAsked] = useState(false);
  const isLeaving = useRef(false);

  useBackGuard(() => {
    if (!hasChanges || isLeaving.current) return true;
    if (!isSaving) setIsAsked(true);
    return false;
  }, STEPS_BACK_AND_TAB);

  return {
    isAsked,
    stay: () => setIsAsked(false),
    /** Closes the screen at once. */
    leave() {
      isLeaving.current = true;
      setIsAsked(false);
      close();
    },
  };
}
