/*
 * Supplies the cards on which a customer chooses a plan, worded in the language of the call, and
 * carries out the choice. The list of plans and the fact sheets take their details from the same
 * function, so their ids and bill codes agree. The ids handed out here come back in the request to
 * addPlan, which looks them up again, exchanges the services on the cart's line and answers with
 * the address of the cart at that line.
 */
import { centsToDecimal } from "@quarvel/core/utils/pure";
import type {
  AddPlanAnswer,
  AddPlanRequest,
  Plan,
  PlanFactSheetCardData,
  PlanPriceCardData,
  PlansOffersCardData,
  StrivoCardData,
} from "@quarvel/features/buying/plans";
import { speaking } from "../../frame/language";
import { type GuestCall, refuse } from "../../frame/routes";
import { lineInCart, replaceItems } from "./cart";
import { serviceItem } from "./catalogue/items";
import { AUTOPAY_CENTS, addOns, deviceProtection, plansOnSale, plans as sold } from "./catalogue/plans";
import { billCodeOf } from "./factSheets";
import { shopPictureUrl } from "./pictures";
import { CART_PATH } from "./site/parts";

/**
 * The same entry supplies the id that strivoData hands out and the one that addPlan compares with.
 */
const { strivo } = addOns;

/**
 * Cuts the cents only when they are zero: 10.00 becomes 10, while 10.50 stays as it is.
 */
const dollars = (cents: number) => centsToDecimal(cents).replace(/\.00$/, "");

/**
 * Keyed by the feature's key in the catalogue. A key that is missing here gets the icon Hotspot in
 * planOf.
 */
const ICONS: Record<string, string> = {
  fullSpeedData: "HighMeter",
  unlimitedData: "Unlimited",
  talkAndText: "Phone",
  "5g": "MobileTower",
};

/**
 * Expects the catalogue's own object, not a copy: starter and extra are recognised by identity,
 * and a copy would lose the notice about Strivo or the flag. The catalogue's price already has the
 * AutoPay discount in it, so the struck price is found by adding the discount back: 5000 cents
 * with a discount of 1000 show as 50.00 beside 60.00. The discount's terms spell out the $10, so
 * they have to change together with AUTOPAY_CENTS.
 */
function planOf(call: GuestCall, plan: (typeof plansOnSale)[number]): Plan {
  const say = speaking(call);
  const { language } = call;
  const isSmallest = plan === sold.starter;
  return {
    planDetails: {
      planName: plan.name[language],
      planOfferId: plan.id,
      planProductSku: `sku-${plan.id}`,
      billCode: billCodeOf(plan.id),
    },
    typeButtonLabel: plan.name[language].replace(/^\S+ /, ""),
    price: {
      dollar: "$",
      monthlyAmount: centsToDecimal(plan.monthlyCents),
      mo: say("/mo.", "/mes"),
      strikedAmount: centsToDecimal(plan.monthlyCents + AUTOPAY_CENTS),
    },
    promoFlag: plan === sold.extra ? { heading: say("Most chosen", "El más elegido") } : undefined,
    bannerImageUrl: shopPictureUrl(call, "planPoster"),
    planFeatures: plan.features.map(({ key, title, description }) => ({
      icon: ICONS[key] ?? "Hotspot",
      title: title[language],
      description: description?.[language],
    })),
    discounts: [
      {
        icon: "AutoPay",
        title: say("AutoPay and paperless billing", "AutoPay y factura electrónica"),
        discountAmount: { sign: "-", dollar: "$", amount: dollars(AUTOPAY_CENTS) },
      },
    ],
    discountTerms: say(
      "<h2>Discounts</h2><p>$10 off each month with AutoPay and paperless billing. It starts within two bills.</p>",
      "<h2>Descuentos</h2><p>$10 menos al mes con AutoPay y factura electrónica. Empieza en una o dos facturas.</p>",
    ),
    offerDetails: say(
      "<h2>Offer details</h2><p>The price holds for 24 months. Taxes and fees are extra. Data may be slower while the network is busy.</p>",
      "<h2>Detalles de la oferta</h2><p>El precio vale por 24 meses, más impuestos y cargos. Los datos pueden ser más lentos si la red está ocupada.</p>",
    ),
    longLegalPath: "offers/plan",
    addonsDetails: isSmallest
      ? {
          noAddOnLabels: {
            title: say("Heads up!", "¡Atención!"),
            subTitle: say(
              "This plan isn’t eligible for Quarvel Strivo.",
              "Este plan no permite Quarvel Strivo.",
            ),
          },
        }
      : undefined,
  };
}

/**
 * The plans appear in the order of plansOnSale, the same list in which addPlan looks up the chosen
 * id.
 */
export function plansData(call: GuestCall): PlansOffersCardData {
  const say = speaking(call);
  return {
    title: say("Choose a plan", "Elige un plan"),
    description: say(
      "Each line has its own. You can change it any month.",
      "Cada línea tiene el suyo. Puedes cambiarlo cualquier mes.",
    ),
    plans: plansOnSale.map((plan) => planOf(call, plan)),
    planGroupData: { offerId: "unlimited", skuId: "sku-unlimited", isLLP: false, isMnM: true },
    labels: {
      seeDiscountsLabel: say("See discounts", "Ver descuentos"),
      seeOfferDetailsLabel: say("See offer details", "Ver detalles de la oferta"),
      discountsTitle: say("Discounts", "Descuentos"),
    },
  };
}

export function priceData(call: GuestCall): PlanPriceCardData {
  const say = speaking(call);
  return {
    labels: {
      continueLabel: say("Continue", "Continuar"),
      todayLabel: say("today, plus tax", "hoy, más impuestos"),
      goToCartLabel: say("Go to Cart", "Ir al carrito"),
      missingPlanTitle: say("Choose a plan first", "Elige primero un plan"),
    },
    isAddOnsElligible: deviceProtection.monthlyCents > 0,
  };
}

/**
 * monthlyPrice is a number of dollars here, whereas planOf gives its prices as text. addOnOfferId
 * is the id that addPlan expects back when Strivo is wanted.
 */
export function strivoData(call: GuestCall): StrivoCardData {
  const say = speaking(call);
  return {
    strivoCardTitle: "Quarvel Strivo",
    imageSection: {
      title: say("Right of way for your data", "Prioridad para tus datos"),
      subtitle: say(
        "Stadiums, airports, rush hour: your phone goes first.",
        "Estadios, aeropuertos, horas pico: tu teléfono va primero.",
      ),
    },
    buttonsSection: {
      addStrivoButton: {
        title: say("Add Strivo", "Agregar Strivo"),
        price: {
          plusSign: "+",
          currency: "$",
          perMonth: say("/mo.", "/mes"),
          monthlyPrice: strivo.monthlyCents / 100,
        },
        taxesLabel: say("plus tax", "más impuestos"),
        seeOfferDetailsLabel: say("See Strivo details", "Ver detalles de Strivo"),
        seeOfferDetailsUrl: "offers/strivo",
      },
      noThanksButton: { title: say("No thanks", "No, gracias") },
    },
    productDataId: { addOnOfferId: strivo.id, addOnSkuId: `sku-${strivo.id}` },
    addOnExists: true,
  };
}

/**
 * Builds the whole plan and keeps just planDetails, so a sheet's bill code cannot differ from that
 * on the plan's own card.
 */
export function factSheetData(call: GuestCall): PlanFactSheetCardData {
  const say = speaking(call);
  return {
    plans: plansOnSale.map((plan) => ({ planDetails: planOf(call, plan).planDetails })),
    labels: {
      accessibilityCloseBtnLabel: say("Close the fact sheet", "Cerrar la hoja informativa"),
      accessibilityExpandSfsBtnLabel: say(
        "Show the fact sheet in full screen",
        "Ver la hoja informativa en pantalla completa",
      ),
    },
  };
}

/** Puts the plan on the line that the product page has added, in the place of one chosen before. */
export function addPlan(call: GuestCall): AddPlanAnswer {
  // The annotation checks nothing at run time. The line and the plan are looked up before the cart
  // is touched, so an unknown id leaves the line as it was.
  const { losgId, planOfferId, addOnOfferId }: AddPlanRequest = call.body;
  const line = lineInCart(call, losgId) ?? refuse(404, { error: { errorId: "NO_SUCH_LINE" } });
  // Searches what is on sale, not the whole catalogue: a plan that is no longer in plansOnSale
  // gets a 400.
  const plan = plansOnSale.find(({ id }) => id === planOfferId) ?? refuse(400);
  // The replacement below covers the whole kind addOn, so other add-ons have to be picked out
  // first and put back. Strivo is left out here because the request decides on it anew.
  const others = line.items.filter(({ kind, id }) => kind === "addOn" && id !== strivo.id);
  // Without Strivo's id in the request the line loses a Strivo chosen earlier; with it, the line
  // has it once, even if the same choice is sent twice.
  const extras = addOnOfferId === strivo.id ? [serviceItem("addOn", strivo)] : [];
  replaceItems(line, ["plan", "addOn"], [serviceItem("plan", plan), ...others, ...extras]);
  return { handOff: `${CART_PATH}?line=${line.id}` };
}
