/*
 * Lists the internet service of each home, followed by the cards for its received extenders.
 * Without a home there is no card.
 */
import type { Card } from "../../frame/pages";
import { receivedExtenderCards } from "../activation/serviceCards";
import { homesOf } from "../household/households";
import { internetServiceOf } from "../services/internetServices";

const card: Card = (call) => {
  const services = homesOf(call).flatMap((home) => [
    internetServiceOf(call, home),
    ...receivedExtenderCards(call, home),
  ]);
  return services.length ? { services } : undefined;
};

export default card;
