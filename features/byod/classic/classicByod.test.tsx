/*
 * Walks through the older flow twice with the same phone and checks that the cart ends with one
 * line, not two. The second round starts from the validation page after going back, so it relies
 * on what the first round left behind.
 */
import { API_ROUTES } from "@quarvel/core/config";
import { getAppSelector } from "@quarvel/core/store";
import { cartModule, selectCartItemsCount } from "@quarvel/features/cart";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { type Bench, renderScreen } from "@quarvel/testing/screens";
import { expect, it } from "vitest";

const { addToCart } = API_ROUTES.BRING_YOUR_DEVICE;

const press = (app: Bench, name: string | RegExp) => app.getByRole("button", { name }).click();
const isAt = (app: Bench, screen: string) => expect.poll(() => app.route().name).toBe(screen);

it("has one line for a phone that comes again, though its page has closed behind the customer", async () => {
  const app = await renderScreen("ByodStackNavigator", { customer: "ravi", flagSet: "legacy" });
  await press(app, /^Phone/);
  await app.getByLabelText("IMEI, 15 digits").fill("00-440211-000001-9");
  await app.getByLabelText("EID, 32 digits").fill("89001000000000000000000000000177");
  // The number was typed with dashes and stands with spaces: 2 + 6 + 6 + 1 = 15 digits in four
  // groups.
  await expect.element(app.getByLabelText("IMEI, 15 digits")).toHaveValue("00 440211 000001 9");
  // The device name has to appear twice before Next is pressed, so the test waits for the answers
  // to both numbers.
  await expect.poll(() => app.getByText("Lumo 11", { exact: true }).elements()).toHaveLength(2);
  await press(app, "Next");
  await press(app, /^Choose your SIM/);
  await app.getByText("Sent by mail in three days, free").click();
  await press(app, "Add to cart");
  await isAt(app, "WirelessPlanConfiguration");

  rootNavigation.goBack();
  await isAt(app, "ByodValidation");
  // Neither the numbers nor the SIM are entered again; the second round must find them still
  // there.
  await press(app, "Next");
  await press(app, "Add to cart");
  await isAt(app, "WirelessPlanConfiguration");
  // Takes the first item of each recorded request, in the order they were sent.
  const items = (await app.journal(addToCart)).map(
    ({ body }) => (body as { itemsList: object[] }).itemsList[0],
  );
  expect(items).toMatchObject([{ action: "ADD" }, { action: "MODIFY" }]);
  // The count is read from the store, so the cart's data is fetched anew first.
  await cartModule.fetchCartMetaData();
  expect(getAppSelector(selectCartItemsCount)).toBe(1);
});
