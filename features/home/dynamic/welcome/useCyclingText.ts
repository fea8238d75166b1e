import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { useIsFocused } from "@react-navigation/native";
import { useEffect, useState } from "react";
import { type Greeting, getIsFirstTimeInDynamicHome } from "./greetings";

type Visit = "unread" | "first" | "later" | "unknown";

/** Steps through the greetings on a first visit. The newest of the page's welcome messages goes before them all. */
export function useCyclingText(
  intervalMs: number,
  greetings: Greeting[],
  welcomeMessages: Iterable<Greeting> = [],
): Greeting | undefined {
  const showsMessages = useFeatureFlagEnabled("SVC_DYNAMIC_HOME_SHOW_PRIORITY_MESSAGES");
  const isFocused = useIsFocused();
  const [visit, setVisit] = useState<Visit>("unread");
  const [index, setIndex] = useState(0);

  useEffect(() => {
    if (!isFocused) return;
    void getIsFirstTimeInDynamicHome().then((isFirst) => {
      if (isFirst === undefined) setVisit("unknown");
      else setVisit(isFirst ? "first" : "later");
    });
  }, [isFocused]);

  const goesOn = isFocused && visit === "first" && index + 1 < greetings.length;
  useEffect(() => {
    if (!goesOn) return;
    const timer = setInterval(() => setIndex((shown) => shown + 1), intervalMs);
    return () => clearInterval(timer);
  }, [goesOn, intervalMs]);

  const message = showsMessages ? [...welcomeMessages].at(-1) : undefined;
  // Until the visit is known no greeting shows: the first one would flash up on every later visit.
  if (message || visit === "unread") return message;
  return visit === "later" ? greetings.at(-1) : greetings[index];
}
