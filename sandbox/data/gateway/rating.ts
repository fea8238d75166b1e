/*
 * Rates a phone's connection from the measurements in its request. Home Wi-Fi and cellular each
 * get a list of findings with points from 0 to 100, which are then combined into one score, a word
 * and a level for each finding. Other networks get no score, only texts saying why. The request is
 * the only source of measurements, and nothing is stored.
 */
import type { NetworkHealthRating, RatingRequest, StatusEntry } from "@quarvel/features/network-health";
import { speaking } from "../../frame/language";
import type { Call } from "../../frame/routes";

/** A finding, and its share of the score from 0 to 100. */
type Finding = Omit<StatusEntry, "ratingLabel" | "level"> & { points?: number; ratingLabel?: string };

/**
 * Places a value on a straight line from 0 at `worst` to 100 at `best`, and holds it there beyond
 * either end.
 */
const between = (value: number, worst: number, best: number) =>
  Math.round(100 * Math.min(1, Math.max(0, (value - worst) / (best - worst))));

/**
 * A level of -66 dBm lies halfway and gives 50; -42 dBm or stronger gives 100.
 */
const signalPoints = (dbm: number) => between(dbm, -90, -42);

/**
 * Counts the thresholds reached, so levels run from 1 to 4: 59 points reach 0 and 40 and give
 * level 2, while 60 points give level 3.
 */
const levelOf = (points: number) => [0, 40, 60, 85].filter((least) => points >= least).length;

function wordFor(call: Call, points: number | undefined) {
  const say = speaking(call);
  if (points === undefined) return say("Not measured", "Sin medir");
  const words = [
    say("Poor", "Mala"),
    say("Fair", "Regular"),
    say("Good", "Buena"),
    say("Excellent", "Excelente"),
  ];
  // Levels start at 1 and the words at index 0, hence the step back.
  return words[levelOf(points) - 1] ?? "";
}

/**
 * 16 Mbps is the fourth doubling of eight and scores 50. At 1 Mbps or less the score is 0, and a
 * missing speed stays unmeasured instead of counting as 0.
 */
const speed = (call: Call, { downloadSpeed: mbps }: RatingRequest, icon: StatusEntry["icon"]): Finding => ({
  id: "speed",
  type: "networkHealthStatus",
  icon,
  metric: speaking(call)("Speed", "Velocidad"),
  // Each doubling counts alike, up to 256 Mbps.
  points: mbps === undefined ? undefined : between(Math.log2(mbps), 0, 8),
  detail: mbps === undefined ? undefined : `${Math.round(mbps)} Mbps`,
});

/**
 * A null signal adds neither points nor detail, so it reads as not measured. The gateway finding
 * has points either way, which leaves `scored` at least one number to work with.
 */
function atHome(call: Call, request: RatingRequest): Finding[] {
  const say = speaking(call);
  const { wifiSignalStrength: dbm, rgRebooting } = request;
  return [
    {
      id: "signal",
      type: "wifiStatus",
      icon: "wifiSignal",
      metric: say("Wi-Fi signal", "Señal Wi-Fi"),
      ...(dbm !== null && { points: signalPoints(dbm), detail: `${dbm} dBm` }),
    },
    speed(call, request, "wifiSpeed"),
    {
      id: "gateway",
      type: "rgStatus",
      icon: "gateway",
      metric: say("Gateway", "Puerta de enlace"),
      points: rgRebooting ? 0 : 100,
      ratingLabel: rgRebooting ? say("Offline", "Sin conexión") : say("Online", "En línea"),
    },
  ];
}

/**
 * Any other connection type gets 35 points below, which reads as Poor.
 */
const GENERATION_POINTS: Record<string, number> = { "5G": 90, "4G": 70 };

const onCellular = (call: Call, request: RatingRequest): Finding[] => [
  {
    id: "network",
    type: "networkHealthStatus",
    icon: "MobileTower",
    metric: speaking(call)("Network", "Red"),
    points: GENERATION_POINTS[request.connectionType] ?? 35,
    detail: request.connectionType,
  },
  speed(call, request, "cellularSpeed"),
];

function scored(call: Call, findings: Finding[]) {
  // Drops findings without points but keeps a 0, which must pull the score down.
  const measured = findings.flatMap(({ points }) => points ?? []);
  // A connection is little better than its weakest link.
  const mean = measured.reduce((sum, points) => sum + points, 0) / measured.length;
  // Averages the mean and the lowest points. With 50, 100 and 100 the mean is about 83, and
  // halfway to 50 gives 67, which is Good. An empty list would give no number, so each list of
  // findings needs one with points.
  const score = Math.round((mean + Math.min(...measured)) / 2);
  // A label that a finding brings along, such as the gateway's, is kept; the others get the word
  // for their points.
  const statuses = findings.map(({ points, ratingLabel = wordFor(call, points), ...entry }) => ({
    ...entry,
    ratingLabel,
    level: points === undefined ? undefined : levelOf(points),
  }));
  return { scoreText: String(score), scoreLabel: wordFor(call, score), statuses };
}

/**
 * The tab with a score leaves itself out of `noScore` and explains only the other one. On a
 * foreign Wi-Fi or a cable both are explained, and any remaining connection type is treated as
 * cellular.
 */
export function ratingOf(call: Call, request: RatingRequest): NetworkHealthRating {
  const say = speaking(call);
  const without = (displayText: string) => ({ displayNoScore: true, displayText });
  const cellular = without(
    say(
      "Turn off Wi-Fi to get a score for the cellular network.",
      "Apaga el Wi-Fi para evaluar la red móvil.",
    ),
  );

  if (request.connectionType === "HOME_WIFI") {
    const connectionText = say("You're on your home Wi-Fi", "Estás en el Wi-Fi de tu hogar");
    return { tab: "internet", connectionText, noScore: { cellular }, ...scored(call, atHome(call, request)) };
  }
  if (request.connectionType === "WIFI" || request.connectionType === "ETHERNET") {
    const internet = without(
      say(
        "This network isn't your Quarvel home Wi-Fi, so we can't rate it.",
        "Esta red no es el Wi-Fi Quarvel de tu hogar y no podemos evaluarla.",
      ),
    );
    return { tab: "internet", noScore: { cellular, internet } };
  }
  const internet = without(
    say("Join your home Wi-Fi to get its score.", "Conéctate al Wi-Fi de tu hogar para evaluarlo."),
  );
  const connectionText = say("You're on the Quarvel cellular network", "Estás en la red móvil de Quarvel");
  return {
    tab: "cellular",
    connectionText,
    noScore: { internet },
    ...scored(call, onCellular(call, request)),
  };
}
