import type { FocusedAdvantagesData, ListAdvantagesData } from "@quarvel/features/wireless/account-lock";
import { speaking } from "../../frame/language";
import type { TreePage } from "../../frame/pages";
import { forGuests } from "../../frame/routes";
import { internetPlans } from "../shop/catalogue/internet";

const { velora } = internetPlans;

/** What comes with home internet, for flows whose product page is a page tree. */
const page: TreePage = forGuests((call) => {
  const say = speaking(call);
  const speeds = {
    title: velora.name,
    data: [
      {
        title: `${velora.downloadMbps} Mbps`,
        subTitle: say("for films, calls and games", "para películas, llamadas y juegos"),
      },
      {
        title: `$${velora.monthlyCents / 100}`,
        subTitle: say("a month, gateway included", "al mes, con gateway incluido"),
      },
    ],
  } satisfies FocusedAdvantagesData;
  const included = {
    data: [
      {
        title: say("Vexlon security", "Seguridad Vexlon"),
        subTitle: say("Guards everything in your home network.", "Protege todo en la red de tu casa."),
      },
      {
        title: say("No annual contract", "Sin contrato anual"),
        subTitle: say("Stay as long as you like it.", "Quédate mientras te guste."),
      },
    ],
  } satisfies ListAdvantagesData;
  const band = (id: string, backgroundColor: string, name: string, data: object) => ({
    id,
    layoutType: "COLOR",
    backgroundColor,
    subSections: [{ id: 1, cards: [{ id: 1, name, data: { ...data } }] }],
  });
  return {
    sections: [
      band("speeds", "uiRibbonBackgroundGray", "WAL_ADVANTAGE_SECTION_FOCUSED_ADVANTAGES_CARD", speeds),
      band("included", "uiRibbonBackgroundWhite", "WAL_ADVANTAGE_SECTION_LIST_ADVANTAGES_CARD", included),
    ],
  };
});

export default page;
