import { type Bench, renderScreen, type Scenes } from "@quarvel/testing/screens";

const EITHER_SIM = "004402110000019";
const ONLY_ESIM = "004402110000027";
const BLOCKED = "004402110000043";
const EID = "89001000000000000000000000000177";

const press = (app: Bench, name: string) => app.getByRole("button", { name, exact: true }).click();

async function withPhone(imei: string) {
  const app = await renderScreen("ByodStackNavigator", { customer: "jane" });
  await press(app, "Phone");
  await app.getByLabelText("IMEI, 15 digits").fill(imei);
  return app;
}

async function productPage() {
  const app = await withPhone(EITHER_SIM);
  await app.getByLabelText("EID, 32 digits").fill(EID);
  await press(app, "Next");
  return app;
}

export default {
  categories: () => renderScreen("ByodStackNavigator", { customer: "jane" }),
  blocked: () => withPhone(BLOCKED),
  onlyEsim: () => withPhone(ONLY_ESIM),
  product: () => productPage(),
  async sims() {
    const app = await productPage();
    await app.getByRole("button", { name: /^Choose your SIM/ }).click();
  },
} satisfies Scenes;
