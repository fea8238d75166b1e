import { speaking } from "../../frame/language";
import type { Card } from "../../frame/pages";
import { reportsOf } from "../home/cardLink";
import { locksOf } from "../protection/view";

const LOCK_URL = "native://accountLock";

const card: Card = (call) => {
  const { total, locked } = locksOf(call);
  if (total === 0) return undefined;
  const say = speaking(call);
  const state = () => {
    if (locked === 0) return say("Your account is {{not locked}}", "Tu cuenta {{no está bloqueada}}");
    if (total === 1) return say("Your account is {{locked}}", "Tu cuenta está {{bloqueada}}");
    return say(
      `{{${locked} of ${total}}} accounts are locked`,
      `{{${locked} de ${total}}} cuentas están bloqueadas`,
    );
  };
  return {
    title: say("Wireless account lock", "Bloqueo de cuenta móvil"),
    subtitle: state(),
    destLink: LOCK_URL,
    analytics: reportsOf("Account Lock Card", "Wireless account lock", LOCK_URL),
  };
};

export default card;
