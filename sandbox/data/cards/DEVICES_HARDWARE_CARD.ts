/*
 * Lists the internet packages of the customer's accounts with their street addresses, and tells
 * whether the open account's home is on internet backup.
 */
import type { HardwareCardData } from "@quarvel/features/home-network/hardware";
import { speaking } from "../../frame/language";
import type { Card } from "../../frame/pages";
import { homeOf } from "../household/households";
import { serviceStateOf } from "../household/status";

const card: Card = (call): HardwareCardData => {
  const say = speaking(call);
  // The backup state comes from this home alone, although the list covers the customer's other
  // accounts too.
  const home = homeOf(call, call.account);
  // The open account comes first, and an empty array drops each account without internet: a
  // wireless and a fiber account give one entry. The backup texts are sent even when `active` is
  // false.
  return {
    heading: say("Network hardware", "Equipos de la red"),
    accountDetails: {
      details: [
        call.account,
        ...call.customer.accounts.filter((account) => account !== call.account),
      ].flatMap((account) =>
        account.internet
          ? { packageName: homeOf(call, account).site.packageName, address: account.internet.address.street }
          : [],
      ),
    },
    internetBackupData: {
      active: serviceStateOf(call, home) === "onBackup",
      title: say("You're on internet backup", "Estás usando el respaldo de internet"),
      description: say(
        "Your phone keeps your home online until the outage is over.",
        "Tu teléfono mantiene tu hogar en línea hasta que termine la interrupción.",
      ),
      ctaLabel: say("Manage it in Domivo", "Administrarlo en Domivo"),
      nativeDeepLink: "domivo://cards/backup",
    },
  };
};

export default card;
