/*
 * Builds a slim home card with fixed English and Spanish texts that links to the visit page.
 */
import { slimCard } from "../home/slimCard";

export default slimCard(
  "TECHNICIAN_VISIT_CARD",
  {
    en: { title: "Technician visit tomorrow", subtitle: "Between 1 and 3 PM" },
    es: { title: "Visita técnica mañana", subtitle: "Entre la 1 y las 3 PM" },
  },
  "/support/technician-visit",
);
