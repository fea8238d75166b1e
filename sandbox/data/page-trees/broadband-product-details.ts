/*
 * Presents the velora internet plan as a page of two bands, one with its speed and price and one
 * with what is included. Speed, price and name come from the catalogue, so a change of plan there
 * shows here, while the other texts are written in place. Both bands go through one helper and
 * differ only in id, title, background and list.
 */
import type { ListAdvantagesData } from "@quarvel/features/wireless/account-lock";
import { speaking } from "../../frame/language";
import type { TreePage } from "../../frame/pages";
import { forGuests } from "../../frame/routes";
import { internetPlans } from "../shop/catalogue/internet";

const { velora } = internetPlans;

/** What comes with home internet, for flows whose product page is a page tree. */
const page: TreePage = forGuests((call) => {
  const say = speaking(call);
  // The catalogue counts in cents and the page shows dollars: 5500 would read as $55 a month.
  const speeds: ListAdvantagesData["data"] = [
    {
      title: `${velora.downloadMbps} Mbps`,
      subTitle: say("For films, calls and games.", "Para películas, llamadas y juegos."),
    },
    {
      title: say(`$${velora.monthlyCents / 100} a month`, `$${velora.monthlyCents / 100} al mes`),
      subTitle: say("Taxes and gateway included.", "Con impuestos y gateway incluidos."),
    },
  ];
  const included: ListAdvantagesData["data"] = [
    {
      title: say("Vexlon security", "Seguridad Vexlon"),
      subTitle: say("Guards everything in your home network.", "Protege todo en la red de tu casa."),
    },
    {
      title: say("No annual contract", "Sin contrato anual"),
      subTitle: say("Stay as long as you like it.", "Quédate mientras te guste."),
    },
  ];
  // Wraps a list in a section with a single card. The card's data itself has a field named data,
  // hence the nesting. The inner ids can both be 1, as they sit in sections with ids of their own.
  const band = (id: string, title: string, backgroundColor: string, data: ListAdvantagesData["data"]) => ({
    id,
    layoutType: "COLOR",
    backgroundColor,
    subSections: [
      {
        id: 1,
        title,
        cards: [{ id: 1, name: "WAL_ADVANTAGE_SECTION_LIST_ADVANTAGES_CARD", data: { data } }],
      },
    ],
  });
  return {
    sections: [
      band("plan", velora.name, "uiRibbonBackgroundGray", speeds),
      band("included", say("Always included", "Siempre incluido"), "uiRibbonBackgroundWhite", included),
    ],
  };
});

export default page;
