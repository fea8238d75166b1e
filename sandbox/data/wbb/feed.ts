/*
 * Tells whether the plan can be had at an address and, if so, what is offered there. eligibility
 * takes the address from a link or from the customer's account, offerAt takes it from the
 * request's body. Both pass it through qualification, and offerAt adds the bundle, the cards and
 * the page texts only where the address qualifies. The cart and the checkout rely on the same
 * homeAt, isServed and isVeloraSold, so a change to these affects orders as well as screens.
 */
import type { WbbFeed, WbbLabels } from "@quarvel/features/wbb/feed";
import { type WbbAddress, WbbFlowType } from "@quarvel/features/wbb/names";
import { speaking } from "../../frame/language";
import type { Call } from "../../frame/routes";
import { addressAt, canHaveVelora, type KnownAddress } from "../shop/addresses";
import { veloraOffer } from "./offer";
import { productCards, productPage } from "./productTexts";
import { purchaseTexts } from "./purchaseTexts";
import { wbbReports } from "./reports";

/**
 * Ignores case and outer blanks only: " Main " equals "main", but an abbreviated street differs
 * from the full one.
 */
const isSameStreet = (one = "", other = "") => one.trim().toLowerCase() === other.trim().toLowerCase();

/** The customer's homes there: one that was canceled doesn't count. */
export const homeAt = ({ customer }: Call, { addressLine1 }: Pick<KnownAddress, "addressLine1">) =>
  customer.accounts.find(
    ({ status, internet }) => status !== "cancelled" && isSameStreet(internet?.address.street, addressLine1),
  )?.internet;

/** The address that a link names, else the customer's own. */
function askedAddress(call: Call): KnownAddress | undefined {
  const { addressId } = call.query;
  if (addressId) return addressAt({ glid: addressId });
  // Takes the first account with internet whatever its status, so a cancelled home can still
  // supply the address.
  const own = call.customer.accounts.find(({ internet }) => internet)?.internet?.address;
  // Account addresses are looked up again, as the steps after this need the glid and the coverage
  // of a KnownAddress.
  return own && addressAt({ addressLine1: own.street, zip: own.zip });
}

/**
 * A home with DSL or fiber doesn't count as served, so it can still switch.
 */
export const isServed = (call: Call, known: KnownAddress) => homeAt(call, known)?.kind === "fixedWireless";

const addressOf = (call: Call, known: KnownAddress): WbbAddress => ({
  addressId: known.glid,
  fullAddress: {
    addressLine1: known.addressLine1,
    city: known.city,
    stateOrProvince: known.state,
    postCode: known.zip,
  },
  serviceQualification: { isAddressWbbQualified: isVeloraSold(call, known), isServed: isServed(call, known) },
});

export const isVeloraSold = (call: Call, known: KnownAddress) =>
  canHaveVelora(known) && !isServed(call, known);

/** Whether Velora is sold at an address, or something better. */
function qualification(call: Call, known: KnownAddress): WbbFeed {
  const home = homeAt(call, known);
  const flowType = home ? WbbFlowType.MIGRATION : WbbFlowType.CROSS_SELL;
  // Any other coverage finds no entry, and then no urlRedirect is added. Fiber leads to a page for
  // this very address, partner fiber to one page for all.
  const better = { fiber: `fiber/${known.glid}`, partnerFiber: "quellon-fiber" }[known.coverage as string];
  return {
    addressInfo: addressOf(call, known),
    flowType,
    ...(better && { urlRedirect: `${call.site}/internet/${better}` }),
  };
}

/** Without an address there is nothing to say but that. */
export function eligibility(call: Call): WbbFeed {
  const known = askedAddress(call);
  const labels = commonLabels(call);
  if (known) return { ...qualification(call, known), labels, analytics: wbbReports() };
  // Neither a link nor an account gave an address, so addressInfo stays out altogether. An id that
  // was given but isn't known gets an addressInfo that says it doesn't qualify.
  if (!call.query.addressId) return { labels, analytics: wbbReports() };
  return { ...unknownAddress({ addressId: call.query.addressId }), labels, analytics: wbbReports() };
}

const unknownAddress = (address: WbbAddress): WbbFeed => ({
  addressInfo: { ...address, serviceQualification: { isAddressWbbQualified: false } },
  flowType: WbbFlowType.CROSS_SELL,
});

/** An address that was typed comes here at once, so it is looked at again. */
export function offerAt(call: Call): WbbFeed {
  const address: WbbAddress = call.body.receivedAddressInfo ?? {};
  const { addressLine1, postCode } = address.fullAddress ?? {};
  const known = addressAt({ glid: address.addressId, addressLine1, zip: postCode });
  const found = known ? qualification(call, known) : unknownAddress(address);
  const feed = { ...found, labels: commonLabels(call), analytics: wbbReports() };
  // Unknown, unsuitable and already served addresses all stop here, with the common labels and no
  // products.
  if (!known || !found.addressInfo?.serviceQualification?.isAddressWbbQualified) return feed;
  const { addressId, fullAddress } = found.addressInfo;
  // What follows the spread replaces the feed's own entries. The new addressInfo leaves out
  // serviceQualification, which was needed only for the check above, while the labels repeat
  // feed.labels so that the common ones survive.
  return {
    ...feed,
    addressInfo: { addressId, fullAddress },
    productsAndOffers: veloraOffer(call, known),
    productCards: productCards(call),
    labels: {
      ...feed.labels,
      ...addressLabels(call),
      ...purchaseTexts(call, feed.flowType === WbbFlowType.MIGRATION),
      productDetailsPage: productPage(call),
    },
  };
}

/** For those whom the flow cannot serve. */
function commonLabels(call: Call): WbbLabels {
  const say = speaking(call);
  return {
    noServiceAddress: {
      title: say("We don't know your address yet", "Aún no tenemos tu dirección"),
      description: say(
        "Velora is sold by address, and there is none on your account. Check yours in the shop, under internet.",
        "Velora depende de la dirección y tu cuenta no tiene ninguna. Consulta la tuya en la tienda, en internet.",
      ),
      buttonLabel: "OK",
    },
  };
}

function addressLabels(call: Call): WbbLabels {
  const say = speaking(call);
  // The doubled backslashes in the description are meant: the text carries a backslash and an n,
  // not a real line break.
  return {
    serviceAddressSection: {
      serviceAddressLabel: say("Service address:", "Dirección del servicio:"),
      addressServiceModal: {
        title: say("Want Velora somewhere else?", "¿Quieres Velora en otro lugar?"),
        description: say(
          "The offer is for this address only.\\nTo order for another one, check it in the shop, under internet.\\nIf yours is written wrongly, we'll gladly correct it.",
          "Esta oferta es solo para esta dirección.\\nPara pedir en otra, consúltala en la tienda, en internet.\\nSi la tuya está mal escrita, con gusto la corregimos.",
        ),
        contactSupportLabel: say("Contact support", "Contactar a soporte"),
      },
    },
  };
}
