/*
 * Totals the traffic of the home's devices over the last 24 hours, compares it with the 24 hours
 * before, and puts the gateway's speed card beside it. A home out of service gets no card.
 */
import { formatFileSize } from "@quarvel/core/utils/pure";
import type { UsageSpeedData } from "@quarvel/features/internet/dashboard";
import { speaking } from "../../frame/language";
import type { Card } from "../../frame/pages";
import { last24Hours } from "../household/periods";
import { isUnitOnline } from "../household/status";
import { bytesOf, trafficIn } from "../household/usage";
import { isInService } from "../internet/dashboard";
import { askedHome, clicked } from "../internet/home";
import { gatewaySpeedCard } from "../speed-test/cards";

const card: Card = (call) => {
  const home = askedHome(call);
  if (!isInService(call, home)) return undefined;
  const say = speaking(call);
  const day = last24Hours(call);
  const bytes = bytesOf(trafficIn(home.devices, day));
  // The same window moved back by 24 hours, ending at the hour where the current one begins.
  const before = bytesOf(trafficIn(home.devices, { ...day, from: day.from - 24, to: day.from }));
  const { size, unitType } = formatFileSize(bytes);
  const speed = gatewaySpeedCard(call, home);
  // The percentage is worked out from raw bytes, not from the formatted size: 30 GB after 24 GB
  // gives (1.25 - 1) * 100 = 25, and a quieter day gives a negative number. With no traffic the
  // day before it is left out, as the division would give Infinity or NaN. While the gateway is
  // offline the speed card stays but loses its button.
  const data: UsageSpeedData = {
    ban: home.ban,
    title: say("Usage and speed", "Uso y velocidad"),
    usage: {
      title: say("Data in the last 24 hours", "Datos en las últimas 24 horas"),
      dataUsageData: {
        totalUsage: Number(size),
        unit: unitType,
        ...(before > 0 && {
          usagePercentage: (bytes / before - 1) * 100,
          recentUsagePercentage: say("[[X]] vs. the day before", "[[X]] vs. el día anterior"),
        }),
      },
      ...clicked("Data usage", "usage/internet"),
    },
    speed: isUnitOnline(call, home, home.gateway) ? speed : { ...speed, cta: undefined },
  };
  return { data };
};

export default card;
