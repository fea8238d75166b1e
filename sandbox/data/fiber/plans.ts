/*
 * Lists the fiber plans with their selling points and turns each into the record that the plan
 * ring shows. Prices, speeds and names come from the shop's catalogue, and what is added here is
 * wording, icons and the add-ons page that follows. A plan passes through the stock filter first,
 * and then through the conversion, which takes in the language, the address and whether the page
 * is classic. The legal terms are built last, as HTML.
 */
import { formatCents } from "@quarvel/core/utils/pure";
import {
  FIBER_INCLUDED_SERVICES_URL,
  type FiberAddonsNavigationPageName,
} from "@quarvel/features/fiber/names";
import type { FiberPlan } from "@quarvel/features/fiber/product";
import { type Localized, speaking } from "../../frame/language";
import type { GuestCall } from "../../frame/routes";
import type { KnownAddress } from "../shop/addresses";
import { type InternetPlan, internetPlans } from "../shop/catalogue/internet";
import { AUTOPAY_CENTS } from "../shop/catalogue/plans";
import { isPlanSold } from "../shop/stock";

/**
 * One selling point, with an icon name for each of the two kinds of page.
 */
interface Benefit {
  text: Localized;
  /** In the words of the newer pages, and in those of the classic ones. */
  icon: string;
  classicIcon: string;
}

/**
 * Ties a catalogue plan to what only the fiber pages need. `plan` must be the catalogue's own
 * object, as `fiberPlan` compares it by identity.
 */
interface Details {
  plan: InternetPlan;
  benefits: Benefit[];
  /**
   * Where the guest goes on from the product page. It differs by plan, as Lumaro Pro is absent,
   * optional or included.
   */
  addonsPageName: FiberAddonsNavigationPageName;
}

/**
 * Four strings in a row: English, Spanish, newer icon, classic icon. The compiler cannot tell when
 * two of them are swapped.
 */
const benefit = (en: string, es: string, icon: string, classicIcon: string): Benefit => ({
  text: { en, es },
  icon,
  classicIcon,
});

/** In the order of the ring. */
export const fiberPlans: Details[] = [
  {
    plan: internetPlans.fiber300,
    benefits: [
      benefit("HD on several screens", "HD en varias pantallas", "PLAY_CIRCLE", "BINGE_STREAMING_ICON"),
      benefit("Up to 10 devices", "Hasta 10 dispositivos", "DEVICES", "MULTIPLE_DEVICES_ICON"),
      benefit("Quick uploads", "Subidas rápidas", "CLOUD_UPLOAD", "SHARING_ICON"),
    ],
    addonsPageName: "FiberAddonsNoLumaroPro",
  },
  {
    plan: internetPlans.fiber500,
    benefits: [
      benefit(
        "Calls that never freeze",
        "Llamadas que no se congelan",
        "TELEPRESENCE",
        "MULTIPLE_DEVICES_AT_ONCE_ICON",
      ),
      benefit("Games without lag", "Juegos sin retraso", "GAME_CONTROLLER", "GAMING_ICON"),
      benefit("4K on every screen", "4K en cada pantalla", "TV", "HD_STREAMING_ICON"),
    ],
    addonsPageName: "FiberAddonsOptionalLumaroPro",
  },
  {
    plan: internetPlans.fiber1000,
    benefits: [
      benefit("Everyone at once", "Todos a la vez", "PERSON_GROUP", "MULTIPLE_USERS_ICON"),
      benefit("A home full of devices", "Una casa llena de equipos", "TOTAL_HOME", "CONNECTED_HOME_ICON"),
      benefit("Our fastest fiber", "Nuestra fibra más rápida", "FIBER", "CUTTING_EDGE_TECH_ICON"),
    ],
    addonsPageName: "FiberAddonsIncludedLumaroPro",
  },
];

/** Without those that were taken out of the shop meanwhile. */
export const fiberPlansNow = (call: GuestCall) => fiberPlans.filter(({ plan }) => isPlanSold(call, plan));

/**
 * The middle one of the three, selected when the ring opens.
 */
export const DEFAULT_PLAN_ID = internetPlans.fiber500.id;

/**
 * Leaves out the cents, so it suits whole-dollar amounts: 6500 becomes "$65".
 */
const dollars = (cents: number) => `$${cents / 100}`;

/** A plan as the ring shows it. */
export function fiberPlan(
  call: GuestCall,
  { plan, benefits }: Details,
  { peculiarity, city }: KnownAddress,
  isClassic: boolean,
): FiberPlan {
  const say = speaking(call);
  const { id, name, downloadMbps, monthlyCents } = plan;
  // Groups thousands in the English way for both languages, so 1000 reads "1,000".
  const speed = downloadMbps.toLocaleString("en-US");
  const price = dollars(monthlyCents);
  // Only an address with local pricing gets this sentence. The price itself is the catalogue's in
  // either case.
  const localPrice =
    peculiarity === "localPricing"
      ? say(
          `This is the price in your part of ${city}; it may differ elsewhere.`,
          `Este es el precio en tu zona de ${city}; en otras puede ser distinto.`,
        )
      : undefined;
  // The catalogue price already has the discount taken off, which is why the text says "includes".
  const terms = say(
    `Price includes ${dollars(AUTOPAY_CENTS)} off with AutoPay.`,
    `El precio incluye ${dollars(AUTOPAY_CENTS)} menos con AutoPay.`,
  );
  // The newer page has no line of its own for it.
  const legalPlanText = localPrice && !isClassic ? `${terms} ${localPrice}` : terms;
  // `originalPrice` adds the AutoPay discount back to show the price without it: 6500 with a
  // discount of 1000, say, gives "$75". `isEligible` is false for the smallest plan only.
  // `legalPlanText` also serves as the label for screen readers, so the two stay alike.
  return {
    id,
    speed: `${speed} Mbps`,
    stationLabel: speed,
    accessibilityLabel: say(`${name}, ${price} a month`, `${name}, ${price} al mes`),
    price: monthlyCents / 100,
    originalPrice: dollars(monthlyCents + AUTOPAY_CENTS),
    billingRecurrence: "month",
    linkName: name,
    benefits: benefits.map(({ text, icon, classicIcon }) => ({
      title: text[call.language],
      iconId: isClassic ? classicIcon : icon,
    })),
    includedServices: {
      isEligible: plan !== internetPlans.fiber300,
      label: say(`See what comes with ${name}`, `Mira qué incluye ${name}`),
      nativeUrlPath: FIBER_INCLUDED_SERVICES_URL,
    },
    hyperLocalPricing: localPrice ? { disclaimer: localPrice } : undefined,
    legals: {
      legalPlanText,
      legalPlanOfferingLinkLabel: say("Offer details", "Detalles de la oferta"),
      legalModalHeader: say(`${name} terms`, `Términos de ${name}`),
      htmlDetails: termsOf(call, plan),
    },
    legalAccessibilityLabel: legalPlanText,
  };
}

/**
 * Returns one HTML string, with the texts translated piece by piece so that tags and links are
 * written only once.
 */
function termsOf(call: GuestCall, { name, downloadMbps, monthlyCents }: InternetPlan): string {
  const say = speaking(call);
  const price = formatCents(monthlyCents);
  // What the plan costs without AutoPay, not an earlier price.
  const former = formatCents(monthlyCents + AUTOPAY_CENTS);
  return `<h3>${name}</h3><p>${say(
    `${price} a month with AutoPay and paperless billing, else ${former}. Taxes are included. There is no annual contract and no data cap.`,
    `${price} al mes con AutoPay y factura electrónica; si no, ${former}. Impuestos incluidos. Sin contrato anual ni límite de datos.`,
  )}</p><p>${say(
    `Up to ${downloadMbps} Mbps down and up, measured at the gateway. Wi-Fi may be slower.`,
    `Hasta ${downloadMbps} Mbps de bajada y de subida, medidos en la puerta de enlace. El Wi-Fi puede ser más lento.`,
  )}</p><p>${say("Questions?", "¿Preguntas?")} <a href="tel:8005550142">800.555.0142</a> · <a href="${call.site}/legal/internet">${say(
    "All internet terms",
    "Todos los términos de internet",
  )}</a></p>`;
}
