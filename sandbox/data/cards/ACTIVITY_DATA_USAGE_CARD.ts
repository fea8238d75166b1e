/*
 * Builds the usage page's tiles, wireless first and then internet, each only if the customer has
 * that service. Lines are counted over all accounts, while the internet tile covers a single home,
 * whose devices' traffic is added up.
 */
import { fileSizeText } from "@quarvel/core/utils/pure";
import type { DataUsageActivityLanderCardData } from "@quarvel/features/usage/views";
import { speaking } from "../../frame/language";
import type { Card } from "../../frame/pages";
import { homeOf, homesOf } from "../household/households";
import { lastDays } from "../household/periods";
import { serviceStateOf } from "../household/status";
import { bytesOf, trafficIn } from "../household/usage";
import { linkClick } from "../services/reports";
import { devicePictureUrl } from "../shop/catalogue/devices";
import { allLinesOf } from "../wireless/lines";

const click = (name: string, page: string) => linkClick(name, `/myquarvelapp/virtual/usage/${page}`);

const card: Card = (call) => {
  const say = speaking(call);
  const lines = allLinesOf(call);
  // Lines that share a ban count as one account, so three lines on two bans read "3 lines, 2
  // accounts".
  const accounts = new Set(lines.map(({ ban }) => ban)).size;
  const ofAccounts = accounts > 1 ? say(`, ${accounts} accounts`, `, ${accounts} cuentas`) : "";
  const chosen = homesOf(call).length > 0 ? homeOf(call, call.account) : undefined;
  // A home that still awaits installation is treated as none: it gets no tile and its ban isn't
  // sent.
  const home = chosen && serviceStateOf(call, chosen) !== "preInstall" ? chosen : undefined;
  const cards: DataUsageActivityLanderCardData["cards"] = [];

  if (lines[0])
    cards.push({
      type: "wireless",
      cardImage: devicePictureUrl(call, lines[0].device),
      icon: "Smartphone",
      label: say("Wireless", "Móvil"),
      detail:
        lines.length > 1
          ? say(`${lines.length} lines`, `${lines.length} líneas`) + ofAccounts
          : say("1 line", "1 línea"),
      linkClick: click("Wireless usage", "wireless"),
    });
  if (home) {
    // The sum starts at 0 and adds each day's bytes over the home's devices. It is worked out for
    // a suspended home too, although its tile then shows the state instead.
    const bytes = lastDays(call, 7, "yesterday").reduce(
      (sum, day) => sum + bytesOf(trafficIn(home.devices, day)),
      0,
    );
    const week = fileSizeText(bytes);
    cards.push({
      type: "internet",
      cardImage: "Gateway",
      icon: "Wifi",
      label: say("Internet", "Internet"),
      detail:
        serviceStateOf(call, home) === "suspended"
          ? say("Suspended", "Suspendido")
          : say(`${week} in 7 days`, `${week} en 7 días`),
      linkClick: click("Internet usage", "internet"),
    });
  }

  // A customer with neither service gets an empty list of tiles but keeps the link to account
  // usage.
  const data: DataUsageActivityLanderCardData = {
    title: say("Usage", "Uso"),
    ban: home?.ban,
    cards,
    accountUsage: {
      label: say("See account usage", "Ver el uso de la cuenta"),
      linkClick: click("Account usage", "account"),
    },
  };
  return { data };
};

export default card;
