/*
 * Sets up the benefits screens in the states worth looking at, one function for each scene. The
 * hub scenes share a customer and a flag set, which a scene can override, since its own situation
 * is spread last.
 */
import { API_ROUTES } from "@quarvel/core/config/routes";
import { renderScreen, type Scenes, type Situation } from "@quarvel/testing/screens";

const jane = { customer: "jane", flagSet: "new" } satisfies Situation;
const route = `POST ${API_ROUTES.BENEFITS_HUB.benefitsV2HubUrl}`;

const hub = (situation?: Situation) => renderScreen("BENEFITS_HUB_ROOT_MODAL", { ...jane, ...situation });

export default {
  hub: () => hub(),
  appreciation: () => hub({ customer: "dana" }),
  noMember: () => hub({ customer: "ravi" }),
  // Holds the hub's answer back for ten seconds, so that the loading state stays on screen.
  loading: () => renderScreen("BENEFITS_MODAL", { ...jane, faults: [{ route, delayMs: 10_000 }] }),
  terms: () => renderScreen("Terms&Conditions", jane),
  modal: () => renderScreen("BENEFITS_MODAL", jane),
  home: () => renderScreen("MainPage", { ...jane, customer: "dana" }),
  page: () => renderScreen("KINDREL_BENEFITS_PAGE", { customer: "jane" }),
  async pageTerms() {
    const app = await renderScreen("KINDREL_BENEFITS_PAGE", jane);
    await app.getByText("See terms and conditions").click();
  },
} satisfies Scenes;
