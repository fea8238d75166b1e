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

export const showRefusal = () => showToast({ title: text("tessaly.refused"), iconType: "error" });

/** Sends one kind of change, one at a time, and says so when it fails. */
export function useChange<Route extends keyof SmartHomeChanges>(route: Route, onSent?: () => void) {
  const { ban } = useSmartHome();
  return useSend((body: SmartHomeChanges[Route]) => changeSmartHome(ban, route, body), {
    onSent,
    onFailed: showRefusal,
  });
}
