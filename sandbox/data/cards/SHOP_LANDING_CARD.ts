/*
 * Opens the shop with a picture, a question and two buttons, one for wireless and one for
 * internet.
 */
import type { LandingCardData } from "@quarvel/features/shop/pages";
import { speaking } from "../../frame/language";
import { forGuests } from "../../frame/routes";
import { shopPictureUrl } from "../shop/pictures";

export default forGuests((call): { data: LandingCardData } => {
  const say = speaking(call);
  // The doubled backslash in the title yields a backslash and an "n" as two characters, not a line
  // break.
  return {
    data: {
      title: say("Stay close,\\nwherever you are", "Siempre cerca,\\ndonde estés"),
      headingText: say("What are you shopping for today?", "¿Qué buscas hoy?"),
      image: shopPictureUrl(call, "bundle"),
      wirelessButton: { title: say("Wireless", "Móvil") },
      internetButton: { title: "Internet" },
    },
  };
});
