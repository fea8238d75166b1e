/*
 * Connects the call assistant's pages, settings, contacts, topics and history with their handlers,
 * and lets a sandbox request start a call to the customer. The assistant from ownAssistant is
 * shared state: the enabling and activating routes write its state, and another reads its
 * preferences. A started call gets an id from beginCall, which goes into the links as sessionId;
 * the takeover and reject routes each take a call's id from their query.
 */
import { QUERY_API_ROUTES } from "@quarvel/core/config/routes";
import type { SelectedPreferences } from "@quarvel/features/call-assistant/figure";
import type { UpdateAssistantBody } from "@quarvel/features/call-assistant/lander";
import type { TakeoverAnswer } from "@quarvel/features/call-assistant/screening";
import { deleteContact, handedContacts, uploadContacts } from "../data/call-assistant/contacts";
import { fileCall, historyDay, historySummary } from "../data/call-assistant/history";
import { screenLabels } from "../data/call-assistant/labels";
import { landerPage } from "../data/call-assistant/landerPage";
import { beginCall, ownAssistant, takeOver, turnAway } from "../data/call-assistant/lines";
import { CALL_ASSISTANT_PATH, mediaFile } from "../data/call-assistant/media";
import { onboarding } from "../data/call-assistant/onboarding";
import { preferencesPage, updatePreferences } from "../data/call-assistant/preferences";
import { form } from "../data/call-assistant/reports";
import { callScripts, isScript } from "../data/call-assistant/scripts";
import { callSession } from "../data/call-assistant/session";
import { topicsPage, updateTopic } from "../data/call-assistant/topicsPage";
import { Answer, defineRoutes, fail, forGuests, type Routes } from "../frame/routes";

/**
 * baseUrl is split off so that the remaining keys are just the names that at accepts.
 */
const { baseUrl, ...paths } = QUERY_API_ROUTES.PERSONAL_ASSISTANT;
/**
 * Builds a route key from a method and a path name. The name is checked against the config's keys,
 * so a misspelt one fails when types are checked.
 */
const at = (method: "GET" | "POST", path: keyof typeof paths) => `${method} ${baseUrl}/${paths[path]}`;

const FLOWS = ["ACCEPT", "REJECT", "REVIEW"];

const routes: Routes = {
  [at("GET", "landerPageData")]: landerPage,
  // Sets whatever state the body asks for, and returns nothing.
  [at("POST", "updateAssistantEnabled")]: (call) => {
    const { state }: UpdateAssistantBody = call.body;
    ownAssistant(call).state = state;
  },

  [at("GET", "onBoarding")]: onboarding,
  // Unlike the route above, this reads no body: activating can lead to just one state.
  [at("POST", "activate")]: (call) => {
    ownAssistant(call).state = "ACTIVE";
  },

  [at("GET", "preferences")]: preferencesPage,
  [at("POST", "updatePreferences")]: updatePreferences,
  [at("GET", "selectedPreferences")]: (call): SelectedPreferences => ({
    colorName: ownAssistant(call).preferences.color,
  }),

  [at("GET", "getBlockedCallers")]: handedContacts,
  [at("POST", "uploadContacts")]: uploadContacts,
  [at("GET", "deleteContacts")]: deleteContact,

  [at("GET", "getBlockedIntents")]: topicsPage,
  [at("POST", "updateBlockedIntents")]: updateTopic,
  // Missing labels become a 404 instead of an empty answer.
  [at("GET", "getScreenLabels")]: (call) => screenLabels(call) ?? fail(404),

  [at("GET", "history")]: historySummary,
  [at("GET", "historyDetails")]: historyDay,
  [at("POST", "feedbackReport")]: fileCall,

  [at("GET", "session")]: callSession,
  // takeOver does the work on the call; the answer just carries the form for analytics.
  [at("GET", "takeover")]: (call): TakeoverAnswer => {
    takeOver(call, call.query.id);
    return {
      analytics: { callScreeningPage: { answerTakeOverCallFormResponse: form("Accept call", "Takeover") } },
    };
  },
  [at("GET", "reject")]: (call) => turnAway(call, call.query.id),

  [`GET ${CALL_ASSISTANT_PATH}/:file`]: forGuests(({ params: { file = "" } }) => {
    // A media file brings its own content type, so the Answer is built here directly.
    const found = mediaFile(file);
    return found ? new Answer(200, found.content, found.type, true) : fail(404);
  }),

  /** { script: "delivery" }: somebody calls the customer. Answers with the links of the phone's live view of the call. */
  "POST /sandbox/calls": (call) => {
    // A request without a body leaves script undefined, which is then refused with the list of
    // known scripts.
    const { script } = call.body ?? {};
    if (!isScript(script)) {
      return fail(400, { message: `Unknown script, not one of ${Object.keys(callScripts).join(", ")}` });
    }
    const screened = beginCall(call, script);
    // beginCall may give no call. The request still succeeds then, with no id and no links.
    if (!screened) return { links: {} };
    // Makes one pair for each flow, which Object.fromEntries turns into an object: ACCEPT leads to
    // a deep link ending in "flow=ACCEPT".
    const links = FLOWS.map((flow) => {
      const link = new URLSearchParams({ action: "personalAssistant", sessionId: screened.id, flow });
      return [flow, `/acctmgmt/deeplink?${link}`];
    });
    return { id: screened.id, links: Object.fromEntries(links) };
  },
};

export default defineRoutes(routes);
