import { API_ROUTES } from "@quarvel/core/config/routes";
import { renderBuilderCard, renderScreen, type Scenes, type Situation } from "@quarvel/testing/screens";

const NO_SECTIONS = { route: `GET ${API_ROUTES.SKELETON_PAGE.feed}/*page`, body: { sections: [] } };

const PAGE = "services-lander-skeleton";

async function services(situation: Situation, fault?: { status?: number; delayMs?: number }) {
  const app = await renderScreen("MainPage", situation);
  if (fault) await app.haveFaults({ route: "GET /msapi/*", ...fault });
  await app.getByRole("tab", { name: "Services" }).click();
  return app;
}

const card = (name: string, situation?: Situation) =>
  renderBuilderCard(name, { page: PAGE, customer: "jane", ...situation });

export default {
  jane: () => services({ customer: "jane" }),
  business: () => services({ customer: "studio" }),
  prepaid: () => services({ customer: "luis" }),
  suspended: () => services({ customer: "omar" }),
  homes: () => services({ customer: "ravi" }),
  everyState: () => card("INTERNET_SERVICE_CARD", { customer: "wes" }),
  loading: () => services({ customer: "jane" }, { delayMs: 20_000 }),
  failed: () => services({ customer: "jane" }, { status: 404 }),
  outage: () => card("INTERNET_SERVICE_CARD", { customer: "otto" }),
  backup: () =>
    card("INTERNET_SERVICE_CARD", {
      prepare: (world) => world.control("household", { outage: "point", onBackup: true }),
    }),
  async devices() {
    const app = await card("INTERNET_SERVICE_CARD");
    await app.getByRole("button", { name: /devices connected/ }).click();
  },
  async addALine() {
    const app = await card("WIRELESS_ADD_A_LINE_CARD");
    await app.getByRole("button", { name: "Add a line" }).click();
  },
  classic: () => services({ customer: "jane", flagSet: "legacy" }),
  classicHomes: () => services({ customer: "wes", flagSet: "legacy" }),
  classicPrepaid: () => services({ customer: "luis", flagSet: "legacy" }),
  classicBusiness: () => services({ customer: "studio", flagSet: "new" }),
  classicLoading: () => services({ customer: "jane", flagSet: "legacy" }, { delayMs: 20_000 }),
  reactivate: () => services({ customer: "omar", flagSet: "legacy" }),
  empty: () => services({ customer: "jane", flagSet: "legacy", faults: [NO_SECTIONS] }),
  notActive: () => services({ customer: "nell", flagSet: "legacy" }),
} satisfies Scenes;
