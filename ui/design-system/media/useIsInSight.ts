import { useReadAtFocus } from "@quarvel/core/utils/hooks";
import { onAppState } from "@quarvel/platform/app-state";
import { useEffect, useState } from "react";

/** Whether the customer has the app open and the component's page in front: a film plays for nobody else. */
export function useIsInSight(): boolean {
  const [isActive, setIsActive] = useState(true);
  useEffect(() => onAppState((state) => setIsActive(state === "active")), []);
  const isInFront = useReadAtFocus((navigation) => navigation?.isFocused() ?? true);
  return isActive && isInFront;
}
