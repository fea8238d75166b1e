/*
 * Serves the shop to guests: its pages, cards, address check, legal texts and pictures. The route
 * table at the end ties paths to the small handlers above it, and two handlers serve two paths
 * each. Texts are chosen for the call's language, while the addresses, documents and pictures come
 * from the shop's data modules.
 */
import { API_ROUTES, QUERY_API_ROUTES } from "@quarvel/core/config/routes";
import type { AutoCompleteAnswer } from "@quarvel/features/shop/address";
import type { CheckAvailabilityPageData } from "@quarvel/features/shop/availability";
import type { SlimFeed } from "@quarvel/features/shop/pages";
import { addressesLike, inOneLine } from "../data/shop/addresses";
import { legalDocument, SHOP_LEGAL_PATH } from "../data/shop/legal";
import { shopPages } from "../data/shop/pages";
import { SHOP_PICTURES_PATH, shopPictures } from "../data/shop/pictures";
import { cardsFor } from "../frame/cards";
import { speaking } from "../frame/language";
import { defineGuestRoutes, fail, type GuestCall, text } from "../frame/routes";

const { SHOP_MAKEOVER: shop, CHECK_AVAILABILITY_MODAL: check, RUSKELL } = QUERY_API_ROUTES;

/**
 * `cardNames` is a comma-separated list: "A,B" asks for two cards. A missing value splits into one
 * empty name, not into an empty list.
 */
const cards = (call: GuestCall) => ({ cards: cardsFor((call.query.cardNames ?? "").split(","), call) });

function availabilityPage(call: GuestCall): CheckAvailabilityPageData {
  const say = speaking(call);
  return {
    title: say("Where do you need internet?", "¿Dónde necesitas internet?"),
    subtitle: say(
      "Plans and speeds depend on your address.",
      "Los planes y las velocidades dependen de tu dirección.",
    ),
    buttonLabel: say("Check address", "Consultar dirección"),
    legal: say(
      "We use your address only to find your offers.",
      "Solo usamos tu dirección para buscar tus ofertas.",
    ),
  };
}

function suggestions({ body }: GuestCall): AutoCompleteAnswer {
  const { address_or_glid: typed = "", size } = body.params;
  // `postCode` joins the zip and the last four characters of the glid: zip 75001 with a glid
  // ending in 1234 gives 75001-1234.
  const hits = addressesLike(typed).map((known) => ({
    glid: known.glid,
    address: inOneLine(known),
    baseAddress: known.addressLine1,
    subAddress: known.addressLine2,
    city: known.city,
    state: known.state,
    zip5: known.zip,
    postCode: `${known.zip}-${known.glid.slice(-4)}`,
  }));
  // The list is cut only after matching; a call without `size` gets all the hits.
  return { status: "SUCCESS", hits: hits.slice(0, size) };
}

/**
 * Serves both legal paths, so `key` may come with or without `.json`: `terms.json` and `terms` ask
 * for the same document. A key without a document gets 404.
 */
const legal = (call: GuestCall) =>
  legalDocument(call, (call.params.key ?? "").replace(".json", "")) ?? fail(404);

export default defineGuestRoutes({
  [`GET ${shop.baseUrl}/${shop.slimFeed}`]: (): SlimFeed => ({ pages: shopPages }),
  [`GET ${shop.baseUrl}/${shop.cards}`]: cards,
  [`GET ${shop.baseUrl}/${API_ROUTES.SKELETON_PAGE.cardsV2}`]: cards,
  [`GET ${check.baseUrl}/${check.checkAvailability}`]: availabilityPage,
  [`POST ${RUSKELL.ruskellBaseUrl}/${RUSKELL.autoComplete}`]: suggestions,
  [`GET ${SHOP_LEGAL_PATH}/:key`]: legal,
  [`GET ${SHOP_LEGAL_PATH}/:key/container.json`]: legal,
  [`GET ${SHOP_PICTURES_PATH}/:file`]: ({ params }) => {
    // The `?? []` lets an unknown file leave `picture` undefined, which the next line turns into
    // 404.
    const [, picture] = Object.entries(shopPictures).find(([name]) => `${name}.svg` === params.file) ?? [];
    return picture ? text(picture, "image/svg+xml") : fail(404);
  },
});
