/*
 * Invites to a tour of the app, with the fields at the top level instead of under `data`.
 */
import { speaking } from "../../frame/language";
import type { Card } from "../../frame/pages";

const card: Card = (call) => {
  const say = speaking(call);
  return {
    title: say("Take a quick tour", "Haz un recorrido rápido"),
    subtitle: say("See what you can do in myQuarvel.", "Descubre lo que puedes hacer en myQuarvel."),
    iconName: "Ai",
  };
};

export default card;
