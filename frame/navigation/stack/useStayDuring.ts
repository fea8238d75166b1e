import { useRef } from "react";
import { STEPS_BACK_AND_TAB, useBackGuard } from "./useBackGuard";

/** Keeps a page open while its change is under way, so that a failure finds it with all that was entered. */
export function useStayDuring() {
  const isUnderWay = useRef(false);
  useBackGuard(() => !isUnderWay.current, STEPS_BACK_AND_TAB);

  return <Outcome>(change: Promise<Outcome>): Promise<Outcome> => {
    isUnderWay.current = true;
    return change.finally(() => {
      isUnderWay.current = false;
    });
  };
}
