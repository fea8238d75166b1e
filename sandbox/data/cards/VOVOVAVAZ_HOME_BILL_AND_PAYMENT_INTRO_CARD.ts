/*
 * Tells customers in their language that billing has moved to the More tab.
 */
import type { Card } from "../../frame/pages";

const WHERE = {
  en: "You can find your billing info on the More tab.",
  es: "Encuentra tu información de facturación en la pestaña Más.",
};

const card: Card = ({ language }) => ({ labels: { billingHasANewLocationMessage: WHERE[language] } });

export default card;
