/*
 * Offers the same three promos in a fixed order, with pictures, alternative texts and click
 * reports that follow from each promo's name and link.
 */
import type { DestLink } from "@quarvel/features/account-overview/links";
import type { Promo } from "@quarvel/features/account-overview/templates";
import type { Card } from "../../frame/pages";
import { overviewPictureUrl, PROMOS } from "../overview/pictures";
import { clickOf } from "../overview/wording";

const card: Card = (call) => {
  // The click report takes `href` before `qparams`: "fiber" reports "deals", while "travel", which
  // has no `href`, reports its `url=` string.
  const promo = (name: keyof typeof PROMOS, link: DestLink): Promo => ({
    ...link,
    image_href: overviewPictureUrl(call, name),
    image_alt_text: PROMOS[name][call.language].replace("|", " "),
    adb_reporting: { gbl_click: clickOf(name, link.href ?? link.qparams ?? "") },
  });
  const promos = [
    promo("add-wireless", { href: "native://shopngo" }),
    promo("travel", {
      action_type: "UrlRedirect",
      qparams: `url=${call.site}/wireless/travel`,
      hand_off_app: "brenlow",
    }),
    promo("fiber", { href: "deals" }),
  ];
  return { template: "CardPromoTemplate", data: { promos } };
};

export default card;
