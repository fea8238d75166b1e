import type { ShopTile } from "@quarvel/features/shop/pages";
import { speaking } from "../../frame/language";
import { forGuests } from "../../frame/routes";
import { toSite } from "../shop/links";
import { shopPictureUrl } from "../shop/pictures";

export default forGuests((call): { data: ShopTile[] } => {
  const say = speaking(call);
  return {
    data: [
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
