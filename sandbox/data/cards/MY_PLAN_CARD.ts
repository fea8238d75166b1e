/*
 * Describes the plan of the line in view: its features, monthly price, member benefits and the
 * links to change or cancel it. The features are sent once as a dictionary, and two lists of keys
 * refer to it.
 */
import type { PlanCardData } from "@quarvel/features/wireless/hub";
import type { Call } from "../../frame/routes";
import { costDetailsOf } from "../device-hub/costs";
import { perMonth, viewOf } from "../device-hub/view";
import { plans } from "../shop/catalogue/plans";

const CUSTOMER_SERVICE = "800-555-0100";
/**
 * The card lists the plan's first three features by key, while planDetails lists them all.
 */
const FEATURES_ON_THE_CARD = 3;

/**
 * A feature without a description gets an empty marker in its place, so every entry keeps both
 * fields.
 */
export default function card(call: Call): PlanCardData {
  const { line, account, state, say, link } = viewOf(call);
  const { language } = call;
  const { plan } = line;
  // Changing the plan and the hotspot hint need an active line, and the hint also needs the
  // starter plan. Cancelling is offered in any state.
  const isActive = state === "active";
  // Any membership but "appreciation" reads as Kindrel here, even a missing one. That does no
  // harm, as kindrelDetails is only built for an account with a membership.
  const programme = account.membership === "appreciation" ? "Appreciation" : "Kindrel";
  return {
    title: say("My plan", "Mi plan"),
    planName: plan.name[language],
    planFeaturesDictionary: Object.fromEntries(
      plan.features.map(({ key, title, description }) => [
        key,
        {
          title: title[language],
          description: description ? `<p>${description[language]}</p>` : "<empty />",
        },
      ]),
    ),
    featureKeys: plan.features
      .slice(0, FEATURES_ON_THE_CARD)
      .map(({ key }) => ({ featureKey: key, featureRudu: say("Included", "Incluido") })),
    kindrelDetails: account.membership && {
      subscriptionType: account.membership,
      planDetailsLabel: say(`${programme} member benefits`, `Beneficios de miembro ${programme}`),
      iconRuduTextTapToGo: programme,
    },
    mounthlyPaymentDetails: perMonth(call, plan.monthlyCents),
    contextMessage:
      isActive && plan.id === plans.starter.id
        ? {
            recommendationType: "C",
            title: say("Need a hotspot?", "¿Necesitas un hotspot?"),
            text: say(
              `${plans.premium.name.en} adds ${plans.premium.hotspotGb} GB of hotspot data and never slows down.`,
              `${plans.premium.name.es} suma ${plans.premium.hotspotGb} GB de hotspot y nunca baja la velocidad.`,
            ),
          }
        : undefined,
    planDetails: {
      header: plan.name[language],
      subHeader: say("What your plan includes", "Lo que incluye tu plan"),
      featureKeys: plan.features.map(({ key }) => key),
    },
    costDetails: costDetailsOf(call),
    changePlanCTA: isActive
      ? link("Change plan", "Cambiar de plan", "/acctmgmt/planconfigurator")
      : undefined,
    cancelServiceCTA: link("Cancel service", "Cancelar el servicio", "/support/cancel-service"),
    callServiceCTA: { phoneNumber: CUSTOMER_SERVICE },
  };
}
