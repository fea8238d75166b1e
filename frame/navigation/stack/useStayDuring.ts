import { useNavigation } from "@react-navigation/native";
import { useEffect, useRef } from "react";

/** Cancel, the back button and the back gesture. A sign-out resets the stack, and is never held up. */
const STEPS_BACK = ["GO_BACK", "POP", "POP_TO"];

/** Keeps a page open while its change is under way, so that a failure finds it with all that was entered. */
export function useStayDuring() {
  const navigation = useNavigation();
  const isUnderWay = useRef(false);
  useEffect(
    () =>
      navigation.addListener("beforeRemove", (event) => {
        if (isUnderWay.current && STEPS_BACK.includes(event.data.action.type)) event.preventDefault();
      }),
    [navigation],
  );

  return <Outcome>(change: Promise<Outcome>): Promise<Outcome> => {
    isUnderWay.current = true;
    return change.finally(() => {
      isUnderWay.current = false;
    });
  };
}
