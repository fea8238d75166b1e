/*
 * Lists the network units of the asked home, together with the words and reports for restarting
 * them. The gateway's status decides whether a restart is offered, while the state of the home's
 * service decides whether the units count as not yet installed.
 */
import type { HardwareData } from "@quarvel/features/internet/dashboard";
import { speaking } from "../../frame/language";
import type { Card } from "../../frame/pages";
import { serviceStateOf } from "../household/status";
import { DASHBOARD_PATH, statusOf, unitRecords } from "../internet/dashboard";
import { askedHome, clicked } from "../internet/home";

const card: Card = (call) => {
  const home = askedHome(call);
  const say = speaking(call);
  // RESTART is included so that the button stays while a restart is under way. With any other
  // status, such as OFFLINE, restartCta is undefined.
  const canRestart = ["ONLINE", "RESTART"].includes(statusOf(call, home, home.gateway));
  // The preInstall flag is the same for each unit, since it comes from the home. A unit that is
  // not the gateway is reported as an extender.
  const data: HardwareData = {
    ban: home.ban,
    title: say("Network hardware", "Equipos de red"),
    hardwareDevices: unitRecords(call, home).map((unit) => ({
      ...unit,
      preInstall: serviceStateOf(call, home) === "preInstall",
      ...clicked(unit.isRG ? "Gateway" : "Extender", `${DASHBOARD_PATH}/hardware`),
    })),
    labels: {
      online: say("Online", "En línea"),
      offline: say("Offline", "Sin conexión"),
      restarting: say("Restarting", "Reiniciando"),
      preInstall: say("Not installed yet", "Aún sin instalar"),
    },
    restartCta: canRestart
      ? {
          label: say("Restart network", "Reiniciar la red"),
          ...clicked("Restart network", `${DASHBOARD_PATH}/restart`),
        }
      : undefined,
    restartAnalytics: {
      restartNowClick: clicked("Restart now", DASHBOARD_PATH).analytics.linkClick,
      tryAgainClick: clicked("Try again", DASHBOARD_PATH).analytics.linkClick,
      networkFailImpression: { data: { contentFriendlyName: "Network still offline" } },
      extenderFailImpression: { data: { contentFriendlyName: "Extender still offline" } },
    },
  };
  return { data };
};

export default card;
