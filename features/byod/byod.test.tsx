import { AnalyticsManager } from "@quarvel/core/analytics";
import { API_ROUTES, QUERY_API_ROUTES } from "@quarvel/core/config";
import { getAppSelector } from "@quarvel/core/store";
import { selectByodPurchase } from "@quarvel/features/buying/choice";
import { cartModule, selectCartItemsCount } from "@quarvel/features/cart";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { type Bench, holdRequests, renderScreen, type Situation } from "@quarvel/testing/screens";
import { expect, it, vi } from "vitest";

const { validateImei, validateEid, addToCart, getSimInfo } = API_ROUTES.BRING_YOUR_DEVICE;
const { baseUrl, checkCartStatus } = QUERY_API_ROUTES.BUY_A_NEW_DEVICE;
const ADD = `POST ${addToCart}`;

interface AddedPhone {
  itemsList: object[];
}

const EITHER_SIM = { imei: "004402110000019", eid: "89001000000000000000000000000177" };
const ONLY_ESIM = { imei: "004402110000027", eid: "89001000000000000000000000000274" };
const BLOCKED = "004402110000043";

const button = (app: Bench, name: string) => app.getByRole("button", { name, exact: true });
const imei = (app: Bench) => app.getByLabelText("IMEI, 15 digits");
const eid = (app: Bench) => app.getByLabelText("EID, 32 digits");
const isAt = (app: Bench, screen: string) => expect.poll(() => app.route().name).toBe(screen);
const badge = () => getAppSelector(selectCartItemsCount);

async function linesInCart() {
  await cartModule.fetchCartMetaData();
  return badge();
}

type Visit = Situation & { params?: { isNonWirelessUser: string } };

async function askForPhone(situation: Visit = { customer: "jane" }) {
  const app = await renderScreen("ByodStackNavigator", situation);
  await button(app, "Phone").click();
  await expect.element(imei(app)).toBeVisible();
  return app;
}

/** Up to the product page, with all that a customer has to choose there. */
async function bringPhone(situation?: Situation) {
  const app = await askForPhone(situation);
  await imei(app).fill(EITHER_SIM.imei);
  await eid(app).fill(EITHER_SIM.eid);
  await expect.poll(() => app.getByText("Lumo 11", { exact: true }).elements()).toHaveLength(3);
  await button(app, "Next").click();
  await isAt(app, "ByodNativePDP");
  return app;
}

async function chooseNumberAndSim(app: Bench) {
  await app.getByText("Get a new number").click();
  await app.getByLabelText("ZIP code").fill("78676");
  await button(app, "Save").click();
  await app.getByRole("button", { name: /^Choose your SIM/ }).click();
  await app.getByText("Activated in your phone, free").click();
  await expect.element(app.getByText("Activated in your phone", { exact: true })).toBeVisible();
}

it("adds one line for two presses, and changes it after a step back", async () => {
  const app = await bringPhone();
  const add = button(app, "Add to cart");
  await add.click();
  await expect.element(app.getByText("Choose a number first")).toBeVisible();
  await chooseNumberAndSim(app);
  const letThrough = holdRequests(addToCart);
  await add.dblClick();
  rootNavigation.goBack();
  expect(app.route().name).toBe("ByodNativePDP");
  letThrough();
  await isAt(app, "BYODWirelessPlanPageFS");
  expect(app.route().params).toMatchObject({ model: "Lumo 11", isByod: true, isNonWirelessUser: false });
  await expect.poll(linesInCart).toBe(1);

  rootNavigation.goBack();
  await isAt(app, "ByodNativePDP");
  await app.getByRole("button", { name: /^eSIM/ }).click();
  await app.getByText("Sent by mail in three days, free").click();
  await add.click();
  await isAt(app, "BYODWirelessPlanPageFS");
  await expect.poll(linesInCart).toBe(1);
  const items = (await app.journal(addToCart)).map(({ body }) => (body as AddedPhone).itemsList[0]);
  expect(items).toMatchObject([
    { action: "ADD", extraData: { simType: "eSIM", eid: EITHER_SIM.eid } },
    { action: "MODIFY", extraData: { simType: "pSIM" } },
  ]);
});

const refusedConflict = { content: { payload: { conflictingCartDetails: { conflictCode: "UP_IN_CART" } } } };
const conflict = { content: { status: "WIRELESS_UP_BYOD_CONFLICT_CLEAR_CART", cart: { losgIds: ["1"] } } };

it.each([
  { what: "a fault", fault: { status: 503 }, says: "Something went wrong" },
  { what: "a refusal", fault: { status: 400, body: {} }, says: "Something went wrong" },
  { what: "a conflict", fault: { body: conflict }, says: "Order your upgrade first" },
  {
    what: "a conflict that is refused",
    fault: { status: 409, body: refusedConflict },
    says: "Order your upgrade first",
  },
])("keeps what was chosen through $what, and has one line after the next press", async (row) => {
  const app = await bringPhone();
  await chooseNumberAndSim(app);
  await app.haveFaults({ route: ADD, times: 1, ...row.fault });
  await button(app, "Add to cart").click();
  await expect.element(app.getByText(row.says)).toBeVisible();
  await expect.element(button(app, "Go to Cart")).toBeVisible();
  await expect.poll(badge).toBe(0);

  await button(app, "Add to cart").click();
  await isAt(app, "BYODWirelessPlanPageFS");
  await expect.element(app.getByText(row.says)).not.toBeInTheDocument();
  await expect.poll(linesInCart).toBe(1);
});

it("goes on with the line that the cart has got, though its answer was lost", async () => {
  const app = await bringPhone();
  await chooseNumberAndSim(app);
  await app.haveFaults({ route: ADD, status: 504, arrives: true });
  await button(app, "Add to cart").click();
  await isAt(app, "BYODWirelessPlanPageFS");
  await expect.poll(linesInCart).toBe(1);
});

it("goes back a step when the cart's answer names no line", async () => {
  const app = await bringPhone();
  await chooseNumberAndSim(app);
  await app.haveFaults({ route: ADD, body: { content: {} }, times: 1 });
  await button(app, "Add to cart").click();
  await isAt(app, "ByodValidationFS");
  await expect.element(button(app, "Go to Cart")).toBeVisible();
  await expect.element(imei(app)).toHaveValue("00 440211 000001 9");
});

it("asks a customer without wireless service for no number, and says when there is no SIM", async () => {
  const app = await bringPhone({ customer: "ravi", faults: [{ route: `GET ${getSimInfo}`, status: 503 }] });
  await button(app, "Add to cart").click();
  await app.getByText("Activated in your phone, free").click();
  await button(app, "Add to cart").click();
  await expect.element(app.getByText("We couldn't get a SIM for your phone")).toBeVisible();

  await app.haveFaults();
  await button(app, "Add to cart").click();
  await isAt(app, "BYODWirelessPlanPageFS");
  const body = (await app.journal(addToCart))[0]?.body as AddedPhone;
  expect(body.itemsList[0]).toMatchObject({ losgType: "NEW", planGroupId: "" });
  expect(body).not.toHaveProperty("checkoutNumberSelection");
});

it("names the phone and its plan group to the plans, also for a new customer", async () => {
  const checked = { validationState: "VALID", displayMessage: "This EID is valid" };
  const app = await askForPhone({
    customer: "jane",
    params: { isNonWirelessUser: "true" },
    faults: [{ route: `POST ${validateEid}`, body: checked }],
  });
  await imei(app).fill(EITHER_SIM.imei);
  await eid(app).fill(EITHER_SIM.eid);
  await expect.element(app.getByText(checked.displayMessage)).toBeVisible();
  await button(app, "Next").click();
  await button(app, "Add to cart").click();
  await app.getByText("Sent by mail in three days, free").click();
  await button(app, "Add to cart").click();
  await isAt(app, "BYODWirelessPlanPageFS");
  expect(app.route().params).toMatchObject({ model: "Lumo 11", planGroupId: "unlimited" });
});

const MASKED = "****************************0274";

it.each([
  { sims: "only an eSIM", eid: ONLY_ESIM.eid, activates: ONLY_ESIM.eid },
  { sims: "only an eSIM", eid: MASKED, asks: "Enter your phone's EID first" },
  { sims: "either SIM", eid: MASKED },
])("a phone that takes $sims may be known with the EID $eid", async ({ sims, eid, activates, asks }) => {
  const phone = { validationState: "VALID", displayMessage: "Lumo 12", eid };
  const body = { ...phone, physicalSimCompatible: sims === "either SIM" };
  const app = await askForPhone({ customer: "jane", faults: [{ route: `POST ${validateImei}`, body }] });
  await imei(app).fill(ONLY_ESIM.imei);
  await expect.element(app.getByText("Lumo 12", { exact: true })).toBeVisible();
  await button(app, "Next").click();
  if (asks) return expect.element(app.getByText(asks)).toBeVisible();
  await isAt(app, "ByodNativePDP");
  expect(getAppSelector(selectByodPurchase).deviceDetails?.eid).toBe(activates);
});

it("lets only the phone through whose numbers stand in the fields", async () => {
  const app = await askForPhone();
  const stays = async (reason: string) => {
    await button(app, "Next").click();
    await expect.element(app.getByText(reason)).toBeVisible();
    expect(app.route().name).toBe("ByodValidationFS");
  };
  const checks = vi.spyOn(AnalyticsManager, "sendRNSystemEvent");
  await eid(app).fill(ONLY_ESIM.eid);
  await expect.element(app.getByText("Enter the IMEI, too.")).toBeVisible();
  expect(checks).not.toHaveBeenCalled();
  await imei(app).fill(BLOCKED);
  await expect.element(app.getByText(/reported lost or stolen/)).toBeVisible();
  await expect.element(app.getByText("Enter the IMEI, too.")).not.toBeInTheDocument();
  await imei(app).fill(ONLY_ESIM.imei);
  await expect.element(app.getByText("Your phone works with Quarvel")).toBeVisible();
  await expect.element(eid(app)).toHaveValue(ONLY_ESIM.eid);

  await imei(app).fill(BLOCKED);
  await expect.element(app.getByText(/reported lost or stolen/)).toBeVisible();
  await expect.element(eid(app)).toHaveValue("");
  await button(app, "Next").click();
  await expect.poll(() => app.getByText(/reported lost or stolen/).elements()).toHaveLength(2);

  await imei(app).fill(ONLY_ESIM.imei);
  await expect.element(app.getByText(/takes only an eSIM/)).toBeVisible();
  // Before it would have gone by itself.
  await expect.poll(() => app.getByText(/reported lost or stolen/).elements(), { timeout: 2500 }).toEqual([]);
  await stays("Enter your phone's EID first");
  await eid(app).fill(EITHER_SIM.eid);
  await expect.element(app.getByText("This EID doesn't belong to your phone.")).toBeVisible();
  await button(app, "Next").click();
  await expect.poll(() => app.getByText("This EID doesn't belong to your phone.").elements()).toHaveLength(2);
});

it("begins again for a link that leads into the open flow", async () => {
  const app = await askForPhone();
  await imei(app).fill(EITHER_SIM.imei);
  rootNavigation.navigate("ByodStackNavigator", { isNonWirelessUser: "true" });
  await isAt(app, "ByodDeviceCategoriesFS");
  await button(app, "Phone").click();
  await expect.element(imei(app)).toHaveValue("");
  expect(app.route().params).toEqual({ isNonWirelessUser: "true" });
});

it.each([
  { status: 503, says: "We can't check phones right now", again: "Try again" },
  { status: 503, says: "We can't check phones right now", again: "Next" },
  { status: 404, says: "We couldn't check this number", again: "Check again" },
])("keeps the IMEI when its check ends with $status, until “$again” is pressed", async (row) => {
  const { status, says, again } = row;
  const app = await askForPhone();
  await app.haveFaults({ route: `POST ${validateImei}`, status, times: status === 503 ? 2 : 1 });
  await imei(app).fill(EITHER_SIM.imei);
  await expect.element(app.getByText(says)).toBeVisible();
  expect(button(app, "Try again").elements()).toHaveLength(status === 503 ? 1 : 0);
  await button(app, again).click();
  await expect.element(app.getByText("Your phone works with Quarvel")).toBeVisible();
});

it.each([
  {
    when: "the cart is full",
    situation: { prepare: (world) => world.control("cart", { itemsCount: 5 }) },
    says: "Your cart is full",
  },
  {
    when: "the cart can't be asked",
    situation: { faults: [{ route: `GET ${baseUrl}/${checkCartStatus}`, status: 503 }] },
    says: "That didn't load",
  },
] satisfies { when: string; situation: Situation; says: string }[])(
  "does not begin when $when",
  async (row) => {
    const app = await renderScreen("ByodStackNavigator", { customer: "jane", ...row.situation });
    await button(app, "Phone").click();
    await expect.element(app.getByText(row.says)).toBeVisible();
    expect(app.route().name).toBe("ByodDeviceCategoriesFS");
  },
);
