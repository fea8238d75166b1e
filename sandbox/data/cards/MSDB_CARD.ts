import type { MsdbCardData } from "@quarvel/features/account-overview/templates";
import { speaking } from "../../frame/language";
import type { Card } from "../../frame/pages";
import { reportsOf } from "../home/cardLink";
import { allLinesOf, lineState } from "../wireless/lines";

const card: Card = (call) => {
  const say = speaking(call);
  const lines = allLinesOf(call).filter((line) => lineState(call, line) === "active");
  if (lines.length === 0) return undefined;
  const blocking = lines.filter(({ addOns }) => addOns.some(({ id }) => id === "call-blocker"));
  const data: MsdbCardData = {
    securityDashboardOverview: {
      totalDevices: lines.length,
      ringmoat: { activeDevices: blocking.length },
      // The basic protection comes with every line.
      mobileSecurity: { activeDevices: lines.length },
    },
    redesignLabels: {
      vexlonCardSubtitle: say(
        "Vexlon keeps scams and threats away from your phones.",
        "Vexlon mantiene las estafas y las amenazas lejos de tus teléfonos.",
      ),
    },
  };
  const analytics = reportsOf("Security Card", "Mobile security", "/myquarvelapp/virtual/mobilesecurity");
  return { title: say("Mobile security", "Seguridad móvil"), data, analytics };
};

export default card;
