import { useNewest } from "@quarvel/core/utils/hooks";
import { useNavigation } from "@react-navigation/native";
import { useEffect } from "react";

/** Cancel, the back button and the back gesture. A sign-out resets the stack, and is never held up. */
const STEPS_BACK = ["GO_BACK", "POP", "POP_TO"];

/** With a press on the open tab, which also closes the pages over its first one. */
export const STEPS_BACK_AND_TAB = [...STEPS_BACK, "POP_TO_TOP"];

/** Asks `mayLeave` at each of these steps back from a page, or from the flow that it stands in. */
export function useBackGuard(mayLeave: () => boolean, steps = STEPS_BACK): void {
  const navigation = useNavigation();
  const newest = useNewest({ mayLeave, steps });
  useEffect(
    () =>
      navigation.addListener("beforeRemove", (event) => {
        const { mayLeave, steps } = newest.current;
        if (steps.includes(event.data.action.type) && !mayLeave()) event.preventDefault();
      }),
    [navigation, newest],
  );
}
