/*
 * Invites to a store visit with a picture and a button to the stores page. The button's title
 * follows the language, while the name given to `toSite` stays "See stores" in both.
 */
import type { StoreLinkData } from "@quarvel/features/shop/pages";
import { speaking } from "../../frame/language";
import { forGuests } from "../../frame/routes";
import { toSite } from "../shop/links";
import { shopPictureUrl } from "../shop/pictures";

export default forGuests((call): { data: StoreLinkData } => {
  const say = speaking(call);
  return {
    data: {
      title: say("Come and see us", "Ven a vernos"),
      text: say(
        "Try a phone, pick up an order or get help in person.",
        "Prueba un teléfono, recoge un pedido o recibe ayuda en persona.",
      ),
      image: shopPictureUrl(call, "store"),
      button: {
        title: say("See stores near you", "Ver tiendas cercanas"),
        ...toSite(call, "See stores", "/stores"),
      },
    },
  };
});
