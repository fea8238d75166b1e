import type { Card } from "../../frame/pages";
import { goneAddress } from "../home/hurriedEditor";
import { slimCard } from "../home/slimCard";

const PATH = "/wireless/travel-pass";

const words = slimCard(
  "SLIM_TRAVEL_CARD",
  {
    en: { title: "Take your plan abroad", subtitle: "$12 a day" },
    es: { title: "Lleva tu plan al extranjero", subtitle: "$12 al día" },
  },
  PATH,
);

/** As a hurried editor leaves it: the picture is gone, and the destination has no `action_type`. */
const card: Card = (call) => ({
  ...words(call),
  iconUrl: goneAddress(call),
  destLink: { href: call.site + PATH },
});

export default card;
