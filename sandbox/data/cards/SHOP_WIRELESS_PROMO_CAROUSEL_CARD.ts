/*
 * Turns each offer for this call into a carousel item, in the order of `offersOf`. `name` and
 * `path` serve only the link, and no offers give an empty list.
 */
import type { ShopPromoItem } from "@quarvel/features/shop/pages";
import { forGuests } from "../../frame/routes";
import { toSite } from "../shop/links";
import { offersOf } from "../shop/offers";
import { shopPictureUrl } from "../shop/pictures";

export default forGuests((call): { data: ShopPromoItem[] } => ({
  data: offersOf(call).map(({ name, path, picture, eyebrow, title, subTitle, shortLegal, legalHtml }) => ({
    title,
    subTitle,
    legalHtml,
    image: shopPictureUrl(call, picture),
    eyebrowHeader: eyebrow,
    legalLinkText: shortLegal,
    link: toSite(call, name, path),
  })),
}));
