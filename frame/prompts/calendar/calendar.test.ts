/*
 * Runs the calendar prompt from a native flow request down to the phone's dialog, with the
 * platform calls replaced. The mocks read one shared device object, so a test chooses the phone
 * and the dialog's behaviour by changing it before opening an event. Most requests go through the
 * consumer that init puts into a map; the last test calls the function directly, because it needs
 * a callback for the outcome.
 */
import { beforeEach, expect, it, vi } from "vitest";

/**
 * Hoisted because mock factories are lifted to the top of the module and would otherwise run
 * before this exists. The refusal is what the dialog throws while isOpen is false.
 */
const device = vi.hoisted(() => ({ isAndroid: false, isOpen: true, refusal: new Error() }));
vi.mock("@quarvel/core/utils/pure", async (original) => ({
  ...(await original<object>()),
  // A getter, so that each read follows the current device; a plain value would be fixed once the
  // mock is made.
  get IS_ANDROID() {
    return device.isAndroid;
  },
}));
vi.mock("@quarvel/platform/alert", () => ({ showAlert: vi.fn() }));
// The rest of the module stays real, so CalendarRefused is one class for test and code, and
// instanceof works.
vi.mock("@quarvel/platform/calendar", async (original) => ({
  ...(await original<object>()),
  presentEventDialog: vi.fn(async () => {
    // When open, the mock resolves to undefined, which does not count as saved.
    if (!device.isOpen) throw device.refusal;
  }),
}));
const flows = vi.hoisted(() => new Map<string, { onNavigate: (request: object) => unknown }>());
vi.mock("@quarvel/frame/navigation/native-flow", () => ({
  NATIVE_FLOW_ID: { addToCalendar: "addToCalendar" },
  nativeFlowNavigationHandler: {
    registerNavigationConsumer: (consumer: never, flowId: string) => flows.set(flowId, consumer),
  },
}));
vi.mock("@quarvel/frame/prompts/permissions", () => ({ openPermissionsNeededAlert: vi.fn() }));

const { showAlert } = await import("@quarvel/platform/alert");
const { CalendarRefused, presentEventDialog } = await import("@quarvel/platform/calendar");
const { openPermissionsNeededAlert } = await import("@quarvel/frame/prompts/permissions");
const { AddToCalendarModule, onPressAddToCalendar } = await import(".");

AddToCalendarModule.init();
const open = (request: object) => flows.get("addToCalendar")?.onNavigate(request);

beforeEach(() => {
  // Forgets the recorded calls but not the device, which carries its values over into the next
  // test.
  vi.clearAllMocks();
});

const visit = {
  title: "Technician visit",
  startDate: "2027-03-10T15:00:00.000Z",
  notes: "Gate 4",
  url: "https://q.example",
};

// iOS keeps the link out of the notes. Android joins notes and link with a space, adds no stray
// space where the notes are missing, and changes nothing without a link.
it.each([
  { phone: "iOS", isAndroid: false, event: visit, notes: "Gate 4" },
  { phone: "Android", isAndroid: true, event: visit, notes: "Gate 4 https://q.example" },
  { phone: "Android", isAndroid: true, event: { ...visit, notes: undefined }, notes: "https://q.example" },
  { phone: "Android", isAndroid: true, event: { ...visit, url: undefined }, notes: "Gate 4" },
])("on $phone the event opens with the notes $notes", async ({ isAndroid, event, notes }) => {
  Object.assign(device, { isAndroid, isOpen: true });
  open({ addToCalendar: event });
  // The start date is already in the form that toISOString writes, so it comes through unchanged.
  await vi.waitFor(() => expect(vi.mocked(presentEventDialog).mock.calls).toEqual([[{ ...event, notes }]]));
  expect(openPermissionsNeededAlert).not.toHaveBeenCalled();
});

it("hands the dates of a page to the phone in a form that it reads", async () => {
  // Both texts name UTC, so the result does not depend on the machine's time zone: 3:00 PM becomes
  // 15:00Z and 4:30 PM becomes 16:30Z.
  open({
    addToCalendar: { ...visit, startDate: "03/10/2027 3:00 PM UTC", endDate: "Mar 10, 2027 4:30 PM UTC" },
  });
  await vi.waitFor(() => expect(presentEventDialog).toHaveBeenCalledTimes(1));
  // Compares the dates alone, since the notes depend on a phone that this test doesn't choose.
  expect(vi.mocked(presentEventDialog).mock.lastCall?.[0]).toMatchObject({
    startDate: "2027-03-10T15:00:00.000Z",
    endDate: "2027-03-10T16:30:00.000Z",
  });
});

it("explains a calendar that is closed to the app, and opens nothing without an event", async () => {
  Object.assign(device, { isOpen: false, refusal: new CalendarRefused() });
  // Without an addToCalendar part the request is dropped, so the single alert expected below
  // belongs to the next one.
  open({ title: "Visit" });
  open({ addToCalendar: visit });
  await vi.waitFor(() => expect(openPermissionsNeededAlert).toHaveBeenCalledTimes(1));
  // The ending shows that {device} in the text was filled in.
  expect(openPermissionsNeededAlert).toHaveBeenCalledWith(expect.stringContaining("your device."));
});

it("leads nobody to the settings for a phone without a calendar app", async () => {
  // A plain Error is no CalendarRefused, so the general alert appears instead of the one about
  // permissions.
  Object.assign(device, { isOpen: false, refusal: new Error("No activity found") });
  open({ addToCalendar: visit });
  await vi.waitFor(() => expect(showAlert).toHaveBeenCalledTimes(1));
  expect(openPermissionsNeededAlert).not.toHaveBeenCalled();
});

it.each([
  { outcome: "saved" as const, remembered: 1 },
  { outcome: "cancelled" as const, remembered: 0 },
  // Android never tells.
  { outcome: "unknown" as const, remembered: 0 },
])(
  "an awaited phone's day bears its name, and is remembered $remembered times once $outcome",
  async (row) => {
    Object.assign(device, { isAndroid: false, isOpen: true });
    // Holds for one call, after which the mock's usual answer returns.
    vi.mocked(presentEventDialog).mockResolvedValueOnce(row.outcome);
    const onEventSave = vi.fn();
    const eventProps = { ...visit, title: "is on sale" };
    await onPressAddToCalendar({ eventProps, deviceName: "Lumo Fold", onEventSave });
    expect(presentEventDialog).toHaveBeenCalledWith({ ...visit, title: "Lumo Fold is on sale" });
    expect(onEventSave).toHaveBeenCalledTimes(row.remembered);
  },
);
