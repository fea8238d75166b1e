/*
 * Describes a home internet account for the hub, in the language of the call. planOf turns the
 * account's plan, extras, discounts and autopay change into priced lines, while internetFeed
 * supplies the texts and links around them and reads no prices. The two meet in the line types:
 * each lineType that planOf emits needs a title under the same key in costModal.groupTitles.
 * Amounts are held in cents and divided by 100 only as they enter a cost line.
 */
import type { InternetService } from "@quarvel/features/internet/details";
import type { InternetFeed } from "@quarvel/features/internet/hub";
import { speaking } from "../../frame/language";
import type { Call } from "../../frame/routes";
import type { Account } from "../customers";
import { supportFooter } from "../gateway/supportFooter";
import { homeOf } from "../household/households";
import { autopayChange, chargesOf, totalOf } from "../ledger/charges";
import { ledgerOf } from "../ledger/ledger";
import { linkClick, pageReport } from "../services/reports";
import { extrasAt, planAt } from "../shop/catalogue/internet";
import { COVERAGE_EXTRAS, coverageOf } from "./home";

/** What the hub shows of a fixed-wireless account. Its lines add up to what the ledger bills. */
export function planOf(call: Call, account: Account): InternetService {
  const say = speaking(call);
  const home = homeOf(call, account);
  const { packageName, downloadMbps } = home.site;
  // These texts go into the HTML of planHighlights as they are, so an ampersand has to be written
  // as an entity.
  const highlights = [
    say(`Speeds up to ${downloadMbps} Mbps`, `Velocidad de hasta ${downloadMbps} Mbps`),
    say("Unlimited data &amp; no annual contract", "Datos ilimitados y sin contrato anual"),
    say("Wi-Fi gateway included", "Puerta de enlace Wi-Fi incluida"),
  ];
  // The default for listCents reads monthlyCents, so the order in this pattern matters. With a
  // list price of 6000 and a monthly price of 5000, the plan line shows 60 and the discount line
  // -10, which add up to 50. Without a list price both lines still appear, the discount at 0. An
  // account without internet gets 0 for both.
  const { monthlyCents = 0, listCents = monthlyCents } = account.internet ? planAt(account.internet) : {};
  const extras = account.internet ? extrasAt(account.internet) : [];
  const isCoverage = ({ id }: { id: string }) => COVERAGE_EXTRAS.includes(id);
  // The coverage extras are summed here for a single line, and the cost lines below filter them
  // out of the other extras; dropping either step would lose them or count them twice.
  const coverageCents = totalOf(extras.filter(isCoverage));
  // Extenders alone can make the coverage active, and the line then shows 0 if the account has no
  // coverage extra.
  const addOns = [
    { name: say("Internet security", "Seguridad de internet"), cents: 0 },
    ...(coverageOf(call, home).isActive
      ? [{ name: "Extended Wi-Fi Coverage Service", cents: coverageCents }]
      : []),
  ];
  // Membership changes only the wording of the discount; its amount comes from the two plan
  // prices.
  const discount =
    account.membership === "kindrel"
      ? { lineName: say("Kindrel discount", "Descuento Kindrel"), discountName: "KRL" }
      : { lineName: say("Online order discount", "Descuento por pedido en línea") };
  // addOns carries names without prices, and only the security and coverage entries. Other extras
  // appear in costLines alone. The autopay change can go either way: below zero it is grouped with
  // the discounts, otherwise with the add-ons.
  return {
    planHighlights: `<ul>${highlights.map((highlight) => `<li>${highlight}</li>`).join("")}</ul>`,
    addOns: addOns.map(({ name }) => ({ name })),
    costLines: [
      {
        lineType: "PLAN",
        lineName: packageName,
        linePrice: listCents / 100,
      },
      ...[
        ...addOns,
        ...extras
          .filter((extra) => !isCoverage(extra))
          .map(({ name, cents }) => ({ name: name[call.language], cents })),
      ].map(({ name, cents }) => ({
        lineType: "ADDONS" as const,
        lineName: name,
        linePrice: cents / 100,
      })),
      { lineType: "DISCOUNTS", ...discount, linePrice: (monthlyCents - listCents) / 100 },
      ...autopayChange(ledgerOf(call, account), chargesOf(call, account)).map(({ name, cents }) => ({
        lineType: cents < 0 ? ("DISCOUNTS" as const) : ("ADDONS" as const),
        lineName: name[call.language],
        linePrice: cents / 100,
      })),
    ],
    equipment: [home.gateway, ...home.extenders].map(({ name, model, serialNo }) => ({
      name,
      description: `${model} · ${serialNo}`,
    })),
  };
}

export function internetFeed(call: Call): InternetFeed {
  const say = speaking(call);
  // The name passed here is the English one, so presses are reported alike in both languages.
  const toPage = (name: string, url: string) => ({
    url,
    requiresAuth: true,
    analytics: linkClick(name, url),
  });
  // The title follows the customer's language while the analytics keep the English text. The const
  // assertion keeps navigationType a literal instead of widening it to string.
  const native = (pageKey: string, iconName: string, en: string, es: string) =>
    ({
      navigationType: "native",
      pageKey,
      iconName,
      title: say(en, es),
      analytics: linkClick(en, pageKey),
    }) as const;
  return {
    ...pageReport("Internet Hub", "services/internet/hub"),
    addOnsEyebrow: say("Add-ons", "Servicios adicionales"),
    costEyebrow: say("Monthly cost", "Costo mensual"),
    perMonthText: say("per month", "al mes"),
    costLink: {
      label: say("See cost details", "Ver el desglose"),
      analytics: linkClick("See cost details", "/myquarvelapp/virtual/services/internet/cost"),
    },
    costModal: {
      ...pageReport("Internet Cost", "services/internet/cost"),
      title: say("Cost details", "Desglose del costo"),
      groupTitles: {
        PLAN: "Plan",
        ADDONS: say("Add-ons", "Servicios adicionales"),
        DISCOUNTS: say("Discounts", "Descuentos"),
      },
      totalText: say("Total per month", "Total al mes"),
      legalText: say(
        "Taxes are included, one-time charges are not.",
        "Incluye impuestos, pero no cargos únicos.",
      ),
    },
    equipmentEyebrow: say("Equipment", "Equipos"),
    suspensionTitles: {
      scheduled: say("Suspension scheduled", "Suspensión programada"),
      suspended: say("Your service is suspended", "Tu servicio está suspendido"),
    },
    restoreService: {
      label: say("End the suspension", "Terminar la suspensión"),
      action: toPage("End the suspension", "/acctmgmt/internet/suspension"),
    },
    supportEyebrow: say("Manage and get help", "Administración y ayuda"),
    supportLinks: [
      native("SuspendService", "PauseCircle", "Suspend service", "Suspender el servicio"),
      native("Devices", "Devices", "Wi-Fi and devices", "Wi-Fi y dispositivos"),
      native("PaymentHistoryPage", "Bill", "Payment history", "Historial de pagos"),
      {
        navigationType: "web",
        iconName: "Truck",
        title: say("Move your service", "Trasladar tu servicio"),
        ...toPage("Move your service", "/internet/moving"),
      },
    ],
    changePlanButtonText: say("Change plan", "Cambiar de plan"),
    changePlanAction: toPage("Change plan", "/acctmgmt/internet/plan"),
    cancelServiceButtonText: say("Cancel service", "Cancelar el servicio"),
    cancelServiceAction: toPage("Cancel service", "/acctmgmt/internet/cancel"),
    footer: supportFooter(call),
    broadbandNote: say(
      "Speeds vary with the signal at your address and with how busy the network is.",
      "La velocidad varía según la señal en tu dirección y el uso de la red.",
    ),
  };
}
