/*
 * Shows guests the current shop offers as promotional cards, each with its picture, legal text and
 * reports. The offers keep the order in which they arrive.
 */
import type { WaysToSaveData } from "@quarvel/features/shop/lander";
import { speaking } from "../../frame/language";
import { forGuests } from "../../frame/routes";
import { reportsOf } from "../home/cardLink";
import { offersOf } from "../shop/offers";
import { shopPictureUrl } from "../shop/pictures";

export default forGuests(
  (call): WaysToSaveData => ({
    title: speaking(call)("Ways to save", "Formas de ahorrar"),
    promoCards: offersOf(call).map(({ name, path, poster, title, subTitle, legalHtml }, index) => {
      // The full address is built once, so the link and its reports can't drift apart. Positions
      // are reported from 1, so the first offer, at index 0, is sent as 1.
      const linkDestinationUrl = call.site + path;
      const { impressionView, linkClick } = reportsOf(
        "WAYS_TO_SAVE_CARD",
        name,
        linkDestinationUrl,
        index + 1,
      );
      return {
        title,
        subTitle,
        legalHtml,
        linkDestinationUrl,
        imageUrl: shopPictureUrl(call, poster),
        cardImpressionAnalytics: {
          impressionEvent: { data: impressionView },
          linkClickImpression: linkClick,
        },
      };
    }),
  }),
);
