import type { NetworkMapCardData } from "@quarvel/features/coverage-map";
import type { Language } from "../../frame/language";
import type { Card } from "../../frame/pages";
import { MAP_PAGE_URL } from "../coverage/extendedData";
import { reportsOf } from "../home/cardLink";

const DATA: Record<Language, NetworkMapCardData> = {
  en: { title: "Coverage map", description: "Cell towers and public Wi-Fi around you" },
  es: { title: "Mapa de cobertura", description: "Torres celulares y Wi-Fi público cerca de ti" },
};

const { impressionView, linkClick } = reportsOf("Network Map Card", "Coverage map", MAP_PAGE_URL);

const card: Card = ({ language }) => ({
  data: DATA[language],
  analytics: { impressionView, impressionClick: linkClick },
});

export default card;
