import type { InternetService } from "@quarvel/features/services/internet-cards";
import { ownAccount } from "../../frame/guards";
import { speaking } from "../../frame/language";
import type { Call } from "../../frame/routes";
import type { Home } from "../household/model";
import { isUnitOnline } from "../household/status";
import { linkClick } from "../services/reports";
import { deliveryOf, type SetupType } from "./activation";
import { pictureUrl } from "./pictures";

/** Opens the setup screen of this generation. */
function setupAction({ flags }: Call) {
  const screen = flags.SVC_ENABLE_HOME_DOMAIN ? "CSIPage" : "CSIModal";
  return { screen, analytics: { linkClick: linkClick("Start setup", screen) } };
}

/** The card's one row. */
function setupRow(call: Call, type: SetupType, label: string) {
  const navParams = call.flags.SVC_ENABLE_HOME_DOMAIN ? { flowType: type } : { type };
  return { action: undefined, ctas: [{ label, iconName: "Wrench", action: setupAction(call), navParams }] };
}

/** The same for the home's own page. Its screen begins with the gateway unless it is told otherwise. */
export const setupCta = (call: Call) => ({
  label: speaking(call)("Set up my gateway", "Instalar mi puerta de enlace"),
  action: setupAction(call),
});

export function gatewayReadyCard(call: Call): InternetService {
  const say = speaking(call);
  return {
    cardName: "CSI_READY",
    badgeInfo: say("Ready to set up", "Listo para instalar"),
    content: say(
      "Your gateway has arrived. Setting it up takes about 15 minutes.",
      "Tu puerta de enlace ya llegó. Instalarla toma unos 15 minutos.",
    ),
    ...setupRow(call, "GATEWAY", say("Set up my gateway", "Instalar mi puerta de enlace")),
  };
}

/** It stands below its home's own card, as long as there is a gateway to join. */
export function receivedExtenderCards(call: Call, home: Home): InternetService[] {
  const { hasExtender } = deliveryOf(call, ownAccount(call.customer, home.ban));
  if (!hasExtender || !isUnitOnline(call, home, home.gateway)) return [];
  const say = speaking(call);
  return [
    {
      cardName: "RECEIVED_EXTENDER",
      id: home.ban,
      serviceType: say("Your new extender is here", "Tu nuevo extensor ya llegó"),
      content: say("Let's find the best spot for it.", "Te ayudaremos a encontrar el mejor lugar."),
      fiberHub: pictureUrl(call, "extender"),
      ...setupRow(call, "EXTENDER", say("Set up my extender", "Instalar mi extensor")),
    },
  ];
}
