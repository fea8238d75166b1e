/*
 * States for the phone in view whether basic and advanced protection are on, and offers the next
 * step: opening Vexlon when advanced protection runs, turning it on when it does not.
 */
import type { DeviceSecurityData } from "@quarvel/features/security/device-details";
import type { Card } from "../../frame/pages";
import { reportsOf } from "../home/cardLink";
import { ADVANCED_PATH, forLine, standInForApp } from "../protection/links";
import { isProtected } from "../protection/protection";
import { actionOf, phoneViewOf } from "../protection/view";

const card: Card = (call): DeviceSecurityData | undefined => {
  const view = phoneViewOf(call);
  if (!view) return undefined;
  const { line, protection, say } = view;
  // Advanced protection hangs on this one status, while isProtected decides about the basic one,
  // so a phone can show basic on and advanced off.
  const isAdvanced = protection.status === "PLUS_ACTIVE";
  // Shared by both facts. The Spanish words are feminine to agree with "protección".
  const [on, off] = [say("On", "Activa"), say("Off", "Desactivada")];
  const isOn = isProtected(protection);
  return {
    title: line.device.name,
    facts: [
      { label: say("Basic protection", "Protección básica"), value: isOn ? on : off, isGood: isOn },
      {
        label: say("Advanced protection", "Protección avanzada"),
        value: isAdvanced ? on : off,
        isGood: isAdvanced,
      },
    ],
    action: isAdvanced
      ? actionOf("MANAGE", say("Open Vexlon", "Abrir Vexlon"), standInForApp(call, "vexlon"))
      : actionOf(
          "UPGRADE",
          say("Turn on advanced protection", "Activar la avanzada"),
          forLine(ADVANCED_PATH, line),
        ),
    analytics: { impressionClick: reportsOf("Device Security", "Device security", ADVANCED_PATH).linkClick },
  };
};

export default card;
