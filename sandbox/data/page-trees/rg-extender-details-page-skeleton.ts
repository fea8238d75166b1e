/*
 * Builds the page for one gateway or extender: a header with a restart button, a block of device
 * facts and the list of connected devices. The page function resolves the home and unit from the
 * call once and hands the same pair to each builder, so the three bands describe the same device.
 * Their cards share one list of reload events.
 */
import type { DeviceInfoData, UnitHeaderData } from "@quarvel/features/internet/dashboard";
import { InternetDashboardCards as Cards } from "@quarvel/features/internet/names";
import { speaking } from "../../frame/language";
import type { TreePage } from "../../frame/pages";
import type { Call } from "../../frame/routes";
import type { Home, Unit } from "../household/model";
import { askedUnit, connectedDevices, DASHBOARD_PATH, statusOf, unitRecords } from "../internet/dashboard";
import { addressOf, clicked } from "../internet/home";
import { reloadedAfter } from "../services/reloading";
import { pageReport } from "../services/reports";
import { band } from "../wireless-dashboard/linePage";

/**
 * The status drives the optional parts: OFFLINE gives a hint and no button, ONLINE or RESTART a
 * button and no hint, and any other status neither. The unit record is matched by macId and is
 * undefined when none matches.
 */
function header(call: Call, home: Home, unit: Unit): UnitHeaderData {
  const say = speaking(call);
  const status = statusOf(call, home, unit);
  // The gateway is recognized by object identity, so unit must be the very object held in
  // home.gateway; a copy would get the extender's label.
  const label =
    unit === home.gateway
      ? say("Restart gateway", "Reiniciar la puerta de enlace")
      : say("Restart extender", "Reiniciar el extensor");
  return {
    ban: home.ban,
    unit: unitRecords(call, home).find(({ macId }) => macId === unit.macId),
    status,
    description:
      status === "OFFLINE" ? say("Check that it's plugged in.", "Revisa que esté enchufado.") : undefined,
    restartCta: ["ONLINE", "RESTART"].includes(status)
      ? { label, ...clicked("Restart", `${DASHBOARD_PATH}/restart`) }
      : undefined,
  };
}

/**
 * Street and Wi-Fi name are read with optional chaining, so a home without an address or a MAIN
 * network gets undefined values while the labels stay.
 */
function info(call: Call, home: Home, unit: Unit): DeviceInfoData {
  const say = speaking(call);
  return {
    title: say("Device information", "Información del equipo"),
    location: { label: say("Location", "Ubicación"), value: addressOf(call, home)?.street },
    details: [
      { label: say("Model", "Modelo"), value: unit.model },
      { label: say("Serial number", "Número de serie"), value: unit.serialNo },
    ],
    advanced: {
      label: say("Advanced details", "Detalles avanzados"),
      details: [
        { label: say("MAC address", "Dirección MAC"), value: unit.macId },
        { label: say("Wi-Fi name", "Nombre del Wi-Fi"), value: home.networks.MAIN?.ssid },
      ],
    },
  };
}

const EVENTS = ["RG_REBOOT_OCCURRED", "DEVICE_AND_PROFILE_UPDATE_EVENT"];

const alone = (name: string, data: object) => ({
  id: name,
  title: undefined,
  cards: [{ id: 1, ...reloadedAfter(name, EVENTS), data: { ...data } }],
});

const page: TreePage = (call) => {
  const { home, unit } = askedUnit(call);
  return {
    sections: [
      band("unit", "White", alone(Cards.RG_EXTENDER_DETAILS_HEADER_CARD, header(call, home, unit))),
      band("info", "Gray", alone(Cards.RG_EXTENDER_DEVICE_INFO_CARD, info(call, home, unit))),
      band(
        "devices",
        "Blue",
        alone(Cards.INTERNET_DASHBOARD_CONNECTED_DEVICES_CARD, connectedDevices(call, home, unit)),
      ),
    ],
    analytics: pageReport("Gateway and Extender Details", `${DASHBOARD_PATH}/hardware`),
  };
};

export default page;
