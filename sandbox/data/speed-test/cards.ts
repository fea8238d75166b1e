/*
 * Builds the speed test cards for the home's gateway and for the phone from one template. The kind
 * picks the description and goes into the analytics names. Without a fitting test, recentTest is
 * undefined and the card still offers the button to run one.
 */
import type { SpeedTestEntryCardData } from "@quarvel/features/speed-test/names";
import type { Call } from "../../frame/routes";
import { contentOf } from "../home/cardLink";
import type { Home, SpeedTest } from "../household/model";
import { linkClick } from "../services/reports";
import { isOfGateway, wirelessTestsOf } from "./history";

const WORDS = {
  en: {
    heading: "Speed test",
    gateway: "The speed that reaches your home",
    device: "How fast the phone you’re holding is, right where you are",
    run: "Run a speed test",
    tested: "Tested",
  },
  es: {
    heading: "Prueba de velocidad",
    gateway: "La velocidad que llega a tu hogar",
    device: "Qué tan rápido es el teléfono que tienes en la mano, donde estás",
    run: "Probar la velocidad",
    tested: "Probado el",
  },
};

const MOMENT = { month: "short", day: "numeric", hour: "numeric", minute: "2-digit" } as const;

function entryCard(
  { language, headers }: Call,
  kind: "gateway" | "device",
  test: SpeedTest | undefined,
): SpeedTestEntryCardData {
  const words = WORDS[language];
  const moment = (at: number) =>
    new Date(at).toLocaleString(`${language}-US`, { ...MOMENT, timeZone: headers["native-tz"] });
  return {
    heading: words.heading,
    description: words[kind],
    recentTest: test && {
      downloadSpeed: test.downloadMbps,
      uploadSpeed: test.uploadMbps,
      date: `${words.tested} ${moment(test.at)}`,
    },
    cta: {
      label: words.run,
      analytics: { linkClick: linkClick("Run_Speed_Test", `/myquarvelapp/virtual/speedtest/${kind}`) },
    },
    analytics: {
      impressionView: { ...contentOf(`Speed_Test_${kind}`, "Speed test"), slotOrder: 1, componentOrder: 1 },
    },
  };
}

export const gatewaySpeedCard = (call: Call, home: Home) =>
  entryCard(call, "gateway", home.speedTests.find(isOfGateway));

/** With the last test of the line that the call names, else of its account. */
export function wirelessSpeedCard(call: Call) {
  // The tests come newest first, so the first match is the latest. They all carry the ctn of the
  // account's first line, so a call that names another line gets a card without a recent test.
  const last = wirelessTestsOf(call, call.account).find(({ ctn }) => !call.line || ctn === call.line.ctn);
  return entryCard(call, "device", last);
}
