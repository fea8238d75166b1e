import type { DeliveryAddressRecord, DeliveryAddressRequest } from "@quarvel/features/broadband/checkout";
import { valueIn } from "../../frame/browsers";
import { type GuestCall, refuse } from "../../frame/routes";
import { addressesLike } from "../shop/addresses";
import { type CartLine, cartOf } from "../shop/cart";

type Caller = Pick<GuestCall, "browser">;

/** By the id of the cart that is sent there. */
const chosenIn = ({ browser }: Caller) =>
  valueIn(browser, "delivery addresses", () => new Map<string, DeliveryAddressRecord>());

/** Where a cart goes, if its customer has chosen another place than the one that gets the service. */
export const deliveryAddressOf = (call: Caller, cartId = ""): DeliveryAddressRecord | undefined =>
  chosenIn(call).get(cartId);

/** A purchase that takes another one's place goes to the same door. */
export function keepDelivery(call: Caller, formerCartId: string, cartId: string) {
  const chosen = deliveryAddressOf(call, formerCartId);
  if (chosen) chosenIn(call).set(cartId, chosen);
}

/** Nothing can be sent to a street that has not been surveyed. */
export function deliverTo(call: GuestCall, { cartId, serviceAddressId, address }: DeliveryAddressRequest) {
  const { addressLine1, addressLine2, zip } = address;
  const known = addressesLike(addressLine1).find((place) => place.zip === zip);
  if (!known) return refuse(422, { message: "No carrier delivers to this address" });
  const deliveryAddress: DeliveryAddressRecord = {
    id: [known.glid, addressLine2].filter(Boolean).join("-"),
    street: [known.addressLine1, addressLine2].filter(Boolean).join(", "),
    cityStateZipCode: `${known.city}, ${known.state} ${zip}`,
  };
  const isFor = ({ owner }: CartLine) => owner.kind === "address" && owner.glid === serviceAddressId;
  chosenIn(call).set(cartId ?? cartOf(call).lines.find(isFor)?.id ?? "", deliveryAddress);
  return deliveryAddress;
}
