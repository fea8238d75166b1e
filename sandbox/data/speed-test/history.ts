/*
 * Generates the wireless speed tests of an account and lays out two histories: the home's stored
 * tests in two tabs, the wireless ones in a single list. Both pass through figures for the fields
 * they share and carry the same analytics. The cards read from here too, taking the first match of
 * wirelessTestsOf as the latest test.
 */
import type {
  CardAndHistoryAnswer,
  HistoryTab,
  HomeHistoryEntry,
  InternetCardAndHistory,
  WirelessHistoryEntry,
} from "@quarvel/features/speed-test/names";
import { DAY_MS, HOUR_MS } from "../../frame/clock";
import type { Call } from "../../frame/routes";
import { defineAccountShare } from "../../frame/world";
import type { Home, SpeedTest } from "../household/model";
import { noise, seedOf } from "../household/noise";
import { linkClick, pageReport } from "../services/reports";
import { lineOf } from "../wireless/lines";

interface WirelessTest extends SpeedTest {
  ctn?: string;
  accessPoint?: string;
}

/**
 * The tests are listed in this order, so the numbers must rise for the newest to come first.
 */
const DAYS_AGO = [4, 17, 38, 66, 104, 171, 255, 340, 415];

/** Newest first. */
export const wirelessTestsOf = defineAccountShare((world, { ban, status, lines: [line] }): WirelessTest[] => {
  // An account that is new or has no line has no tests; otherwise only its first line has been
  // tested.
  if (!line || status === "new") return [];
  // Each figure draws on a step of its own: for the test of 4 days ago the time uses step 4, the
  // download 5, the upload 6 and the latency 7. The days lie at least 13 apart, so no two tests
  // share a step.
  const chance = (step: number) => noise(seedOf(ban), step);
  return DAYS_AGO.map((daysAgo) => ({
    id: `wireless-${ban}-${daysAgo}`,
    at: world.now() - daysAgo * DAY_MS - Math.round(chance(daysAgo) * 6 * HOUR_MS),
    ctn: line.ctn,
    deviceName: lineOf(world, line.ctn).device.name,
    accessPoint: "Quarvel",
    downloadMbps: Math.round(45 + chance(daysAgo + 1) * 90),
    uploadMbps: Math.round(8 + chance(daysAgo + 2) * 14),
    latencyMs: Math.round(22 + chance(daysAgo + 3) * 20),
  }));
});

/**
 * A test that names no device is one of the gateway. The history filters by this and by its
 * opposite, so each test shows up in exactly one tab.
 */
export const isOfGateway = ({ macId, deviceName }: SpeedTest) => !macId && !deviceName;

export const formatted = (mbps: number) => mbps.toFixed(1);

const HISTORY_URL = "/myquarvelapp/virtual/speedtest/history";
const analytics = {
  historyClick: { ...linkClick("History", HISTORY_URL), linkPosition: "Header" },
  calendarDoneClick: linkClick("Calendar_Done", HISTORY_URL),
  calendarShowAllTimeClick: linkClick("Calendar_Show_All", HISTORY_URL),
  pageLoad: { data: pageReport("Speed Test History", "speedtest/history").pageLoad },
};

const TAB_LABELS = {
  Internet: { en: "Internet", es: "Internet" },
  Device: { en: "Device", es: "Dispositivo" },
};

const tab = <Entry>({ language }: Call, name: keyof typeof TAB_LABELS, data: Entry[]): HistoryTab<Entry> => ({
  label: TAB_LABELS[name][language],
  data,
  analytics: { linkClick: linkClick(`${name}_Tab`, HISTORY_URL) },
});

const figures = ({ id, downloadMbps, uploadMbps, latencyMs }: SpeedTest) => ({
  id,
  downloadSpeedFormatted: formatted(downloadMbps),
  uploadSpeedFormatted: formatted(uploadMbps),
  latency: latencyMs,
});

export function homeHistory(
  call: Call,
  { speedTests, devices, gateway }: Home,
): Omit<InternetCardAndHistory, "card"> {
  // The name a device has now wins over the one kept with the test, so renaming it changes old
  // entries too. A test that names no device goes by the gateway's name.
  const entry = (test: SpeedTest): HomeHistoryEntry => ({
    ...figures(test),
    timestamp: new Date(test.at).toISOString(),
    deviceName: devices.find(({ macId }) => macId === test.macId)?.name ?? test.deviceName ?? gateway.name,
    isNetworkRun: test.isNetworkRun,
  });
  const internet = tab(call, "Internet", speedTests.filter(isOfGateway).map(entry));
  const device = tab(call, "Device", speedTests.filter((test) => !isOfGateway(test)).map(entry));
  // Without tests the history is undefined rather than two empty tabs; with at least one, the
  // other tab may still be empty.
  return { history: speedTests.length > 0 ? { internet, device } : undefined, analytics };
}

/** A bare list, whose speeds are written for people. */
export function wirelessHistory(call: Call): CardAndHistoryAnswer<WirelessHistoryEntry> {
  // The figures are spread first because the two speeds below replace theirs: "86.0" becomes "86.0
  // Mbps".
  const history = wirelessTestsOf(call, call.account).map((test) => ({
    ...figures(test),
    downloadSpeedFormatted: `${formatted(test.downloadMbps)} Mbps`,
    uploadSpeedFormatted: `${formatted(test.uploadMbps)} Mbps`,
    dateTimeStamp: test.at,
    deviceName: test.deviceName ?? "",
    accessPoint: test.accessPoint,
  }));
  return { history, analytics };
}
