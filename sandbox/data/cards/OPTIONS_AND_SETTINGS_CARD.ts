/*
 * Lists what can be done with the line in view. The account and the state of the line decide which
 * entries join the two fixed ones.
 */
import type { OptionsAndSettingsData } from "@quarvel/features/wireless/hub";
import type { Call } from "../../frame/routes";
import { viewOf } from "../device-hub/view";
import { hasLock, lockOf } from "../wireless/lock";

const PAGE = "/acctmgmt/wireless";

export default function card(call: Call): OptionsAndSettingsData {
  const { account, state, say, link } = viewOf(call);
  // These two are offered for any line.
  const links: OptionsAndSettingsData["links"] = [
    {
      id: "voicemail",
      icon: "Phone",
      link: link("Reset voicemail password", "Restablecer la clave del buzón de voz", `${PAGE}/voicemail`),
    },
    { id: "sim", icon: "Simcard", link: link("Manage SIM or eSIM", "Administrar SIM o eSIM", `${PAGE}/sim`) },
  ];
  // unshift puts the lock at the top, ahead of voicemail. Its link also carries the account
  // number, since a lock belongs to the account and not to the line.
  if (hasLock(account)) {
    links.unshift({
      id: "accountLock",
      icon: "Lock",
      status: lockOf(call, account).isLocked ? say("Locked", "Bloqueada") : say("Unlocked", "Desbloqueada"),
      link: {
        ...link("Wireless account lock", "Bloqueo de la cuenta móvil", "native://accountLock"),
        pageParams: { accountNumber: account.ban },
      },
    });
  }
  // Only an active line can be suspended. With everything present the order is lock, voicemail,
  // SIM, suspend.
  if (state === "active") {
    links.push({
      id: "suspend",
      icon: "PauseCircle",
      link: link("Suspend this line", "Suspender esta línea", `${PAGE}/suspend`),
    });
  }
  return { header: say("Options and settings", "Opciones y configuración"), links };
}
