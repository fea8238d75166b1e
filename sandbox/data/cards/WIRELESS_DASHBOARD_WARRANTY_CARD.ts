/*
 * Builds the warranty panel for the line being shown. Without an end date the line is
 * "notCovered"; otherwise the date makes it "active" or "outOfWarranty". The repair link is made
 * up front because two of these outcomes share it, while an active warranty links to an exchange.
 */
import type { WarrantyData } from "@quarvel/features/wireless/dashboard";
import { dayOf } from "../../frame/clock";
import type { Card } from "../../frame/pages";
import { dayText } from "../bills/words";
import { shownLine, toSite } from "../wireless-dashboard/linePage";
import { words } from "../wireless-dashboard/words";

const card: Card = (call) => {
  const { warrantyEndsOn } = shownLine(call);
  const say = words[call.language].warranty;
  const repair = toSite(say.repair, "Repair_Options", "/support/repair-options");
  if (!warrantyEndsOn)
    return {
      status: "notCovered",
      labels: { title: say.title, warrantyInactiveLabel: say.broughtAlong },
      action: repair,
    } satisfies WarrantyData;
  // The last day still counts: a warranty that ends on the call's own day is active.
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
    action: isActive ? toSite(say.exchange, "Warranty_Exchange", "/support/warranty-exchange") : repair,
  } satisfies WarrantyData;
};

export default card;
