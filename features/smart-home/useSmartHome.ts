import { useSend } from "@quarvel/core/sending";
import { showToast } from "@quarvel/ui/library/toast";
import { createContext, useContext } from "react";
import type { SmartHome, SmartHomeChanges } from "./smartHome";
import { changeSmartHome } from "./state";
import { text } from "./texts";

/** The container draws its screens only once the home is there. */
export const SmartHomeContext = createContext<{ ban: string; home: SmartHome }>({
  ban: "",
  home: { state: "notSetUp" },
});

export const useSmartHome = () => useContext(SmartHomeContext);

/** Changes the home, and says so when that fails, also when the screen has been left meanwhile. */
export async function changeOrTell<Route extends keyof SmartHomeChanges>(
  ban: string,
  route: Route,
  body: SmartHomeChanges[Route],
) {
  // What the last try said no longer holds, and a success says nothing.
  showToast({ show: false });
  const result = await changeSmartHome(ban, route, body);
  if (result[0]) showToast({ title: text("tessaly.refused"), iconType: "error" });
  return result;
}

/** Sends one kind of change, one at a time. */
export function useChange<Route extends keyof SmartHomeChanges>(route: Route, onSent?: () => void) {
  const { ban } = useSmartHome();
  return useSend((body: SmartHomeChanges[Route]) => changeOrTell(ban, route, body), { onSent });
}
