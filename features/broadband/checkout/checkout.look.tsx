/*
 * Sets up scenes of the address cards: at rest, with the missing address in red, and after a
 * refused change. `onPage` puts cards into a page provider and returns a function, so nothing is
 * rendered before a scene is run. Its second argument is the page's first state, through which a
 * scene can turn on the red.
 */
import { SkeletonPageProvider } from "@quarvel/frame/pages/skeleton-page/context";
import { renderInApp, type Scenes } from "@quarvel/testing/screens";
import type { ReactNode } from "react";
import { BroadbandCheckoutDeliveryAddressCard, BroadbandCheckoutServiceAddressCard } from ".";

const nothing = () => {};
/**
 * The id matters: without one the card would ask for an address instead of showing this one.
 */
const home = { id: "GL4100", street: "88 Maple Row", cityStateZipCode: "Raleigh, NC 27608" };

const onPage = (cards: ReactNode, shared?: object) => () =>
  renderInApp(
    <SkeletonPageProvider id="look" initialState={shared}>
      {cards}
    </SkeletonPageProvider>,
  );

const withoutAddress = { text: "Add a delivery address" };

export default {
  cards: onPage(
    <>
      <BroadbandCheckoutServiceAddressCard
        addressPrefix="Your service starts at "
        address="88 Maple Row, Raleigh, NC 27608"
        addressSuffix="."
        positionIndex={1}
        updateContextWithCardData={nothing}
      />
      <BroadbandCheckoutDeliveryAddressCard withAddress={{ data: home }} />
      <BroadbandCheckoutDeliveryAddressCard withoutAddress={withoutAddress} />
    </>,
  ),
  missing: onPage(<BroadbandCheckoutDeliveryAddressCard withoutAddress={withoutAddress} />, {
    shouldEmphasizeMissingData: true,
  }),
  // Goes the customer's way through the sheet, since the refusal lives in the hook and can't be
  // passed in as a prop. Waiting for the message keeps the scene from being returned while the
  // request still runs.
  refused: async () => {
    const app = await onPage(<BroadbandCheckoutDeliveryAddressCard withAddress={{ data: home }} />)();
    await app.getByRole("button", { name: "Change" }).click();
    await app.getByRole("textbox", { name: "Street address" }).fill("1 Nowhere Street");
    await app.getByRole("textbox", { name: "ZIP code" }).fill("27608");
    await app.getByRole("button", { name: "Deliver here" }).click();
    await app.getByText("We can't deliver to this address").findElement();
    return app;
  },
} satisfies Scenes;
