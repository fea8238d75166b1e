/*
 * Builds the findings of an internet service checkup from the present state of a home. The answer
 * has one finding about the area, one about the equipment and, if a connected device is heard
 * badly, one about its signal, in that order. All of them read the same home and status helpers
 * and change nothing.
 */
import type { CheckupFinding, ServiceCheckup } from "@quarvel/features/home-network/gateway";
import { speaking } from "../../frame/language";
import type { Call } from "../../frame/routes";
import type { Home } from "../household/model";
import { isDeviceOnline, isRebooting, isUnitOnline, serviceStateOf } from "../household/status";

export const serviceCheckup = (call: Call, home: Home): ServiceCheckup => ({
  findings: [areaFinding(call, home), equipmentFinding(call, home), ...signalFindings(call, home)],
});

/**
 * Goes by the outage recorded for the site, and asks for the service state only to tell a home on
 * backup from one that is simply cut off.
 */
function areaFinding(call: Call, home: Home): CheckupFinding {
  const say = speaking(call);
  if (!home.site.outage) {
    return {
      iconType: "success",
      header: say("No outages in your area", "No hay interrupciones en tu zona"),
      message: say("Our network is working normally.", "Nuestra red funciona con normalidad."),
    };
  }
  const isOnBackup = serviceStateOf(call, home) === "onBackup";
  return {
    iconType: isOnBackup ? "wirelessNetwork" : "wrench",
    header: say("There's an outage in your area", "Hay una interrupción en tu zona"),
    message: isOnBackup
      ? say("Your phone keeps your home online meanwhile.", "Mientras tanto, tu teléfono conecta tu hogar.")
      : say("Our technicians are working on it.", "Nuestros técnicos están trabajando en ello."),
  };
}

function equipmentFinding(call: Call, home: Home): CheckupFinding {
  const say = speaking(call);
  // Comes before the look at single units, so that during an outage nobody is told to check
  // cables. A home on backup is not in this state and goes on to the unit checks.
  if (serviceStateOf(call, home) === "outage") {
    return {
      iconType: "thumbsUp",
      header: say("There's nothing for you to do", "No tienes que hacer nada"),
      message: say(
        "Your equipment connects by itself once the outage is over.",
        "Tus equipos se conectan solos cuando termine la interrupción.",
      ),
    };
  }
  // The gateway stands first, so when it and an extender are both offline, the gateway is the one
  // named.
  const away = [home.gateway, ...home.extenders].find((unit) => !isUnitOnline(call, home, unit));
  if (!away) {
    return {
      iconType: "thumbsUp",
      header: say("Your equipment looks good", "Tus equipos están bien"),
      message: say("Everything is online and up to date.", "Todo está en línea y actualizado."),
    };
  }
  // The gateway is asked as well as the offline unit: while it restarts, an extender that has
  // dropped out is reported as restarting, not as a fault of its own.
  if ([home.gateway, away].some((unit) => isRebooting(call, unit))) {
    return {
      iconType: "wifiOff",
      header: say("Your equipment is restarting", "Tus equipos se están reiniciando"),
      message: say("It takes a few minutes.", "Tarda unos minutos."),
    };
  }
  return {
    iconType: "wifiOff",
    header: say(`${away.name} is offline`, `${away.name} está sin conexión`),
    message: say("Check its power and its cables.", "Revisa la corriente y los cables."),
  };
}

function signalFindings(call: Call, home: Home): CheckupFinding[] {
  const say = speaking(call);
  // Only the first match is reported, however many devices are weak. A device without `wifi` never
  // matches, and one that is offline is passed over.
  const weak = home.devices.find(
    (device) => device.wifi?.strength === "weak" && isDeviceOnline(call, home, device),
  );
  if (!weak) return [];
  return [
    {
      iconType: "warning",
      header: say(`${weak.name} has a weak signal`, `${weak.name} tiene señal débil`),
      message: say(
        "Move it closer to the gateway or an extender.",
        "Acércalo a la puerta de enlace o a un extensor.",
      ),
      link: { label: say("See coverage in Domivo", "Ver la cobertura en Domivo"), card: "coverage" },
    },
  ];
}
