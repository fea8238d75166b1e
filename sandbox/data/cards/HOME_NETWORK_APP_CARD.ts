import type { TemplateContent } from "@quarvel/features/account-overview/templates";
import type { Card } from "../../frame/pages";
import { overviewPictureUrl } from "../overview/pictures";
import { clickOf, speaking } from "../overview/wording";

const card: Card = (call) => {
  if (!call.customer.accounts.some(({ internet }) => internet)) return undefined;
  const say = speaking(call);
  const href = "domivo://cards/network";
  const data: TemplateContent = {
    card_title: { text: say("Run your Wi-Fi with Domivo", "Controla tu Wi-Fi con Domivo") },
    card_content: {
      text: say("See what is connected, and pause it.", "Mira qué está conectado y ponlo en pausa."),
    },
    card_image: overviewPictureUrl(call, "home-network"),
    dest_link: { href, alt_href: `${call.site}/internet/domivo`, open_nbrowser: "true" },
  };
  const template = "IMAGE_RIGHT_CARD_TEMPLATE";
  return { template, card_name: template, data, adb_reporting: { gbl_click: clickOf("Domivo", href) } };
};

export default card;
