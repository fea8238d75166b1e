/*
 * Lists the scenes in which the More pages can be looked at: for several customers, for a guest
 * and after failed requests. A scene that names no customer is a guest's.
 */
import { API_ROUTES } from "@quarvel/core/config/routes";
import { renderScreen, type Scenes, type Situation } from "@quarvel/testing/screens";

const jane = { customer: "jane", flagSet: "new" } satisfies Situation;

/**
 * Answers each request for the tab's feed with 404, so the error page shows instead of the cards.
 */
const failedTab = (customer?: string) =>
  renderScreen("MoreTabScreen", {
    customer,
    flagSet: "new",
    prepare: (world) => world.haveFaults({ route: `GET ${API_ROUTES.SKELETON_PAGE.feed}/*`, status: 404 }),
  });

export default {
  failedTab: () => failedTab("jane"),
  failedGuestTab: () => failedTab(),
  tab: () => renderScreen("MoreTabScreen", jane),
  classic: () => renderScreen("MoreTabScreen", { customer: "cole", flagSet: "legacy" }),
  guest: () => renderScreen("MoreTabScreen", { flagSet: "new" }),
  async settings() {
    const app = await renderScreen("MoreTabSettings", jane);
    // Leaves the pointer on a row, so the scene shows its hovered state.
    await app.getByText("App permissions").hover();
  },
  policies: () => renderScreen("PolciesAndPermissions"),
  apps: () => renderScreen("MyQuarvelRnMoreApps", jane),
  failed: () =>
    renderScreen("GuestOptions", {
      faults: [{ route: `GET ${API_ROUTES.GENERAL.guestOptions}`, status: 404 }],
    }),
} satisfies Scenes;
