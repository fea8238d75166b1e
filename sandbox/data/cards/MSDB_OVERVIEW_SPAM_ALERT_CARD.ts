/*
 * Tells customers with phones that spam and fraud calls are handled phone by phone.
 */
import type { SpamAlertData } from "@quarvel/features/security/dashboard";
import { speaking } from "../../frame/language";
import type { Card } from "../../frame/pages";
import { phonesOf } from "../protection/protection";

const card: Card = (call): SpamAlertData | undefined => {
  // The advice is to open a phone, so it is left out when there is none.
  if (phonesOf(call).length === 0) return undefined;
  const label = speaking(call)(
    "You decide for each phone what happens to spam and fraud calls: open a phone to choose.",
    "Tú decides en cada teléfono qué pasa con las llamadas de spam y fraude: abre uno para elegir.",
  );
  return { label };
};

export default card;
