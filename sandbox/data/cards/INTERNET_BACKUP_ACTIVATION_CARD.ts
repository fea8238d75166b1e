/*
 * Offers internet backup for the home the call asks about. Two variants travel together, one to
 * set backup up and one to manage it, and nothing here chooses between them.
 */
import type { BackupCardData } from "@quarvel/features/internet/dashboard";
import { speaking } from "../../frame/language";
import type { Call } from "../../frame/routes";
import { reportsOf } from "../home/cardLink";
import { canHaveBackup } from "../internet/dashboard";
import { askedHome, clicked } from "../internet/home";

export default function card(call: Call): BackupCardData | undefined {
  const home = askedHome(call);
  // The one condition for the card; past it, the content depends on the home only through its ban.
  if (!canHaveBackup(call, home)) return undefined;
  const say = speaking(call);
  // The click report goes to the set-up button and the impression to the card as a whole. The
  // manage button gets its own report from clicked().
  const { impressionView, linkClick } = reportsOf(
    "Internet backup",
    "Set up backup",
    "/myquarvelapp/virtual/services/internet/backup/offer",
  );
  return {
    data: {
      ban: home.ban,
      eyebrow: say("Internet backup", "Respaldo de internet"),
      activationCard: {
        title: say("Don't let an outage stop you", "Que una interrupción no te detenga"),
        description: say(
          "Your phone can keep your home online. It's included with your plans.",
          "Tu teléfono puede mantener tu hogar en línea. Está incluido en tus planes.",
        ),
        cta: {
          label: say("Set up backup", "Configurar el respaldo"),
          analytics: { impressionLinkClick: linkClick },
        },
      },
      manageCard: {
        cta: {
          label: say("Manage backup", "Administrar el respaldo"),
          ...clicked("Manage backup", "services/internet/backup/settings"),
        },
      },
    },
    analytics: { data: impressionView },
  };
}
