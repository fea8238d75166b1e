import { useNewest } from "@quarvel/core/utils/hooks";
import { useOwnPage } from "@quarvel/frame/navigation/own-page";
import { useNavigation } from "@react-navigation/native";
import { useEffect, useRef, useState } from "react";

/** The back button, the back gesture and a press on the tab. A sign-out resets the stack, and is never held up. */
const STEPS_BACK = ["GO_BACK", "POP", "POP_TO_TOP"];

export type LeaveQuestion = ReturnType<typeof useLeaveQuestion>;

/** Holds a screen with unsaved changes until the customer has answered, and while they are being saved. */
export function useLeaveQuestion(hasChanges: boolean, isSaving: boolean) {
  const navigation = useNavigation();
  const { close } = useOwnPage();
  const [isAsked, setIsAsked] = useState(false);
  const isLeaving = useRef(false);
  const newest = useNewest({ hasChanges, isSaving });

  useEffect(
    () =>
      navigation.addListener("beforeRemove", (event) => {
        const { hasChanges, isSaving } = newest.current;
        if (!hasChanges || isLeaving.current || !STEPS_BACK.includes(event.data.action.type)) return;
        event.preventDefault();
        if (!isSaving) setIsAsked(true);
      }),
    [navigation, newest],
  );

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
