/*
 * Offers a companion app to customers who have home internet, with a deep link into the app and a
 * page on the call's site as the alternative.
 */
import type { TemplateContent } from "@quarvel/features/account-overview/templates";
import { speaking } from "../../frame/language";
import type { Card } from "../../frame/pages";
import { overviewPictureUrl } from "../overview/pictures";
import { clickOf } from "../overview/wording";

const card: Card = (call) => {
  // One account with internet is enough, and it need not be the one the call is about.
  if (!call.customer.accounts.some(({ internet }) => internet)) return undefined;
  const say = speaking(call);
  // Used for both the link and the click report, so the two stay in step.
  const href = "domivo://cards/network";
  const data: TemplateContent = {
    card_title: { text: say("Meet the Domivo app", "Conoce la app Domivo") },
    card_content: {
      text: say(
        "See what is on your Wi-Fi, and pause it with a tap.",
        "Mira qué usa tu Wi-Fi y ponlo en pausa con un toque.",
      ),
    },
    card_image: overviewPictureUrl(call, "home-network"),
    dest_link: { href, alt_href: `${call.site}/internet/domivo`, open_nbrowser: "true" },
  };
  const template = "IMAGE_RIGHT_CARD_TEMPLATE";
  return { template, card_name: template, data, adb_reporting: { gbl_click: clickOf("Domivo", href) } };
};

export default card;
