import type { WarrantyData } from "@quarvel/features/wireless/dashboard";
import { dayOf } from "../../frame/clock";
import type { Card } from "../../frame/pages";
import { dayText } from "../bills/words";
import { shownLine, toSite } from "../wireless-dashboard/linePage";
import { words } from "../wireless-dashboard/words";

const card: Card = (call) => {
  const { warrantyEndsOn } = shownLine(call);
  const say = words[call.language].warranty;
  const isActive = warrantyEndsOn >= dayOf(call);
  const day = dayText(warrantyEndsOn, call.language, { dateStyle: "medium" });
  return {
    status: isActive ? "active" : "outOfWarranty",
    labels: {
      title: say.title,
      warrantyStatusActive: say.active,
      warrantyStatusExpired: say.expired,
      coveredUntil: say.coveredUntil(day),
      warrantyExpiredLabel: say.endedOn(day),
    },
    action: isActive
      ? toSite(say.exchange, "Warranty_Exchange", "/support/warranty-exchange")
      : toSite(say.repair, "Repair_Options", "/support/repair-options"),
  } satisfies WarrantyData;
};

export default card;
