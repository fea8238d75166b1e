import { useNewest } from "@quarvel/core/utils/hooks";
import { useNavigation } from "@react-navigation/native";
import { useEffect } from "react";

/** Cancel, the back button and the back gesture. A sign-out resets the stack, and is never held up. */
const STEPS_BACK = ["GO_BACK", "POP", "POP_TO"];

/** Asks `mayLeave` at each step back from a page, or from the flow that it stands in. */
export function useBackGuard(mayLeave: () => boolean): void {
  const navigation = useNavigation();
  const newest = useNewest(mayLeave);
  useEffect(
    () =>
      navigation.addListener("beforeRemove", (event) => {
        if (STEPS_BACK.includes(event.data.action.type) && !newest.current()) event.preventDefault();
      }),
    [navigation, newest],
  );
}
