import { usePoller } from "@quarvel/core/polling";
import { useAppDispatch } from "@quarvel/core/store";
import { TimeInMs } from "@quarvel/core/utils/pure";
import { ActivityTemplate } from "@quarvel/features/support/case-names";
import { fetchSuppportCaseList } from "@quarvel/features/support/case-service";
import type { SupportCase } from "@quarvel/features/support/state";
import { useIsFocused } from "@react-navigation/native";
import { useEffect } from "react";
import { activitiesOf } from "./ActivityCard";

/** While the customer had the last word, looks for the agent's answer for a short while. */
export function useAgentsAnswer(supportCase: SupportCase): void {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const [last] = activitiesOf(supportCase);
  const isAwaited = supportCase.status === "open" && last?.template === ActivityTemplate.CUSTOMER_RESPONSE;
  const unanswered = isFocused && isAwaited ? last.id : undefined;
  const poller = usePoller(
    {
      ask: () => dispatch(fetchSuppportCaseList()),
      onAnswer: () => {},
      intervalMs: 3 * TimeInMs.SECOND,
      timeoutMs: TimeInMs.MINUTE,
    },
    false,
  );
  // Each note gets a while of its own.
  useEffect(() => {
    if (unanswered) poller.start();
    return poller.stop;
  }, [poller, unanswered]);
}
