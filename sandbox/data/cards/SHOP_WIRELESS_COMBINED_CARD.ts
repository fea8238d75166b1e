/*
 * Lays out the wireless shop's entries: phones, two small squares for accessories and add-ons, and
 * plans with a starting price. Titles follow the language, while the names given to `toSite` stay
 * English.
 */
import type { CombinedCardData } from "@quarvel/features/shop/pages";
import { speaking } from "../../frame/language";
import { forGuests } from "../../frame/routes";
import { plans } from "../shop/catalogue/plans";
import { toSite } from "../shop/links";
import { shopPictureUrl } from "../shop/pictures";

export default forGuests((call): { data: CombinedCardData } => {
  const say = speaking(call);
  // The price shown is that of the starter plan, turned from cents into dollars: 6500 gives 65 and
  // reads "From $65/mo."
  const from = plans.starter.monthlyCents / 100;
  return {
    data: {
      phone: {
        title: say("Phones", "Teléfonos"),
        subTitle: say("And tablets", "Y tabletas"),
        image: shopPictureUrl(call, "phone"),
        ...toSite(call, "Phones", "/buy/phones"),
      },
      squares: [
        {
          title: say("Accessories", "Accesorios"),
          icon: "Devices",
          ...toSite(call, "Accessories", "/buy/accessories"),
        },
        { title: say("Add-ons", "Extras"), icon: "HighMeter", ...toSite(call, "Add-ons", "/buy/add-ons") },
      ],
      plans: {
        title: say("Plans", "Planes"),
        subTitle: say(`From $${from}/mo.`, `Desde $${from}/mes`),
        image: shopPictureUrl(call, "signal"),
        ...toSite(call, "Plans", "/buy/plans"),
      },
    },
  };
});
