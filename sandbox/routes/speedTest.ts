/*
 * Simulates speed tests and keeps their results. The measuring routes pace real transfers to the
 * phone's line, while the gateway routes wait and then report the speeds set for the account's
 * line. Finished tests pass through `measured` and go to the front of the home's or the wireless
 * list, from which the history routes answer. `POST /sandbox/line` changes the speeds that later
 * tests find.
 */
import { randomUUID } from "node:crypto";
import { setTimeout as wait } from "node:timers/promises";
import { API_EXPERIENCE, API_ROUTES, MEASURING_PATH, QUERY_API_ROUTES } from "@quarvel/core/config/routes";
import type { DownloadResult, UploadResult } from "@quarvel/features/home-network/gateway";
import {
  type CardAndHistoryAnswer,
  type DeviceTestRecord,
  type InternetCardAndHistory,
  type SpeedTestMetaData,
  toKbps,
  toMbps,
  type WirelessHistoryEntry,
} from "@quarvel/features/speed-test/names";
import { supportFooter } from "../data/gateway/supportFooter";
import { homeOf, householdOf, isHome } from "../data/household/households";
import { isUnitOnline } from "../data/household/status";
import { phoneOf } from "../data/phone";
import { gatewaySpeedCard, wirelessSpeedCard } from "../data/speed-test/cards";
import { formatted, homeHistory, wirelessHistory, wirelessTestsOf } from "../data/speed-test/history";
import { guestLineOf, phoneLineOf, type SpeedLine, setSpeedLine, speedLineOf } from "../data/speed-test/line";
import { noiseOf, paced } from "../data/speed-test/pacing";
import { MAX_BODY_BYTES } from "../frame/bodies";
import { ownAccount } from "../frame/guards";
import { type Call, defineRoutes, forGuests, type GuestCall, refuse, stream } from "../frame/routes";

const { DOMIVO } = API_ROUTES;
const { SPEED_TEST } = QUERY_API_ROUTES;

/**
 * The shared start of ping, download and upload: an offline phone is refused before any delay, and
 * `no-store` keeps a cache from answering a later measurement.
 */
function measuredLine(call: GuestCall) {
  if (phoneOf(call).connection === "none") refuse(503, { message: "The phone is offline" });
  call.reply.header("cache-control", "no-store");
  return phoneLineOf(call);
}

/** The gateway takes its time, and must be there before and after. */
async function gatewayTest(call: Call) {
  const home = homeOf(call, call.account);
  // Speeds belong to the account that owns the home's `ban`, so the line is looked up through it.
  const line = speedLineOf(call, ownAccount(call.customer, home.ban));
  const isThere = () => isUnitOnline(call, home, home.gateway);
  // A gateway that is already offline fails at once. One that goes offline during the wait, say
  // 200 ms, is caught by the second check.
  if (isThere()) await wait(line.gatewayTestMs);
  if (!isThere()) refuse(503, { message: "The gateway does not answer" });
  return { home, line };
}

/**
 * Turns speeds in kbps into a stored record in Mbps. The values may be strings from a query, hence
 * the conversions; a missing latency counts as 0.
 */
function measured(call: Call, { downloadSpeed, uploadSpeed, latency = 0 }: Partial<DeviceTestRecord>) {
  const [down, up] = [Number(downloadSpeed), Number(uploadSpeed)];
  // Written as a negated test so that NaN, from a missing or unreadable speed, is refused along
  // with zero and negative values.
  if (!(down > 0 && up > 0)) refuse(400, { message: "A test has two speeds" });
  return {
    id: randomUUID(),
    at: call.now(),
    downloadMbps: toMbps(down),
    uploadMbps: toMbps(up),
    latencyMs: Math.round(latency),
  };
}

export default defineRoutes({
  [`GET ${MEASURING_PATH}/ping`]: forGuests(async (call) => {
    const { delayMs, provider } = measuredLine(call);
    await wait(delayMs);
    return { provider };
  }),

  [`GET ${MEASURING_PATH}/download`]: forGuests((call) => {
    const { downMbps, delayMs } = measuredLine(call);
    // A missing or unreadable `bytes` counts as 0, and larger requests are cut to
    // `MAX_BODY_BYTES`.
    const bytes = Math.min(Number(call.query.bytes) || 0, MAX_BODY_BYTES);
    return stream(paced(noiseOf(bytes), downMbps, delayMs));
  }),

  [`POST ${MEASURING_PATH}/upload`]: forGuests(async (call) => {
    const { upMbps, delayMs } = measuredLine(call);
    let bytes = 0;
    // The body is read to its end at the line's pace, and the bytes that arrived are counted, not
    // those announced.
    for await (const chunk of paced(call.upload, upMbps, delayMs)) bytes += chunk.length;
    return { bytes };
  }),

  // Stores nothing: the client keeps this speed and sends it along as `downloadKbps` when it asks
  // for the upload.
  [`GET ${API_EXPERIENCE}${DOMIVO.downloadSpeed}`]: async (call): Promise<DownloadResult> => {
    const { downMbps } = (await gatewayTest(call)).line;
    return { downloadSpeed: toKbps(downMbps), downloadSpeedFormatted: formatted(downMbps), packetLoss: 0 };
  },

  [`GET ${API_EXPERIENCE}${DOMIVO.uploadSpeed}`]: async (call): Promise<UploadResult> => {
    const { home, line } = await gatewayTest(call);
    const upload = { uploadSpeed: toKbps(line.upMbps), latency: line.delayMs };
    // A test is stored only with both speeds, so a call without `downloadKbps` ends in 400 here,
    // after the gateway's wait and before anything is saved.
    const test = measured(call, { ...upload, downloadSpeed: Number(call.query.downloadKbps) });
    // Newest first, as in the other routes that store a test.
    home.speedTests.unshift(test);
    return { ...upload, uploadSpeedFormatted: formatted(line.upMbps), rgSpeedTestId: test.id };
  },

  /** The web page's test, which does not know the device that it ran on. */
  [`GET ${API_EXPERIENCE}${DOMIVO.saveSpeed}`]: (call) => {
    const { devices, speedTests } = homeOf(call, call.account);
    // The phone is recognized by its IP address among the home's devices; if none matches, the
    // test is kept without a `macId`.
    const phone = devices.find(({ ip }) => ip === phoneOf(call).ipAddress);
    speedTests.unshift({ ...measured(call, call.query), macId: phone?.macId, deviceName: "Wi-Fi" });
  },

  [`POST ${SPEED_TEST.baseUrl}/${SPEED_TEST.saveDeviceTest}`]: (call) => {
    const { isWireless, deviceName, macAddress, accessPoint }: DeviceTestRecord = call.body;
    const test = { ...measured(call, call.body), deviceName };
    // A call without a line of its own is filed under the customer's number.
    const ctn = call.line?.ctn ?? call.customer.ctn;
    // Wireless tests go to the account's own list with number and access point; others join the
    // home's tests, where `macId` names the device.
    if (isWireless) wirelessTestsOf(call, call.account).unshift({ ...test, ctn, accessPoint });
    else homeOf(call, call.account).speedTests.unshift({ ...test, macId: macAddress });
  },

  [`GET ${SPEED_TEST.baseUrl}/${SPEED_TEST.metaData}`]: (call): SpeedTestMetaData => {
    const home = householdOf(call, call.account);
    const address = call.account.internet?.address;
    const { customerServiceNumber } = supportFooter(call);
    // A household that is not a home has no gateway or plan to describe, so it gets the service
    // number alone.
    if (!isHome(home)) return { customerServiceNumber };
    return {
      customerServiceNumber,
      gatewayName: home.gateway.name,
      plan: { name: home.site.packageName, downloadMbps: home.site.downloadMbps },
      cityState: address && `${address.city}, ${address.state}`,
    };
  },

  [`GET ${SPEED_TEST.baseUrl}/${SPEED_TEST.internetHistory}`]: (call): InternetCardAndHistory => {
    // The card and the history are built from the same home, and the history's fields are spread
    // beside `card`.
    const home = homeOf(call, call.account);
    return { card: gatewaySpeedCard(call, home), ...homeHistory(call, home) };
  },

  [`GET ${SPEED_TEST.baseUrl}/${SPEED_TEST.wirelessHistory}`]: (
    call,
  ): CardAndHistoryAnswer<WirelessHistoryEntry> => ({
    card: wirelessSpeedCard(call),
    ...wirelessHistory(call),
  }),

  /** { downMbps: 20, upMbps: 5, delayMs: 10, gatewayTestMs: 200 }: for `ban`, else for all of whoever is here. */
  "POST /sandbox/line": forGuests((call) => {
    const { customer } = call;
    const { ban, ...change }: Partial<SpeedLine> & { ban?: string } = call.body ?? {};
    // A guest has a single line, yet it is wrapped in an array so that guests and customers get
    // the same shape.
    if (!customer) return [Object.assign(guestLineOf(call), change)];
    // Without `ban` the change applies to each of the customer's accounts; a `ban` that matches
    // none changes nothing and gives an empty array.
    return customer.accounts
      .filter((account) => !ban || account.ban === ban)
      .map((account) => setSpeedLine({ ...call, customer }, account, change));
  }),
});
