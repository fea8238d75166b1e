/*
 * Picks the one offer that suits the caller, or none. A trial found by `trialOf` comes first and
 * leads to keeping its number; otherwise a customer with nothing but broadband is invited to try
 * the network. The lists are `as const`, so names, paths and pictures keep their literal types.
 */
import { speaking } from "../../frame/language";
import type { GuestCall } from "../../frame/routes";
import { trialOf } from "./trials";

/** What the shop offers somebody on a trial, or a customer who could begin one. */
export function trialOffersOf(call: GuestCall) {
  const say = speaking(call);
  const isOnTrial = trialOf(call) !== undefined;
  // True also for a customer with no accounts at all, since `every` holds for an empty list.
  // Without a customer it is undefined, which counts as no.
  const mayTry = call.customer?.accounts.every(({ type }) => type === "broadband");
  if (isOnTrial) {
    return [
      {
        name: "Keep your trial number",
        path: "/buy/byod",
        poster: "ownPhonePoster",
        picture: "newLine",
        eyebrow: say("For your trial", "Para tu prueba"),
        title: say("Keep your trial number", "Conserva tu número de prueba"),
        subTitle: say(
          "Choose a plan before your trial ends, and the number goes on with it.",
          "Elige un plan antes de que termine tu prueba y el número sigue contigo.",
        ),
        shortLegal: say("For the account of your trial.", "Para la cuenta de tu prueba."),
        legalHtml: say(
          "For one line on an unlimited plan, chosen while the trial runs.",
          "Para una línea con un plan ilimitado, elegido durante la prueba.",
        ),
      },
    ] as const;
  }
  // Somebody who isn't signed in, or who has any account other than broadband, gets an empty list.
  if (!mayTry) return [];
  return [
    {
      name: "Try the network",
      path: "/trial",
      poster: "ownPhonePoster",
      picture: "ownPhone",
      eyebrow: say("30 days free", "30 días gratis"),
      title: say("Try our network", "Prueba nuestra red"),
      subTitle: say(
        "Add a second line to your phone by eSIM, and see how far it reaches.",
        "Agrega una segunda línea a tu teléfono por eSIM y mira hasta dónde llega.",
      ),
      shortLegal: say("One trial for each person.", "Una prueba por persona."),
      legalHtml: say(
        "For people without a wireless account. Your phone must be unlocked and have room for an eSIM.",
        "Para personas sin cuenta móvil. Tu teléfono debe estar desbloqueado y admitir una eSIM.",
      ),
    },
  ] as const;
}
