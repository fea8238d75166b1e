import type { WarrantyData } from "@quarvel/features/wireless/hub";
import { dayOf } from "../../frame/clock";
import type { Call } from "../../frame/routes";
import { viewOf } from "../device-hub/view";

export default function card(call: Call): WarrantyData {
  const { line, say, date } = viewOf(call);
  const end = date(line.warrantyEndsOn);
  const { maker } = line.device;
  return {
    header: say("Warranty", "Garantía"),
    description:
      line.warrantyEndsOn >= dayOf(call)
        ? say(`${maker} covers defects until ${end}.`, `${maker} cubre los defectos hasta el ${end}.`)
        : say(`The maker’s warranty ended on ${end}.`, `La garantía del fabricante terminó el ${end}.`),
  };
}
