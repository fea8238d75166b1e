import { until } from "@quarvel/core/utils/pure";
import type { LinkDescriptor } from "@quarvel/frame/navigation/links";
import { countOfTellings } from "@quarvel/frame/web/in-focus";
import { webService } from "@quarvel/frame/web/service";
import { useEffect, useEffectEvent, useRef, useState } from "react";

/**
 * Whether the site knows which account the page is about. What was opened in between may have been about another one:
 * then the page stays away until the site was told. Else it is back at once, also on an account that the customer has
 * chosen on the site itself. Another try tells again.
 */
export function useSiteAccount(
  link: LinkDescriptor | undefined,
  isFocused: boolean,
  tries: number,
): "telling" | "told" | "failed" {
  const [state, setState] = useState<"telling" | "told" | "failed">(isFocused ? "told" : "telling");
  const tellingsBefore = useRef(0);

  const leave = useEffectEvent(() => {
    if (state === "told") tellingsBefore.current = countOfTellings();
    setState("telling");
  });
  const tell = useEffectEvent(async () => {
    if (state === "told" || !link || tellingsBefore.current === countOfTellings()) return true;
    setState("telling");
    return webService.putInFocus(link);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: another try tells again
  useEffect(() => {
    if (!isFocused) return leave();
    let isCurrent = true;
    until(tell()).then(([, isTold]) => {
      if (isCurrent) setState(isTold ? "told" : "failed");
    });
    return () => {
      isCurrent = false;
    };
  }, [isFocused, tries]);

  return state;
}
