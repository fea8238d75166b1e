import { useAppSelector } from "@quarvel/core/store";
import { selectFiberUserSessionSelectedPlanId } from "@quarvel/features/fiber/flow";
import { useDeferredValue } from "react";

/** For cards that follow the chosen plan a moment later, so that ring and price keep up with the finger. */
export const useFollowedPlanId = (): string =>
  useDeferredValue(useAppSelector(selectFiberUserSessionSelectedPlanId));
