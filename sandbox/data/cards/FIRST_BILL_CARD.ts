/*
 * Tells a new customer that the first bill is coming, with a link to a support page.
 */
import { slimCard } from "../home/slimCard";

export default slimCard(
  "FIRST_BILL_CARD",
  {
    en: { title: "Your first bill is on its way", subtitle: "We’ll tell you when it’s ready" },
    es: { title: "Tu primera factura está en camino", subtitle: "Te avisaremos cuando esté lista" },
  },
  "/support/first-bill",
);
