/*
 * Fills an advertising slot with a general banner and a personal one. The title follows the call's
 * language, while both banner texts are in English.
 */
import type { Card } from "../../frame/pages";

const banner = (text: string, name: string) => ({ text, imageUrl: `/sandbox/banners/${name}.svg` });

const card: Card = ({ language }) => ({
  title: language === "es" ? "Anuncio" : "Advertisement",
  destLink: "/deals",
  data: {
    width: 320,
    height: 100,
    banner: banner("A case for every phone, from $15", "cases"),
    personalBanner: banner("A case for your Lumo 12, $25", "lumo-case"),
  },
});

export default card;
