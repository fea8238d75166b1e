/*
 * Builds the trial dashboard as five colored bands, each made by the section helper from a list of
 * card names. The helper looks up data for each name with the current call and leaves out a card
 * without data, while its band stays even if no card is left. Only the questions band has a title.
 */
import type { PageTreeSection } from "@quarvel/core/types";
import { TrialCardName as Card, TryQuarvelPageUrl } from "@quarvel/features/trial/names";
import { cardsFor } from "../../frame/cards";
import { speaking } from "../../frame/language";
import type { TreePage } from "../../frame/pages";
import { forGuests } from "../../frame/routes";

const GRAY = { layoutType: "COLOR", backgroundColor: "uiRibbonBackgroundGray" };
const WHITE = { layoutType: "COLOR", backgroundColor: "uiRibbonBackgroundWhite" };
const BLUE = { layoutType: "COLOR", backgroundColor: "uiRibbonBackgroundBlue" };

const page: TreePage = forGuests((call) => {
  const section = (id: string, band: object, names: string[], title?: string): PageTreeSection => ({
    id,
    ...band,
    subSections: [
      {
        id: 1,
        title,
        cards: names.flatMap((name) => {
          const [data] = cardsFor([name], call);
          // flatMap flattens the empty array away, so a missing card leaves no gap; with three
          // names and data for two, the band gets two cards.
          return data ? { id: 1, name, data: { ...data } } : [];
        }),
      },
    ],
  });
  return {
    sections: [
      section("trial", WHITE, [Card.MAIN]),
      section("next", GRAY, [Card.USAGE, Card.HOW_TO, Card.SEE_PLAN]),
      section("tips", WHITE, [Card.TIPS, Card.SECURITY, Card.BYOD, Card.INVITE_OTHERS]),
      section("questions", BLUE, [Card.FAQ], speaking(call)("Questions", "Preguntas")),
      section("terms", GRAY, [Card.LICENSE_AGREEMENT]),
    ],
    analytics: {
      pageLoad: {
        friendlyPageName: "Try Quarvel Dashboard",
        locationUrl: TryQuarvelPageUrl.TryQuarvelDashboard,
        pageFunction: "Service",
        lineOfBusiness: "Wireless",
        flowCode: "TRYQUARVEL",
      },
    },
  };
});

export default page;
