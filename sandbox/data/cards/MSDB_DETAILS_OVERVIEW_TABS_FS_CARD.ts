/*
 * Heads the page of one phone with its owner's name and number, above two tabs.
 */
import type { OverviewTabsData } from "@quarvel/features/security/device-details";
import type { Card } from "../../frame/pages";
import { shownNumber } from "../device-hub/view";
import { phoneViewOf } from "../protection/view";

const card: Card = (call): OverviewTabsData | undefined => {
  const view = phoneViewOf(call);
  // No phone in view, no header. The tab ids stay the same in both languages; only the labels
  // change.
  if (!view) return undefined;
  const { line, say } = view;
  return {
    nickname: say(`${line.name}’s phone`, `Teléfono de ${line.name}`),
    lineNumber: shownNumber(line),
    tabs: [
      { id: "calls", label: say("Calls", "Llamadas") },
      { id: "phone", label: say("Phone", "Teléfono") },
    ],
  };
};

export default card;
