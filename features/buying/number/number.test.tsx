import { API_ROUTES } from "@quarvel/core/config";
import { getAppSelector } from "@quarvel/core/store";
import { selectByodPurchase, selectNewDevicePurchase } from "@quarvel/features/buying/choice";
import {
  type Bench,
  loseConnection,
  pressBeside,
  renderBuilderCard,
  renderCard,
  renderInApp,
} from "@quarvel/testing/screens";
import { NavigationRouteContext } from "@react-navigation/native";
import { expect, it } from "vitest";
import { NUMBER_PORT_IN_CARD, NumberPortInCard } from ".";
import { placeOf, validateZipOrCity } from "./fresh/places";
import { NumberPortInModals } from "./names";
import { getListItem } from "./numberOptions";

const { checkPortEligibility, getMarketAreaCodes } = API_ROUTES.PORT_IN_NUMBER;

const save = (app: Bench) => app.getByRole("button", { name: "Save", exact: true });
const tryAgain = (app: Bench) => app.getByRole("button", { name: "Try again" });

async function closeMessage(app: Bench) {
  await expect.element(app.getByText("This doesn’t work right now")).toBeVisible();
  await app.getByTestId("snackbar-container").getByRole("button", { name: "Close" }).click();
}
const purchase = () => getAppSelector(selectNewDevicePurchase);

it("keeps a number that can move, takes off its offer, and takes it again without asking", async () => {
  const app = await renderCard(NUMBER_PORT_IN_CARD, { customer: "jane" });
  await app.getByText("Keep my number").click();
  const field = app.getByLabelText("Phone number");
  await field.fill("512555018");
  await pressBeside();
  await expect.element(save(app)).toBeDisabled();

  await field.fill("5125550188");
  await expect.element(app.getByText(/can’t move to Quarvel/)).toBeVisible();
  await expect.element(save(app)).toBeDisabled();

  await field.fill("5550100143");
  await expect.element(app.getByText(/already with Quarvel, so it can’t move/)).toBeVisible();
  await expect.element(save(app)).toBeDisabled();

  await field.fill("+1 512-555-0123");
  await expect.element(field).toHaveValue("(512) 555-0123");
  await expect.element(app.getByText("This number can move to Quarvel.")).toBeVisible();
  await save(app).click();
  await expect.element(app.getByText("(512) 555-0123")).toBeVisible();
  expect(purchase()).toMatchObject({
    numberPortInSelection: { option: "KEEP_MY_NUMBER", offerId: "keep-your-number" },
    keepMyNumberPortInDetails: { ctn: "5125550123" },
    portInDiscount: { value: 120, type: "flat-off" },
  });

  await app.getByText("Get a new number").click();
  await app.getByLabelText("ZIP code").fill("78676");
  await save(app).click();
  await expect.element(app.getByText("(512) ••• ••••, Wimberley")).toBeVisible();
  expect(purchase()).toMatchObject({
    numberPortInSelection: { option: "NEW_NUMBER" },
    newNumberPortInDetails: { areaCode: "512", serviceAreaId: "SA512", city: "Wimberley", zipCode: "78676" },
    portInDiscount: { value: 0 },
  });

  await app.getByText("Keep my number").click();
  await expect.element(app.getByText("(512) 555-0123")).toBeVisible();
  expect(purchase().portInDiscount?.value).toBe(120);
  expect(await app.journal(checkPortEligibility)).toHaveLength(3);
});

it("offers two more tries in its message and none after a refusal, and always one at the number", async () => {
  const route = `POST ${checkPortEligibility}`;
  const app = await renderCard(NUMBER_PORT_IN_CARD, { faults: [{ route, status: 503 }] });
  await app.getByText("Keep my number").click();
  await app.getByLabelText("Phone number").fill("5125550123");
  for (const requests of [2, 4]) {
    await expect.poll(() => app.journal(checkPortEligibility)).toHaveLength(requests);
    await tryAgain(app).last().click();
  }
  await closeMessage(app);

  await app.haveFaults({ route, status: 404 });
  await app.getByLabelText("Phone number").fill("5125550124");
  await expect.poll(() => app.journal(checkPortEligibility)).toHaveLength(7);
  await closeMessage(app);
  await expect.element(save(app)).toBeDisabled();

  await app.haveFaults();
  await tryAgain(app).click();
  await expect.element(save(app)).toBeEnabled();
  await expect.element(tryAgain(app)).not.toBeInTheDocument();
});

it("asks which area code, tells where there is none, and says so when they do not load", async () => {
  const app = await renderBuilderCard(NUMBER_PORT_IN_CARD);
  await app.getByText("Get a new number").click();
  const field = app.getByLabelText("ZIP code");
  await field.fill("75201");
  await app.getByRole("radio", { name: "469" }).click();
  await expect.element(save(app)).toBeEnabled();

  await field.fill("79852");
  await expect.element(app.getByText(/no numbers there/)).toBeVisible();
  await expect.element(save(app)).toBeDisabled();

  await app.haveFaults({ route: `GET ${getMarketAreaCodes}`, status: 404 });
  await field.fill("78704");
  await expect.element(app.getByText("The area codes didn’t load.")).toBeVisible();
  await closeMessage(app);
  await app.haveFaults();
  await tryAgain(app).click();
  await expect.element(app.getByRole("radio", { name: "737" })).toBeVisible();
  await expect.element(tryAgain(app)).not.toBeInTheDocument();
});

it("offers two more tries for area codes that were lost on their way", async () => {
  const app = await renderBuilderCard(NUMBER_PORT_IN_CARD);
  await app.getByText("Get a new number").click();
  const reconnect = loseConnection();
  await app.getByLabelText("ZIP code").fill("75201");
  const inMessage = app.getByTestId("snackbar-container").getByRole("button", { name: "Try again" });
  for (const _ of [1, 2]) await inMessage.click();
  await closeMessage(app);
  reconnect();
  await tryAgain(app).click();
  await expect.element(app.getByRole("radio", { name: "469" })).toBeVisible();
});

it("takes its message back with the next ZIP code", async () => {
  const faults = [{ route: `GET ${getMarketAreaCodes}`, status: 404, times: 1 }];
  const app = await renderBuilderCard(NUMBER_PORT_IN_CARD, { faults });
  await app.getByText("Get a new number").click();
  await app.getByLabelText("ZIP code").fill("75201");
  await expect.element(app.getByText("This doesn’t work right now")).toBeVisible();
  await app.getByLabelText("ZIP code").fill("78704");
  await expect.element(app.getByRole("radio", { name: "737" })).toBeVisible();
  await expect.element(app.getByText("This doesn’t work right now")).not.toBeInTheDocument();
});

it("looks for a city in the older kit, for the purchase of the page that it stands on", async () => {
  const labels = { keepMyNumber: { text: "Keep mine" }, newNumber: { text: "A new one" } };
  const app = await renderInApp(
    <NavigationRouteContext value={{ key: "page", name: "ByodNativePDP" }}>
      <NumberPortInCard data={labels} />
    </NavigationRouteContext>,
  );
  await app.getByText("A new one").click();
  await app.getByLabelText("City or ZIP code").fill("Aust");
  await app.getByText("Austin, TX 78704").click();
  await pressBeside();
  await app.getByRole("radio", { name: "737" }).click();
  await save(app).click();
  await expect.element(app.getByText("(737) ••• ••••, Austin")).toBeVisible();
  expect(getAppSelector(selectByodPurchase).newNumberPortInDetails).toMatchObject({ areaCode: "737" });
  expect(purchase().numberPortInSelection.option).toBe("NOTHING_SELECTED");
});

it.each([
  { entry: "Austin, TX 78704", place: { zipCode: "78704", city: "Austin" } },
  { entry: "78704", place: { zipCode: "78704" } },
  { entry: "78704-1234", place: { zipCode: "78704" } },
  { entry: "Austin, TX", place: undefined },
])("$entry names the place $place", ({ entry, place }) => {
  expect(placeOf(entry)).toEqual(place);
});

it.each([
  ["Austin, TX", true],
  ["St. Paul, MN", true],
  ["78704-1234", true],
  ["Austin,TX", false],
  ["Austin, Tx", false],
  ["Austin, TX 78704", false],
  ["TX", false],
])("“%s” is written as a place should be: %s", (typed, valid) => {
  expect(validateZipOrCity(typed, "How to write it").valid).toBe(valid);
});

it.each([
  { subtitle: "5125550123", shown: "(512) 555-0123" },
  { subtitle: "Save $200 on your phone", shown: "Save $200 on your phone" },
  { subtitle: "", shown: "" },
])("the row of a kept number shows “$subtitle” as “$shown”", ({ subtitle, shown }) => {
  const option = { isSelected: true, menuItemData: { body: { title: "Keep", subtitle } } };
  const [row] = getListItem(option, NumberPortInModals.KEEP);
  expect(row?.data.content.items?.[1]).toMatchObject({ children: shown });
});
