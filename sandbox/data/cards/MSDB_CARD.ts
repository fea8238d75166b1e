/*
 * Shows the security overview of the customer's devices, titled in their language and with reports
 * that name the mobile security page.
 */
import type { MsdbCardData } from "@quarvel/features/account-overview/templates";
import { speaking } from "../../frame/language";
import type { Card } from "../../frame/pages";
import { reportsOf } from "../home/cardLink";
import { protectionLabels } from "../protection/labels";
import { overviewOf } from "../protection/modalData";

const card: Card = (call) => {
  const securityDashboardOverview = overviewOf(call);
  // A count of zero ends here, so a customer without devices gets no card.
  if (!securityDashboardOverview.totalDevices) return undefined;
  // Only this one label of the redesign set is passed on.
  const { vexlonCardSubtitle } = protectionLabels[call.language].redesign;
  const data: MsdbCardData = { securityDashboardOverview, redesignLabels: { vexlonCardSubtitle } };
  const analytics = reportsOf("Security Card", "Mobile security", "/myquarvelapp/virtual/mobile-security");
  return { title: speaking(call)("Mobile security", "Seguridad móvil"), data, analytics };
};

export default card;
