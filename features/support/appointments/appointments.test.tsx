import { AnalyticsManager } from "@quarvel/core/analytics";
import { getAppSelector } from "@quarvel/core/store";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { realTimeUpdateService, UpdateTriggers } from "@quarvel/frame/pages/real-time-updates";
import {
  type Bench,
  comeBackAfter,
  holdRequests,
  hurryUntil,
  loseConnection,
  renderInApp,
  renderScreen,
  type Situation,
  takeOverTimers,
} from "@quarvel/testing/screens";
import { expect, it, vi } from "vitest";
import { idsOf, type PendingAppointmentInfo } from "./appointment";
import { cancelAppointment, getAvailableappointments, makeAppointment } from "./appointmentService";
import { CancelAppointmentModal } from "./details/CancelAppointmentModal";
import { selectAppointmentInfo } from "./state";

const params = { ban: "318820417" };
const details = (situation?: Situation) =>
  renderScreen("supportAppointmentDetails", { customer: "jane", params, ...situation });
const reschedule = (situation?: Situation) =>
  renderScreen("supportAppointmentReschedule", { customer: "jane", params, ...situation });
const button = (app: Bench, name: string | RegExp) => app.getByRole("button", { name });
const shows = (app: Bench, words: string | RegExp) =>
  expect.element(app.getByText(words).first()).toBeVisible();

async function chooseLateMorning(app: Bench) {
  await button(app, "Reschedule").click();
  await app
    .getByRole("radio", { name: /10 AM – 12 PM/ })
    .first()
    .click();
}

function dayName(daysAhead: number) {
  const day = new Date();
  day.setDate(day.getDate() + daysAhead);
  return new RegExp(`${day.toLocaleDateString("en-US", { month: "long", day: "numeric" })}\\b`);
}

/** The calendar opens at tomorrow's month. */
async function dayInCalendar(app: Bench, daysAhead: number) {
  await expect.element(button(app, "Show times")).toBeVisible();
  const day = button(app, dayName(daysAhead));
  if (!day.query()) await button(app, "Next month").click();
  return day;
}

it.each([
  { when: "is free", isLate: false },
  { when: "is free any more once one was chosen", isLate: true },
])("names a number to call where no day $when", async ({ isLate }) => {
  const body = { availableDates: [], availableAppointments: [] };
  const faults = [{ route: "POST */available-appointments", body }];
  const app = await reschedule(isLate ? {} : { faults });
  if (isLate) {
    await button(app, "Choose a day").click();
    await (await dayInCalendar(app, 3)).click();
    await app.haveFaults(...faults);
    await button(app, "Show times").click();
  }
  await shows(app, /no free times right now/);
  await expect.element(app.getByText("(800) 555-0142")).toBeVisible();
  await expect.element(button(app, "Choose a day")).not.toBeInTheDocument();
});

it("offers another day when a slot was just taken, and books the next choice once", async () => {
  const sent = vi.spyOn(AnalyticsManager, "sendRNFormResponse");
  const app = await reschedule();
  await expect.element(button(app, "Book this time")).toBeDisabled();
  await app.getByRole("radio", { name: /3 PM – 5 PM/ }).click();
  await button(app, "Book this time").click();
  await button(app, "Try another day").click();

  await expect.element(await dayInCalendar(app, 4)).toBeDisabled();
  await (await dayInCalendar(app, 5)).click();
  await button(app, "Show times").click();
  await expect.element(app.getByRole("radio", { name: dayName(5) }).first()).toBeVisible();
  await app.getByRole("radio", { name: /8 AM – 10 AM/ }).click();
  const book = button(app, "Book this time").element() as HTMLElement;
  book.click();
  book.click();
  await shows(app, "Your visit is rescheduled");
  expect(await app.journal("make-appointments")).toHaveLength(2);
  expect(sent.mock.calls.map(([response]) => response?.statusCode)).toEqual(["-1", "0"]);
});

const NOTHING_CHANGED = "Nothing has changed. Please try again.";

it.each([
  { when: "the answer to a booking was lost", status: 504, says: NOTHING_CHANGED },
  {
    when: "a booking was refused, as the visit has moved before",
    status: 409,
    says: /We couldn't book that time/,
  },
])("shows the time that holds when $when", async ({ status, says }) => {
  const app = await details();
  await chooseLateMorning(app);
  await app.haveFaults({ route: "POST */make-appointments", status, times: 1 });
  await button(app, "Book this time").click();
  await shows(app, says);

  const [lost] = await app.journal("make-appointments");
  await makeAppointment(lost?.body as object as Record<string, unknown>);
  rootNavigation.goBack();
  await shows(app, "10 AM – 12 PM");
  await expect.element(app.getByText("1 PM – 3 PM")).not.toBeInTheDocument();
});

it("shows a visit as it was moved, and then as canceled, while the carrier still tells of the old one", async () => {
  const app = await details();
  await shows(app, "1 PM – 3 PM");
  await app.control("lag", { seconds: 600 });
  const before = getAppSelector(selectAppointmentInfo).data?.calendarEvent;
  await chooseLateMorning(app);
  await button(app, "Book this time").click();
  await button(app, "Done").click();
  await shows(app, "10 AM – 12 PM");
  expect(app.getByText("1 PM – 3 PM").query()).toBeNull();
  expect(getAppSelector(selectAppointmentInfo).data?.calendarEvent?.startDate).not.toBe(before?.startDate);

  await button(app, "Cancel visit").click();
  await button(app, "Yes, cancel it").click();
  await button(app, "Done").click();
  rootNavigation.navigate("supportAppointmentDetails", params);
  await shows(app, "No visit is planned");
});

it("shows the new time of a moved visit whose rows come without icons", async () => {
  const app = await details({ faults: [{ route: "GET */appt-summary", without: ["icon"] }] });
  await app.control("lag", { seconds: 600 });
  await chooseLateMorning(app);
  await button(app, "Book this time").click();
  await button(app, "Done").click();
  await shows(app, "10 AM – 12 PM");
});

it("moves a visit that a chat over the page has moved elsewhere between two tries", async () => {
  const app = await details();
  await button(app, "Reschedule").click();
  const wished = app.getByRole("radio", { name: /10 AM – 12 PM/ }).first();
  await wished.click();
  await app.haveFaults({ route: "POST */make-appointments", status: 503, times: 1 });
  await button(app, "Book this time").click();
  await shows(app, NOTHING_CHANGED);

  const { appointment: visit } = getAppSelector(selectAppointmentInfo).data ?? {};
  const appointment = visit && idsOf(visit);
  const [, offer] = await getAvailableappointments({ appointment: { ...appointment, time: {} } });
  const other = offer?.availableAppointments?.findLast(({ id }) => id);
  const [refusal] = await makeAppointment({ appointment, slot: other });
  expect(refusal).toBeUndefined();
  await realTimeUpdateService.invokeRefresh(UpdateTriggers.TECH_APPOINTMENT_UPDATED);

  await button(app, "Try again").click();
  await expect.element(wished).toBeChecked();
  await button(app, "Book this time").click();
  await shows(app, "Your visit is rescheduled");
  await button(app, "Done").click();
  await shows(app, "10 AM – 12 PM");
  expect(await app.journal("make-appointments")).toHaveLength(3);
});

it("keeps the chosen time of a booking that had no connection", async () => {
  const app = await details();
  await chooseLateMorning(app);
  const reconnect = loseConnection();
  await button(app, "Book this time").click();
  await shows(app, "You're offline");
  reconnect();
  await button(app, "Try again").click();
  await button(app, "Book this time").click();
  await shows(app, "Your visit is rescheduled");
});

it("looks before it calls a visit not moved, or not cancelled", async () => {
  const lost = { status: 504, arrives: true, times: 1 };
  const app = await details({
    faults: ["make-appointments", "cancel-appointment"].map((path) => ({ route: `POST */${path}`, ...lost })),
  });
  await chooseLateMorning(app);
  await button(app, "Book this time").click();
  await shows(app, "Your visit is rescheduled");
  await button(app, "Done").click();
  await button(app, "Cancel visit").click();
  await button(app, "Yes, cancel it").click();
  await shows(app, "Your visit is canceled");
});

it("does not call a visit kept that may be cancelled, and finds it cancelled at the next try", async () => {
  const app = await details();
  await button(app, "Cancel visit").click();
  await app.haveFaults(
    { route: "POST */cancel-appointment", status: 504, arrives: true },
    { route: "GET */appt-summary", body: "{}" },
  );
  takeOverTimers();
  await button(app, "Yes, cancel it").click();
  await hurryUntil(() => app.getByText("We don't know if your visit is canceled").query());
  await app.haveFaults();
  await button(app, "Try again").click();
  await shows(app, "Your visit is canceled");
  expect(await app.journal("cancel-appointment")).toHaveLength(1);
});

it("a popup that a link has put another page under closes all the same, and its own page with it", async () => {
  const app = await details();
  await chooseLateMorning(app);
  await button(app, "Book this time").click();
  await shows(app, "Your visit is rescheduled");
  rootNavigation.navigate("supportCaseList");
  await button(app, "Done").click();
  await expect.element(app.getByText("Your visit is rescheduled")).not.toBeInTheDocument();
  expect(app.route()).toMatchObject({ name: "supportCaseList" });
  rootNavigation.goBack();
  await expect.poll(app.route).toMatchObject({ name: "supportAppointmentDetails" });
});

it("tells of a move that succeeded meanwhile to who comes back to its page", async () => {
  const app = await details();
  await chooseLateMorning(app);
  const letThrough = holdRequests("make-appointments");
  await button(app, "Book this time").click();
  rootNavigation.navigate("supportCaseList");
  await shows(app, "A payment is missing");
  const change = vi.spyOn(realTimeUpdateService, "invokeRefresh");
  letThrough();
  await expect.poll(() => change.mock.calls).toContainEqual([UpdateTriggers.TECH_APPOINTMENT_UPDATED]);
  rootNavigation.goBack();
  await shows(app, "Your visit is rescheduled");
});

it("a technician who has set out meanwhile is on the way when the customer comes back to the app", async () => {
  const app = await details();
  await shows(app, /^scheduled$/i);
  await app.haveFaults({
    route: "GET */appt-summary",
    body: {
      ...getAppSelector(selectAppointmentInfo).data,
      appointmentCard: { statusLabel: "On the way" },
    },
  });
  comeBackAfter(20);
  await shows(app, /^on the way$/i);
});

it("leads back to a visit that may have moved, before it can be moved again", async () => {
  const app = await details({
    faults: [
      {
        route: "GET */appt-summary",
        without: ["appointmentCard", "techLabels", "calendarEvent", "phoneNumber"],
      },
      { route: "POST */available-appointments", without: ["availableDates"] },
      { route: "POST */make-appointments", status: 504, arrives: true },
    ],
  });
  await shows(app, "Your repair visit");
  expect(app.getByRole("button", { name: /^(Add to calendar|Call about)/ }).query()).toBeNull();
  await button(app, "Reschedule").click();
  await button(app, "Choose a day").click();
  await (await dayInCalendar(app, 5)).click();
  await button(app, "Show times").click();
  await app
    .getByRole("radio", { name: dayName(5) })
    .first()
    .click();
  await button(app, "Book this time").click();
  await button(app, "See your visit").click();
  await expect.element(button(app, "Cancel visit")).toBeVisible();
  expect(await app.journal("make-appointments")).toHaveLength(1);
});

it("books no slot of a day that is no longer shown", async () => {
  const app = await reschedule();
  await app.getByRole("radio").first().click();
  await button(app, "Choose a day").click();
  const day = await dayInCalendar(app, 3);
  await expect.element(app.getByText(/^[SMTWF]$/).first()).toBeVisible();
  await day.click();
  await button(app, "Show times").click();
  await expect.element(app.getByRole("radio", { name: dayName(3) }).first()).toBeVisible();
  await expect.element(button(app, "Book this time")).toBeDisabled();
});

it.each([
  { call: "summary", route: "GET */appt-summary", words: "We couldn't load your visit" },
  { call: "slots", route: "POST */available-appointments", words: "We couldn't load the free times." },
])("takes an empty answer for the $call as a failure with a way out", async ({ route, words }) => {
  const app = await reschedule({ faults: [{ route, status: 200, body: "{}", times: 1 }] });
  await shows(app, words);
  await button(app, "Try again").click();
  await expect.element(app.getByRole("radio").first()).toBeVisible();
});

it("can be left also when the server has no words for the cancellation", async () => {
  const [info, close] = [{ appointment: {} } as PendingAppointmentInfo, vi.fn()];
  const app = await renderInApp(
    <CancelAppointmentModal ban="" appointmentInfoLayout={info} callback={close} />,
  );
  await shows(app, "Cancel this visit?");
  await button(app, "Keep it").click();
  expect(close).toHaveBeenCalledWith(false);
});

it("takes an empty success for a cancellation, and cancels on the second try after a failure", async () => {
  const sent = vi.spyOn(AnalyticsManager, "sendRNFormResponse").mockClear();
  const app = await details({
    faults: [
      { route: "POST */cancel-appointment", status: 503, times: 1 },
      { route: "POST */cancel-appointment", arrives: true, body: "" },
    ],
  });
  await button(app, "Cancel visit").click();
  await button(app, "Yes, cancel it").click();
  await shows(app, /We couldn't cancel your visit/);
  await button(app, "Try again").click();
  await shows(app, "Your visit is canceled");
  expect(sent.mock.calls.map(([response]) => [response?.linkName, response?.successFlag])).toEqual([
    ["Yes, cancel it", 0],
    ["Try again", 1],
  ]);
  expect((await app.journal("cancel-appointment"))[1]?.body).toMatchObject({
    appointment: { workOrderId: "WO7310452", customer: { region: "SW" } },
  });
  await button(app, "Done").click();
  await expect.poll(() => JSON.stringify(getAppSelector(selectAppointmentInfo))).not.toContain("WO7310452");
});

it.each([
  { when: "has arrived without an answer", status: 504 },
  { when: "was refused, as it is already cancelled", status: 409 },
])("no longer shows a visit whose cancellation $when", async ({ status }) => {
  const app = await details({ faults: [{ route: "POST */cancel-appointment", status, times: 1 }] });
  await button(app, "Cancel visit").click();
  await button(app, "Yes, cancel it").click();
  await shows(app, /We couldn't cancel your visit/);

  const [lost] = await app.journal("cancel-appointment");
  await cancelAppointment(lost?.body as object as Record<string, unknown>);
  await button(app, "Close").click();
  await shows(app, "No visit is planned");
});

it("shows at once that the visit was cancelled in a chat over its page", async () => {
  const app = await details();
  await shows(app, "1 PM – 3 PM");
  const { appointment } = getAppSelector(selectAppointmentInfo).data ?? {};
  await cancelAppointment({ appointment: appointment && idsOf(appointment) });
  await realTimeUpdateService.invokeRefresh(UpdateTriggers.TECH_APPOINTMENT_UPDATED);
  await shows(app, "No visit is planned");
});

it("shows the next customer nothing of the last one's visit", async () => {
  const app = await details();
  await shows(app, "1418 Alder Lane");
  await app.signOut();
  expect(JSON.stringify(getAppSelector((state) => state))).not.toContain("WO7310452");
});

it("says so when a home has no appointment", async () => {
  await shows(await renderScreen("supportAppointmentDetails", { customer: "noor" }), "No visit is planned");
});

it("doesn't take a refusal for an answer that a home has no appointment", async () => {
  const app = await details({ faults: [{ route: "GET */appt-summary", status: 403, times: 1 }] });
  await button(app, "Try again").click();
  await shows(app, "1418 Alder Lane");
});

const NOT_ALLOWED = "This isn't possible with your user ID. If it should be, call us.";

it("offers no other try to who may not move or cancel the visit, and says why", async () => {
  const app = await details({
    faults: [
      { route: "POST */make-appointments", status: 403 },
      {
        route: "POST */cancel-appointment",
        body: { error: { errorId: "E17", errorTitle: "Your technician is on the way" } },
      },
    ],
  });
  await chooseLateMorning(app);
  await button(app, "Book this time").click();
  await shows(app, NOT_ALLOWED);
  await button(app, "See your visit").click();
  await button(app, "Cancel visit").click();
  await button(app, "Yes, cancel it").click();
  await shows(app, "Your technician is on the way");
  await expect.element(button(app, "Try again")).not.toBeInTheDocument();
  await button(app, "Close").click();
});
