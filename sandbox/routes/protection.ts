/*
 * Reads and changes how lines are protected, and shows simple pages for the makers' apps. Both
 * routes that change toggles end in change, one with a list and the other with its single toggle
 * wrapped in one. A line must be enrolled before its toggles can change, and the start route is
 * where enroll is called.
 */
import { API_ROUTES } from "@quarvel/core/config/routes";
import {
  RingmoatSettingsToggleAction,
  RingmoatSettingsToggleId,
  type RingmoatToggle,
} from "@quarvel/features/security/names";
import { APP_STORE_PATH } from "../data/protection/links";
import { modalDataOf, settingsOf } from "../data/protection/modalData";
import { type CallSettings, enroll, protect, protectionOf, treatCalls } from "../data/protection/protection";
import { lineOf } from "../data/wireless/lines";
import { askedLine } from "../frame/guards";
import { speaking } from "../frame/language";
import { page } from "../frame/page";
import { type Call, defineRoutes, fail, forGuests } from "../frame/routes";

const { getModalData, ringmoatSettingsToggles, ringmoatUpdateSettingsToggles } = API_ROUTES.MSDB;

const SUCCESS = { status: "SUCCESS" };

/**
 * The id and the action must each be known, and "Fraud" cannot go with "Voicemail". A missing
 * toggle arrives as an empty object and fails here.
 */
const isToggle = ({ id, action }: RingmoatToggle) =>
  Object.values(RingmoatSettingsToggleId).includes(id) &&
  Object.values(RingmoatSettingsToggleAction).includes(action) &&
  !(id === "Fraud" && action === "Voicemail");

function change(call: Call, toggles: RingmoatToggle[]) {
  const line = lineOf(call, askedLine(call).ctn);
  // An empty list needs its own test because every is true for it. One bad toggle rejects the
  // whole list before anything changes.
  if (toggles.length === 0 || !toggles.every(isToggle)) return fail(400);
  if (!protectionOf(call, line).isEnrolled) return fail(409);
  // The toggles become an object keyed by id, so ids that were not sent are absent, and of an id
  // sent twice the last action counts.
  treatCalls(
    call,
    line,
    Object.fromEntries(toggles.map(({ id, action }) => [id, action])) as Partial<CallSettings>,
  );
  return SUCCESS;
}

const APPS = {
  vexlon: { name: "Vexlon", en: "Phone protection", es: "Protección del teléfono" },
  domivo: { name: "Domivo", en: "Your home network", es: "Tu red de casa" },
};

export default defineRoutes({
  [`GET ${getModalData}`]: (call) => ({ data: modalDataOf(call) }),

  [`GET ${ringmoatSettingsToggles}`]: (call) => ({
    ctns: (call.query.ctns ?? "").split(",").map((ctn) => settingsOf(call, lineOf(call, ctn))),
  }),
  [`POST ${ringmoatSettingsToggles}`]: (call) => change(call, call.body.toggles ?? []),
  [`POST ${ringmoatUpdateSettingsToggles}`]: (call) => change(call, [call.body.toggle ?? {}]),

  /** What the buttons of the site's pages do. */
  "POST /msapi/mobile-security/start": (call) => {
    const line = lineOf(call, askedLine(call).ctn);
    // Anything but "enroll" protects the line, and only "advanced" passes true.
    if (call.body.what === "enroll") enroll(call, line);
    else protect(call, line, call.body.what === "advanced");
    return SUCCESS;
  },

  /** The makers' apps, which browsers cannot open. */
  [`GET ${APP_STORE_PATH}/:app`]: forGuests((call) => {
    // hasOwn keeps inherited names such as "toString" from passing for an app, which a plain
    // lookup would allow.
    const app = Object.hasOwn(APPS, call.params.app ?? "") && APPS[call.params.app as keyof typeof APPS];
    if (!app) return fail(404);
    const button = speaking(call)("Install", "Instalar");
    return page(
      app.name,
      `<main class="column"><h1>${app.name}</h1><p>${app[call.language]}</p><button disabled>${button}</button></main>`,
      call.language,
    );
  }),
});
