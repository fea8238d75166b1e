/*
 * Builds the tiles that lead to the parts of the shop. Titles follow the call's language, while
 * the ids and names are the same in both. The upgrade tile is there only when the call has a phone
 * to upgrade, so the list holds seven or eight tiles.
 */
import type { CategoryTile } from "@quarvel/features/shop/lander";
import { speaking } from "../../frame/language";
import { forGuests } from "../../frame/routes";
import { toInternet, toSite } from "../shop/links";
import { shopPictureUrl } from "../shop/pictures";
import { hasPhoneToUpgrade } from "../upgrade/eligibility";

export default forGuests((call): { data: CategoryTile[] } => {
  // A tile without a path takes the shared `toInternet` link, as "InternetPlans" does. For the
  // others, `toSite` gets the English name and not the translated title.
  const tile = (
    id: string,
    name: string,
    es: string,
    picture: Parameters<typeof shopPictureUrl>[1],
    path?: string,
  ) => ({
    id,
    name,
    title: speaking(call)(name, es),
    imageUrl: shopPictureUrl(call, picture),
    link: path ? toSite(call, name, path) : toInternet,
  });
  return {
    data: [
      tile("PhoneNDevices", "Phone and devices", "Teléfonos y equipos", "phones", "/buy/phones"),
      tile("Accessories", "Accessories", "Accesorios", "gear", "/buy/accessories"),
      ...(hasPhoneToUpgrade(call)
        ? [tile("UpgradePhone", "Upgrade a phone", "Renueva un teléfono", "upgrade", "/buy/upgrade")]
        : []),
      tile("WirelessPlans", "Wireless plans", "Planes móviles", "plans", "/buy/plans"),
      tile("InternetPlans", "Internet plans", "Planes de internet", "gateway"),
      tile("BringYourDevice", "Bring your device", "Trae tu equipo", "ownPhone", "/buy/byod"),
      tile("AddOns", "Add-ons", "Complementos", "addOns", "/buy/add-ons"),
      tile("BundleNSave", "Bundle and save", "Combina y ahorra", "bundle", "/internet/fiber"),
    ],
  };
});
