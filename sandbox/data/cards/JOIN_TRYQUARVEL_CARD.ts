/*
 * Invites guests to try the network, by way of a slim card with a link text added.
 */
import type { Card } from "../../frame/pages";
import { forGuests } from "../../frame/routes";
import { slimCard } from "../home/slimCard";

const card: Card = forGuests((call) => {
  // slimCard gives back a function of the call, which is why both languages are passed in here.
  const trial = slimCard(
    "JOIN_TRYQUARVEL_CARD",
    {
      en: {
        title: "Bring your world together",
        subtitle: "Try our network on your own phone with an eSIM.",
      },
      es: {
        title: "Reúne todo tu mundo",
        subtitle: "Prueba nuestra red en tu propio teléfono con una eSIM.",
      },
    },
    "/trial",
  );
  // data follows the spread, so it would replace a data field of the slim card.
  return {
    ...trial(call),
    data: { linkText: call.language === "es" ? "Comienza tu prueba" : "Start your trial" },
  };
});

export default card;
