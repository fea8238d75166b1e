/*
 * Tells until when the maker covers the selected line's device, or that the cover has ended.
 * Without an end date the shared text for devices brought along is used.
 */
import type { WarrantyData } from "@quarvel/features/wireless/hub";
import { dayOf } from "../../frame/clock";
import type { Call } from "../../frame/routes";
import { viewOf } from "../device-hub/view";
import { words } from "../wireless-dashboard/words";

export default function card(call: Call): WarrantyData {
  const { line, say, date } = viewOf(call);
  const { device, warrantyEndsOn } = line;
  const header = say("Warranty", "Garantía");
  if (!warrantyEndsOn) return { header, description: words[call.language].warranty.broughtAlong };
  const end = date(warrantyEndsOn);
  const { maker } = device;
  // The end date itself still counts as covered: a warranty that ends today reads "until", and
  // "ended" from tomorrow on.
  return {
    header,
    description:
      warrantyEndsOn >= dayOf(call)
        ? say(`${maker} covers defects until ${end}.`, `${maker} cubre los defectos hasta el ${end}.`)
        : say(`The maker’s warranty ended on ${end}.`, `La garantía del fabricante terminó el ${end}.`),
  };
}
