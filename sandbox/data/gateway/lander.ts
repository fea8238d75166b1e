/*
 * Assembles the internet home page: the account and gateway status, and a list of cards in the
 * order they are built. Some cards are only a name, while others are filled here from the home,
 * its service state and the caller's language. The service state drives both the page's account
 * status and the notice on the gateway card, so the two agree within one answer.
 */
import type { InternetLander, LanderCard } from "@quarvel/features/home-network/lander";
import { ownAccount } from "../../frame/guards";
import { speaking } from "../../frame/language";
import type { Call } from "../../frame/routes";
import { setupCta } from "../activation/serviceCards";
import type { Home } from "../household/model";
import { canBeSetUp, isDeviceOnline, isUnitOnline, serviceStateOf } from "../household/status";
import { internetServiceOf } from "../services/internetServices";
import { supportFooter } from "./supportFooter";

export function internetLander(call: Call, home: Home): InternetLander {
  const say = speaking(call);
  const { ban } = home;
  // Kept apart from the gateway's own status below: the service can be active while the gateway is
  // offline, for instance when it has lost power.
  const state = serviceStateOf(call, home);
  const cards: LanderCard[] = [
    gatewayCard(call, home),
    controlCenter(call, home),
    { name: "WIFI_EQUIPMENT_CARD", data: { eyebrow: say("Wi-Fi equipment", "Equipos Wi-Fi"), ban } },
    { name: "SPEED_TEST_CARD", heading: say("Speed test", "Prueba de velocidad") },
    { name: "SERVICE_CHECKUP_CARD" },
    { name: "NETWORK_DATA_USAGE_CARD" },
    { name: "USAGE_METER_CARD" },
    supportTools(call),
    planCard(call, home),
    offers(call, home),
    { name: "SUPPORT_FOOTER_CARD", data: supportFooter(call) },
  ];
  // Only the states before installation and during suspension reach the account status. An outage
  // or a home on backup still counts as an active account, and the gateway card's notice tells
  // about it.
  return {
    accountStatus: state === "preInstall" || state === "suspended" ? state : "active",
    gatewayStatus: isUnitOnline(call, home, home.gateway) ? "online" : "offline",
    cards,
  };
}

/**
 * Shows the gateway under the name of the main Wi-Fi network, or under its own name if there is no
 * such network.
 */
function gatewayCard(call: Call, home: Home): LanderCard {
  const say = speaking(call);
  const { ban, gateway, networks } = home;
  const state = serviceStateOf(call, home);
  const online = isUnitOnline(call, home, gateway);
  // One notice for each service state, picked by key further down, so a new state needs an entry
  // here. All entries are worked out on each call, whichever is used. An active service has a
  // notice only while the gateway is offline.
  const notices = {
    active: online ? undefined : say("Check its power and its cables.", "Revisa la corriente y los cables."),
    preInstall: internetServiceOf(call, home).content,
    suspended: say("Your internet service is suspended.", "Tu servicio de internet está suspendido."),
    outage: say("There's an outage in your area.", "Hay una interrupción en tu zona."),
    onBackup: say("Your phone keeps your home online.", "Tu teléfono mantiene tu hogar en línea."),
  };
  // The link to the outage map follows the site's outage and not the service state, so a home on
  // backup gets it too. The setup part is filled in whatever the state, and offers a button only
  // if the account can be set up now.
  return {
    name: "INTERNET_GATEWAY_CARD",
    data: {
      ban,
      title: networks.MAIN?.ssid ?? gateway.name,
      subtitle: `${say("Gateway", "Puerta de enlace")} ${gateway.model}`,
      online,
      notice: notices[state],
      noticeCta: home.site.outage && {
        label: say("See the outage map", "Ver el mapa de interrupciones"),
        action: { screen: "OutageMap" },
      },
      setup: canBeSetUp(call, ownAccount(call.customer, ban))
        ? { title: say("Let's get you online", "Vamos a conectarte"), ...setupCta(call) }
        : { title: say("Your internet is on its way", "Tu internet está en camino") },
    },
  };
}

/**
 * The number of devices is counted afresh on each call and includes wired ones, since only being
 * online matters here.
 */
function controlCenter(call: Call, home: Home): LanderCard {
  const say = speaking(call);
  const count = home.devices.filter((device) => isDeviceOnline(call, home, device)).length;
  const items = [
    {
      id: "wifi",
      iconName: "Wifi",
      title: say("Manage Wi-Fi", "Administrar Wi-Fi"),
      description: say("Name, password and guests", "Nombre, contraseña e invitados"),
      action: { screen: "internetManageWifi" },
    },
    {
      id: "devices",
      iconName: "Devices",
      title: say("My devices", "Mis dispositivos"),
      description: say(`${count} connected`, `Conectados: ${count}`),
      action: { screen: "internetMyDevices" },
    },
  ];
  return {
    name: "CONTROL_CENTER_CARD",
    data: { eyebrow: say("Control center", "Centro de control"), items },
  };
}

/**
 * The same tools in the same order for everyone; only the labels vary, with the language. The
 * `type` values are what tells the tools apart, so they are not translated.
 */
function supportTools(call: Call): LanderCard {
  const say = speaking(call);
  return {
    name: "SUPPORT_TOOLS_CARD",
    data: {
      eyebrow: say("Support tools", "Herramientas de ayuda"),
      items: [
        {
          icon: "history",
          label: say("Restart gateway", "Reiniciar la puerta de enlace"),
          type: "REBOOT_ROUTER",
        },
        { icon: "meter", label: say("Test your speed", "Medir tu velocidad"), type: "SPEED_TEST" },
        {
          icon: "wrench",
          label: say("Troubleshoot Wi-Fi", "Resolver problemas de Wi-Fi"),
          type: "TROUBLESHOOT_WIFI",
        },
        {
          icon: "clipboard",
          label: say("Your support cases", "Tus casos de ayuda"),
          type: "CASE_MANAGEMENT",
        },
        {
          icon: "message",
          label: say("Create a case", "Abrir un caso"),
          type: "CASE_MANAGEMENT_CREATE_TICKETS",
        },
      ],
    },
  };
}

/**
 * `as const` keeps the type as the literal "URL" instead of any string, which a card's action
 * needs to be told apart from a screen. The path must start with a slash, as it is joined straight
 * to the site.
 */
const siteLink = ({ site }: Call, path: string) =>
  ({ link: { type: "URL", url: `${site}${path}` } }) as const;

/**
 * Name and speeds come from the home's site record, while the link leads to the plan page for the
 * account.
 */
function planCard(call: Call, { ban, site }: Home): LanderCard {
  const say = speaking(call);
  const { packageName, downloadMbps, uploadMbps } = site;
  return {
    name: "ASSOCIATED_PLAN_CARD",
    data: {
      ban,
      eyebrow: say("Your plan", "Tu plan"),
      title: packageName,
      text: say(
        `Up to ${downloadMbps} Mbps down and ${uploadMbps} Mbps up`,
        `Hasta ${downloadMbps} Mbps de bajada y ${uploadMbps} Mbps de subida`,
      ),
      action: siteLink(call, "/acctmgmt/internet/plan"),
    },
  };
}

/**
 * Suggests only what the customer seems to lack. Both offers are prepared first and then chosen
 * separately, so there may be two, one or none.
 */
function offers(call: Call, { extenders }: Home): LanderCard {
  const say = speaking(call);
  const fiber = {
    id: "fiber",
    iconName: "Fiber",
    title: say("Move up to fiber", "Pásate a la fibra"),
    description: say("See if it has reached your street.", "Mira si ya llegó a tu calle."),
    action: siteLink(call, "/internet/fiber"),
  };
  const coverage = {
    id: "coverage",
    iconName: "Extender",
    title: say("Wi-Fi in every room", "Wi-Fi en cada cuarto"),
    description: say("Extenders reach the far corners.", "Los extensores llegan a cada rincón."),
    action: siteLink(call, "/internet/extenders"),
  };
  // Fiber is left out for an account that already has it; an account without internet still sees
  // it. Coverage is offered with no extender or one, and goes away from the second on. If both
  // drop out, the card is still sent with an empty list.
  const cards = [
    ...(call.account.internet?.kind === "fiber" ? [] : [fiber]),
    ...(extenders.length > 1 ? [] : [coverage]),
  ];
  return { name: "INTERNET_FOR_YOU", data: { cards } };
}
