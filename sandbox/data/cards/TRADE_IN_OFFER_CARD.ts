/*
 * Offers a trade-in for the device on the customer's first postpaid line and leads to that line's
 * upgrade address. Without a postpaid line there is no card. The same address feeds both the link
 * and the click report, so the two agree.
 */
import type { TemplateContent } from "@quarvel/features/account-overview/templates";
import { speaking } from "../../frame/language";
import type { Card } from "../../frame/pages";
import { overviewPictureUrl } from "../overview/pictures";
import { clickOf, redirectTo } from "../overview/wording";
import { postpaidLinesOf } from "../services/lines";
import { upgradeUrl } from "../upgrade/eligibility";

const card: Card = (call) => {
  const say = speaking(call);
  const [line] = postpaidLinesOf(call);
  if (!line) return undefined;
  const url = upgradeUrl(call, line);
  // The `[[device]]` marker stays in the title in both languages; the device name travels beside
  // it in `text_substitution` under the matching key.
  const data: TemplateContent = {
    card_eyebrow: { text: say("Quarvel[sup]®[/sup] trade-in", "Canje Quarvel[sup]®[/sup]") },
    card_title: {
      text: say("Trade in your [[device]]", "Canjea tu [[device]]"),
      text_substitution: { device: line.device.name },
    },
    card_content: {
      text: say("See what it takes off a new phone.", "Mira cuánto te descontamos en uno nuevo."),
    },
    card_image: overviewPictureUrl(call, "phone-swap"),
    dest_link: redirectTo(url),
  };
  return {
    template: "CardWithImageTemplate",
    data,
    adb_reporting: { gbl_click: clickOf("Trade in", url) },
  };
};

export default card;
