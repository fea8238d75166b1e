import type { Card } from "../../frame/pages";
import { homesOf } from "../household/households";
import { internetServiceOf } from "../services/internetServices";

const card: Card = (call) => {
  const services = homesOf(call).map((home) => internetServiceOf(call, home));
  return services.length ? { services } : undefined;
};

export default card;
