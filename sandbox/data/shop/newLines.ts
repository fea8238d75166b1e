/*
 * Puts a phone, or a SIM for a phone the customer owns, on a new line in the cart, and answers the
 * checks that come with it. bookNewLine first refuses locked accounts, then builds the items,
 * settles the line's number and only then changes the cart. cartStatus tells whether another line
 * fits, while checkImei and checkEid look up the customer's own phone. All of them read the cart
 * or the phones anew, so they can be called in any order.
 */
import { NativeUrl } from "@quarvel/core/types";
import { CART_BYOD_CONFLICT_CLEAR_CART_STATUS } from "@quarvel/features/buying/names";
import type { CartStatus } from "@quarvel/features/buying/to-cart";
import { speaking } from "../../frame/language";
import { type GuestCall, refuse } from "../../frame/routes";
import { lockOf } from "../wireless/lock";
import { addToCart, cartOf, giveTo, lineInCart, type Owner, replaceItems } from "./cart";
import { sims } from "./catalogue/accessories";
import { deviceOf, modelOf, type Payment, showpieceOf } from "./catalogue/devices";
import {
  deviceItem,
  type Item,
  numberCreditItem,
  serviceItem,
  simItem,
  withCreditsInPrice,
} from "./catalogue/items";
import { firstPlanFor } from "./catalogue/plans";
import { accountForNewLine } from "./fulfilment";
import { keptNumberOffer } from "./numberCard";
import { newNumber } from "./numbers";
import { refuseForLocked } from "./orders";
import { type OwnPhone, ownPhoneOf } from "./ownPhones";
import { CART_PATH } from "./site/parts";
import { sellable } from "./stock";
import { tradeInFor } from "./tradeIns";
import { paymentOf } from "./variants";

/** What the app sends to put a phone, or a SIM for one, on a new line. */
interface NewLineRequest {
  /**
   * A tuple of one: a request books or changes a single line.
   */
  itemsList: [
    {
      action: "ADD" | "MODIFY";
      productSKU: string;
      contractType?: string;
      commitmentTermId?: string;
      losgId?: string;
      extraData?: { imei_number?: string; simType?: string };
    },
  ];
  /**
   * A ctn is a number to bring along; an areaCode asks for a new one.
   */
  checkoutNumberSelection?: { ctn?: string; areaCode?: string };
  shoppingContext?: { hylaTradeInInfo?: PhoneInTrade };
}

interface PhoneInTrade {
  hylaOfferCode?: string;
  questions?: unknown[];
  modelDetails?: { modelCode?: string };
}

/** Books the line, or changes it, and answers with all lines of the cart. */
export function bookNewLine(call: GuestCall) {
  const { customer } = call;
  // A guest has no account yet that could be locked, so the check is left out.
  if (customer) refuseForLocked({ ...call, customer }, [{ owner: { kind: "newLine" } }]);
  const { itemsList, checkoutNumberSelection: number, shoppingContext }: NewLineRequest = call.body;
  const [{ action, losgId, productSKU, extraData, ...terms }] = itemsList;
  const phoneInTrade = shoppingContext?.hylaTradeInInfo;
  // With an IMEI that is known here, the request is for a SIM. Otherwise productSKU names a phone
  // to buy.
  const ownPhone = ownPhoneOf(extraData?.imei_number ?? "");
  // A customer's own phone can't join a cart that holds a purchase for an existing number. The
  // cart then stays as it is, and the status in the answer tells the app about the conflict.
  const isConflict = ownPhone && cartOf(call).lines.some(({ owner }) => owner.kind === "number");
  if (!isConflict) {
    // Built before the cart is touched, so a phone that is refused leaves no half-changed line.
    // Phone, number credit and trade-in go through withCreditsInPrice together, because credits
    // count toward the price.
    const items = ownPhone
      ? [simFor(ownPhone, extraData?.simType)]
      : withCreditsInPrice([
          ...phoneOf(call, productSKU, paymentOf(terms.contractType, terms.commitmentTermId), !!number?.ctn),
          ...(phoneInTrade ? [tradeInOf(phoneInTrade)] : []),
        ]);
    // The line may have left the cart in the meantime; changing it then ends in 409 instead of
    // adding a second one.
    const line = action === "MODIFY" ? (lineInCart(call, losgId) ?? refuse(409)) : undefined;
    const owner = newLineWith(call, number, line?.owner);
    if (line) {
      // The plan is not among the kinds named, so changing the phone does not touch it. The others
      // are all named even if the new choice lacks them: going from a bought phone to a SIM must
      // also drop its trade-in and credit.
      giveTo(call, line, owner);
      replaceItems(line, ["device", "sim", "numberCredit", "tradeIn"], items);
    } else {
      // Whoever leaves before the next step orders no line without a plan, which would still be billed.
      const plan = serviceItem("plan", firstPlanFor(deviceOf(productSKU)?.category));
      addToCart(call, owner, [...items, plan]);
    }
  }
  return {
    content: {
      status: isConflict ? CART_BYOD_CONFLICT_CLEAR_CART_STATUS : "SUCCESS",
      cart: { losgIds: cartOf(call).lines.map(({ id }) => id) },
    },
  };
}

/**
 * Gives the phone and, if it is paid in installments and the number is kept, the credit for that
 * number. The offer is in dollars and the item in cents: 120 becomes 12000.
 */
function phoneOf(call: GuestCall, sku: string, payment: Payment, keepsNumber: boolean): Item[] {
  const device = sellable(call, sku);
  if (!device.payments.includes(payment)) refuse(400, { error: { errorId: "NOT_SOLD_LIKE_THIS" } });
  const phone = deviceItem(device, payment);
  const offer = keptNumberOffer(device);
  return offer && payment !== "once" && keepsNumber
    ? [phone, numberCreditItem(offer.discount.value * 100)]
    : [phone];
}

const tradeInOf = ({ hylaOfferCode = "", questions, modelDetails }: PhoneInTrade): Item =>
  tradeInFor(hylaOfferCode, { questions, modelCode: modelDetails?.modelCode });

/**
 * Anything but exactly "eSIM", a missing type included, gets the card. The IMEI stays with the
 * item, which ties the SIM to that phone.
 */
function simFor({ model, imei }: OwnPhone, simType: string | undefined): Item {
  const sim = simType === "eSIM" ? sims.esim : sims.card;
  const like = modelOf(model);
  return simItem(sim, like && showpieceOf(like), imei);
}

/**
 * Decides who owns the line, in this order: a number brought along, then just the wish for an area
 * code, then the line's present number, then a fresh one.
 */
function newLineWith(
  call: GuestCall,
  { ctn, areaCode }: NonNullable<NewLineRequest["checkoutNumberSelection"]> = {},
  before?: Owner,
): Owner {
  if (ctn) return { kind: "newLine", number: { ctn, isPortedIn: true } };
  // Without a customer no number is drawn yet; the area code is kept with the line for later.
  if (!areaCode || !call.customer) return { kind: "newLine", areaCode };
  // Another color is no reason for another number.
  const own = before?.kind === "newLine" && !before.number?.isPortedIn ? before.number : undefined;
  // A line with 5125550120 keeps it when 512 is chosen again, while 737 leads to a new number. A
  // number brought along was already left out above, so going back from it draws a new one.
  if (own?.ctn.startsWith(areaCode)) return { kind: "newLine", number: own };
  return { kind: "newLine", number: { ctn: newNumber(call, areaCode), isPortedIn: false } };
}

/** More do not fit into one order. */
const MOST_NEW_LINES = 5;

/** Whether the cart takes another line, and the account that it would join. */
export function cartStatus(call: GuestCall): CartStatus {
  const say = speaking(call);
  const { customer } = call;
  const account = customer && accountForNewLine(customer);
  // Comes before the count, so a customer with a locked account and a full cart hears of the lock
  // first.
  if (account && lockOf({ ...call, customer }, account).isLocked)
    return {
      cartHealth: false,
      warning: {
        message: say("Account lock is on", "El bloqueo de cuenta está activado"),
        description: say(
          `Turn it off for account ${account.ban} to add a line, then on again.`,
          `Desactívalo en la cuenta ${account.ban} para agregar una línea y luego vuelve a activarlo.`,
        ),
        handOffURL: NativeUrl.ACCOUNT_LOCK,
        handOffText: say("Unlock", "Desbloquear"),
      },
    };
  // Upgrades and home internet don't count toward the limit. With four new lines a fifth still
  // fits; with five the answer is no.
  const newLines = cartOf(call).lines.filter(({ owner }) => owner.kind === "newLine");
  if (newLines.length < MOST_NEW_LINES) return { cartHealth: true };
  return {
    cartHealth: false,
    warning: {
      message: say("Your cart is full", "Tu carrito está lleno"),
      description: say(
        "It holds five new lines. Order them first, or take one out.",
        "Tiene cinco líneas nuevas. Pídelas primero o quita una.",
      ),
      handOffURL: CART_PATH,
      handOffText: say("Go to Cart", "Ir al carrito"),
    },
  };
}

/** What the register says of a customer's own phone. */
export function checkImei(call: GuestCall) {
  const say = speaking(call);
  const phone = ownPhoneOf(call.body.imei);
  const model = modelOf(phone?.model);
  // A phone whose model the catalogue lacks counts as unknown too, as detailsOf needs the model
  // for name and SKU.
  if (!phone || !model)
    return invalid(
      say(
        "We don't know this phone. Check the digits and try again.",
        "No conocemos este teléfono. Revisa los dígitos.",
      ),
    );
  if (phone.isBlocked)
    return invalid(
      say(
        "This phone was reported lost or stolen and can't be used.",
        "Este teléfono se reportó perdido o robado y no se puede usar.",
      ),
    );
  return detailsOf(phone);
}

/** The eSIM has to be the one in that phone. */
export function checkEid(call: GuestCall) {
  const { imei, eid } = call.body;
  const phone = ownPhoneOf(imei);
  // The EID goes back along with the phone's details. An unknown phone and an EID of another one
  // get the same answer.
  if (phone && phone.eid === eid) return { ...detailsOf(phone), eid };
  return invalid(speaking(call)("This EID doesn't belong to your phone.", "Este EID no es de tu teléfono."));
}

/**
 * Shares validationState with detailsOf, by which the two answers can be told apart.
 */
const invalid = (displayMessage: string) => ({ validationState: "INVALID", displayMessage });

function detailsOf({ imei, model, sims }: OwnPhone) {
  // Name and SKU come from the showpiece of the model, since the register's entry supplies only
  // the model. The model has to be in the catalogue.
  const like = showpieceOf(modelOf(model)!);
  return {
    validationState: "VALID",
    displayMessage: like.name,
    deviceType: "smartphone",
    model,
    imei,
    imeiType: "D",
    physicalSimCompatible: sims.includes("card"),
    deviceFriendlyName: like.name,
    skuId: like.sku,
  };
}
