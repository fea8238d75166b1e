/*
 * Lists the wireless shop's tiles: adding a line and bringing a phone for each caller, and an
 * upgrade in front of them for those who have a phone to upgrade.
 */
import type { ShopTile } from "@quarvel/features/shop/pages";
import { speaking } from "../../frame/language";
import { forGuests } from "../../frame/routes";
import { toSite } from "../shop/links";
import { shopPictureUrl } from "../shop/pictures";
import { hasPhoneToUpgrade } from "../upgrade/eligibility";

export default forGuests((call): { data: ShopTile[] } => {
  const say = speaking(call);
  // Built for each call, but used only if `hasPhoneToUpgrade` agrees below.
  const upgrade: ShopTile = {
    title: say("Upgrade a phone", "Renueva un teléfono"),
    subTitle: say("And trade in the one you have", "Y canjea el que tienes"),
    image: shopPictureUrl(call, "upgrade"),
    ...toSite(call, "Upgrade a phone", "/buy/upgrade"),
  };
  // Spreading an empty array leaves no gap, so the list has three tiles with the upgrade and two
  // without it.
  return {
    data: [
      ...(hasPhoneToUpgrade(call) ? [upgrade] : []),
      {
        title: say("Add a line", "Agrega una línea"),
        subTitle: say("With a new phone or tablet", "Con un teléfono o tableta nuevos"),
        image: shopPictureUrl(call, "newLine"),
        nativeFlowId: "nativeQueueIt",
        ...toSite(call, "Add a line", "/buy/add-a-line"),
      },
      {
        title: say("Bring your phone", "Trae tu teléfono"),
        subTitle: say("Keep your device and your number", "Conserva tu equipo y tu número"),
        image: shopPictureUrl(call, "ownPhone"),
        ...toSite(call, "Bring your phone", "/buy/byod"),
      },
    ],
  };
});
