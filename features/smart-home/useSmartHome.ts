import { mayHaveArrived } from "@quarvel/core/network";
import { type SendOptions, useSend } from "@quarvel/core/sending";
import { failureWords } from "@quarvel/frame/failure-words";
import { showToast } from "@quarvel/ui/library/toast";
import { createContext, useContext } from "react";
import { changeSmartHome } from "./changeSmartHome";
import type { SmartHome, SmartHomeChanges } from "./smartHome";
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
  change: SmartHomeChanges[Route],
) {
  // What the last try said no longer holds, and a success says nothing.
  showToast({ show: false });
  const result = await changeSmartHome(ban, route, change);
  const [error] = result;
  if (error) {
    showToast({ ...wordsOf(error), iconType: "error" });
  }
  return result;
}

function wordsOf(error: Error) {
  if (mayHaveArrived(error)) return failureWords("unknown");
  const reason = failureWords("refused", error);
  return reason ? { title: text("tessaly.notChanged"), ...reason } : { title: text("tessaly.refused") };
}

/** Sends one kind of change, one at a time. */
export function useChange<Route extends keyof SmartHomeChanges>(
  route: Route,
  options?: Pick<SendOptions<unknown, Error>, "onSent" | "isFinal">,
) {
  const { ban } = useSmartHome();
  return useSend((change: SmartHomeChanges[Route]) => changeOrTell(ban, route, change), options);
}
