/*
 * Sums up the security of all phones in one entry card that leads to the overview page. The phones
 * whose standing is not "fine" decide the description, and only the first of them is named.
 */
import type { EntrypointDetails } from "@quarvel/features/security/dashboard";
import { speaking } from "../../frame/language";
import type { Card } from "../../frame/pages";
import { reportsOf } from "../home/cardLink";
import { phonesOf } from "../protection/protection";
import { locksOf, standingOf, standingText } from "../protection/view";

const card: Card = (call) => {
  const phones = phonesOf(call);
  if (phones.length === 0) return undefined;
  const say = speaking(call);
  const weak = phones
    .map((line) => ({ line, standing: standingOf(call, line) }))
    .filter(({ standing }) => standing !== "fine");
  // Undefined when every phone is fine. That makes isFullyProtected true and lets the description
  // fall back to the sentence about all phones.
  const [first] = weak;
  const { total, locked } = locksOf(call);
  const cardDetails: EntrypointDetails = { isFullyProtected: !first, isLocked: locked > 0 };
  const lockedText =
    total === 1
      ? say("Account locked", "Cuenta bloqueada")
      : say(`${locked} of ${total} accounts locked`, `${locked} de ${total} cuentas bloqueadas`);
  // With 2 of 3 accounts locked this reads "2 of 3 accounts locked · " and goes before the name of
  // the weak phone. It is not shown when no phone is weak.
  const lock = cardDetails.isLocked ? `${lockedText} · ` : "";
  const ofPhone = first && `${lock}${first.line.name}: ${standingText(call, first.standing)}`;
  return {
    title: say("Mobile security", "Seguridad móvil"),
    subtitle: say(
      "Call blocking and protection for your phones",
      "Bloqueo de llamadas y protección para tus teléfonos",
    ),
    description:
      ofPhone ??
      say("Security is on for all your phones", "La seguridad está activada en todos tus teléfonos"),
    cardDetails,
    analytics: reportsOf(
      "Security Card",
      "Mobile security",
      "/myquarvelapp/virtual/mobile-security-overview",
    ),
  };
};

export default card;
