/*
 * Puts both address cards and a small button on one page and checks what the button learns from
 * them. `openCheckout` sets up the page, `deliverTo` acts as the customer, and faults, held
 * requests or a lost connection decide how the service answers. The button's words are the main
 * measure: "Send to GL4100" means that the former address is in force, "Send to GL4101" the new
 * one, and "Not yet" that the order can't go on.
 */
import { SkeletonPageProvider, useUpdateSkeletonState } from "@quarvel/frame/pages/skeleton-page/context";
import { holdRequests, loseConnection, renderInApp } from "@quarvel/testing/screens";
import { Text } from "react-native";
import { expect, it, onTestFinished } from "vitest";
import { page, userEvent } from "vitest/browser";
import {
  BroadbandCheckoutDeliveryAddressCard,
  BroadbandCheckoutServiceAddressCard,
  checkoutPageState,
  type DeliveryAddressRecord,
  useBroadbandCheckout,
} from ".";

/**
 * Limits a fault to the request that changes the address, so the page's other requests are
 * answered as usual.
 */
const CHANGE = "POST *delivery-address*";
const home: DeliveryAddressRecord = {
  id: "GL4100",
  street: "88 Maple Row",
  cityStateZipCode: "Raleigh, NC 27608",
};

/** What a flow's button knows of the page. */
function Button() {
  // `areCardsValid` is undefined until the awaited cards have reported, and false when one of them
  // lacks its address. Both read "Not yet" here.
  const { areCardsValid, deliveryAddressId, emphasizeMissingData } = useBroadbandCheckout();
  return (
    <Text onPress={emphasizeMissingData}>{areCardsValid ? `Send to ${deliveryAddressId}` : "Not yet"}</Text>
  );
}

function Cards({ data }: { data?: DeliveryAddressRecord }) {
  // The cards report through this function. Without it they would tell the page nothing, and the
  // button would stay at "Not yet".
  const update = useUpdateSkeletonState();
  return (
    <>
      <BroadbandCheckoutServiceAddressCard
        address="88 Maple Row"
        positionIndex={1}
        updateContextWithCardData={update}
      />
      <BroadbandCheckoutDeliveryAddressCard
        withAddress={{ data }}
        positionIndex={2}
        updateContextWithCardData={update}
      />
      <Button />
    </>
  );
}

// What the address form has told screen readers changes, and with it how the bench's own locators find the app.
const openCheckout = (data?: DeliveryAddressRecord) =>
  renderInApp(
    <SkeletonPageProvider id="checkout" initialState={checkoutPageState({ cartId: "7" })}>
      <Cards data={data} />
    </SkeletonPageProvider>,
    { customer: "jane" },
  );

/**
 * `opener` is the label of the row's button: "Change" beside an address, "Add a delivery address"
 * without one. It returns after the last press without waiting for the answer, so a test can act
 * while the request runs.
 */
async function deliverTo(opener: string, street: string) {
  await page.getByRole("button", { name: opener }).click();
  await page.getByRole("textbox", { name: "Street address" }).fill(street);
  await page.getByRole("textbox", { name: "ZIP code" }).fill("27608");
  await page.getByRole("button", { name: "Deliver here" }).click();
}

// The cast lets `{}` pass as an address. It has no id, so the card must treat it just as it treats
// undefined.
it.each([
  { address: "is missing", data: undefined },
  { address: "has come without its fields", data: {} as DeliveryAddressRecord },
])("asks for an address that $address, and the order goes to the one that was added", async ({ data }) => {
  await openCheckout(data);
  // This press sets `shouldEmphasizeMissingData`, which brings the error icon into the row.
  await page.getByText("Not yet").click();
  await expect.element(page.getByTestId("iconTestId")).toBeVisible();

  await deliverTo("Add a delivery address", "52 Juniper Court");
  await expect.element(page.getByText("Send to GL4101")).toBeVisible();
  await expect.element(page.getByText("52 Juniper Court")).toBeVisible();
});

it("keeps the former address, and what was typed, when another one is refused", async () => {
  await openCheckout(home);
  await deliverTo("Change", "1 Nowhere Street");
  await expect.element(page.getByText("We can't deliver to this address")).toBeVisible();
  await expect.element(page.getByRole("textbox", { name: "Street address" })).toHaveValue("1 Nowhere Street");
  // The sheet is still open over the checkout, so the button need only be present, not visible.
  await expect.element(page.getByText("Send to GL4100")).toBeInTheDocument();
});

/**
 * The service's own words, which must show in place of ours.
 */
const refusal = { errorTitle: "Not to a store", errorMessage: "Choose a home." };

// The same refusal in two shapes: a failed status, and a success whose body carries an `errorId`.
// Taking the second for a real success would send the order to an address that was refused.
it.each([
  { how: "as a conflict", fault: { status: 409, body: refusal } },
  { how: "inside a success", fault: { body: { errorId: "DELIVERY_12", ...refusal } } },
])(
  "says why an address is refused that comes back $how, and the order goes to the former one",
  async ({ fault }) => {
    const app = await openCheckout(home);
    await app.haveFaults({ route: CHANGE, ...fault });
    await deliverTo("Change", "52 Juniper Court");
    await expect.element(page.getByText(refusal.errorMessage)).toBeVisible();
    await expect.element(page.getByText("Send to GL4100")).toBeInTheDocument();
  },
);

it("keeps the valid address when a refusal brings its own toast", async () => {
  const app = await openCheckout(home);
  const body = { actionType: "SHOW_TOAST", data: { title: "Not to this street" } };
  await app.haveFaults({ route: CHANGE, status: 409, body });
  await deliverTo("Change", "52 Juniper Court");
  await expect.element(page.getByText("Not to this street")).toBeVisible();
  await expect.element(page.getByText("Send to GL4100")).toBeInTheDocument();
  // `elements()` looks once and doesn't wait, so this comes after the toast has shown; an earlier
  // look would prove nothing. A clear refusal leaves no doubt about which address is in force.
  expect(page.getByText("The address may have changed").elements()).toHaveLength(0);
});

it("stays open until the service has taken the new address, which the checkout then shows", async () => {
  await openCheckout(home);
  // Keeps the answer back so that Escape surely falls into the time of saving. Otherwise the sheet
  // might already have closed by itself.
  const letGo = holdRequests("delivery-address");
  await deliverTo("Change", "52 Juniper Court");
  await userEvent.keyboard("{Escape}");
  await expect.element(page.getByRole("textbox", { name: "Street address" })).toBeVisible();
  letGo();
  await expect.element(page.getByText("Send to GL4101")).toBeVisible();
});

it("does not take the last answer for a new one when a failure is told elsewhere", async () => {
  const app = await openCheckout(home);
  await deliverTo("Change", "52 Juniper Court");
  await expect.element(page.getByText("Send to GL4101")).toBeVisible();
  // The first sheet must be gone before `deliverTo` opens it again, or the typing could go into
  // the one that is leaving.
  await expect.element(page.getByRole("textbox", { name: "Street address" })).not.toBeInTheDocument();

  const body = { actionType: "SHOW_TOAST", data: { title: "Back soon" } };
  // After this failure nobody knows which address the service holds. The checkout must therefore
  // drop GL4101, and the button falls back to "Not yet".
  await app.haveFaults({ route: CHANGE, status: 503, body });
  await deliverTo("Change", "52 Juniper Court");
  await expect.element(page.getByText("The address may have changed")).toBeVisible();
  await expect.element(page.getByText("Not yet")).toBeInTheDocument();

  // The connection is lost at once, and the function that comes back is run when the test ends,
  // passed or failed. A try that never left can't settle the doubt of the one before, so the
  // message must not turn into "The address wasn't changed".
  onTestFinished(loseConnection());
  await page.getByRole("button", { name: "Deliver here" }).click();
  await expect.element(page.getByText("The address may have changed")).toBeVisible();
  expect(page.getByText("The address wasn't changed").elements()).toHaveLength(0);
});

it.each([
  { page: "lists the service's address alone", delivery: undefined },
  { page: "can do without the other one", delivery: { hideOnError: true } },
])("goes on with one address where the page $page", async ({ delivery }) => {
  const name = (part: string) => `BROADBAND_CHECKOUT_${part}_ADDRESS_CARD`;
  // The first case lists the service card alone; the second adds a delivery card with
  // `hideOnError: true`, which isn't awaited. Either way one card is awaited, so the single report
  // is enough: 1 < 1 is false, and `[true]` counts as valid.
  const cards = [{ name: name("SERVICE") }, ...(delivery ? [{ name: name("DELIVERY"), ...delivery }] : [])];
  const skeletonData = { sections: [{ id: "cart", title: "", cards }] };
  function Card() {
    const update = useUpdateSkeletonState();
    return <BroadbandCheckoutServiceAddressCard positionIndex={1} updateContextWithCardData={update} />;
  }
  await renderInApp(
    <SkeletonPageProvider id="checkout" initialState={{ ...checkoutPageState({}), skeletonData }}>
      <Card />
      <Button />
    </SkeletonPageProvider>,
  );
  // No delivery address was given, so the button reads "Send to undefined"; the pattern checks
  // just the part that shows it may go on.
  await expect.element(page.getByText(/^Send to/)).toBeVisible();
});
