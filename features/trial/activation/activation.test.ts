import { endSession } from "@quarvel/core/session";
import {
  getTrialStatus,
  latestTrialActivationData,
  resetTrialActivationData,
} from "@quarvel/features/trial/state";
import { startAs } from "@quarvel/testing/services";
import { expect, it, onTestFinished } from "vitest";
import { activateEsim, activateTrial, type TrialActivationRequest } from ".";

const request: TrialActivationRequest = {
  fname: "Maya",
  lname: "Torres",
  phoneNumber: "555.010.0199",
  email: "maya@mail.example",
  address1: "88 Maple Row",
  address2: "",
  city: "Raleigh",
  state: "NC",
  zip: "27608",
  country: "",
  imeiType: "S6",
};

const PROFILE = "POST /msapi/*/create-profile";
const CODE = "POST /msapi/*/activation-code";

const profile = {
  ban: "550100377",
  iccid: "89010000000000000042",
  subscriberNumber: "5550100377",
  offerId: "kept",
};
const code = { activationCode: "1$plans.quarvel.example$K4-47", expirationDate: "2027-03-31T00:00:00.000Z" };
const made = { route: PROFILE, body: { ...profile, retryCount: 2, retryIntervalInSeconds: 0.01 } };
const ready = { route: CODE, body: code };
const notReady = { route: CODE, body: { activationCode: "" }, times: 2 };

async function begin(...faults: { route: string; status?: number; body?: unknown; times?: number }[]) {
  const world = await startAs("ravi");
  onTestFinished(resetTrialActivationData);
  await world.haveFaults(...faults);
  return { ...world, count: async (path: string) => (await world.journal(path)).length };
}

const LATER = { success: false, canRetry: false, isInstallationError: false };
const AGAIN = { success: false, canRetry: true, isInstallationError: true };

it("installs what was registered, and keeps all that the trial service told", async () => {
  await begin(made, ready);
  void activateTrial(request);
  expect(await activateEsim({})).toEqual({ success: true });
  expect(latestTrialActivationData()).toMatchObject({ ...profile, ...code, status: "ACTIVATED" });
});

it("does not offer another try for a registration that was refused", async () => {
  await begin({ route: PROFILE, status: 400 });
  void activateTrial(request);
  expect(await activateEsim({})).toEqual(LATER);
});

it("sends a registration again that the service could not take", async () => {
  const world = await begin({ route: PROFILE, status: 503, times: 1 }, made, ready);
  await activateTrial(request);
  expect(await getTrialStatus()).toBe("NONE");
  expect(await activateEsim({})).toEqual({ success: true });
  expect(await world.count("create-profile")).toBe(2);
});

it("fetches a code that was not ready later, for the same profile", async () => {
  const world = await begin(made, notReady, ready);
  await activateTrial(request);
  expect(await getTrialStatus()).toBe("REGISTERED");
  expect(await activateEsim({})).toEqual({ success: true });
  expect(await world.count("create-profile")).toBe(1);
  const asked = (await world.journal("activation-code")).map(
    ({ body }) => (body as { attempt: number }).attempt,
  );
  expect(asked).toEqual([0, 1, 0]);
});

it("lets an eSIM that the phone refused be tried again", async () => {
  const world = await begin(made, ready);
  await world.control("phone", { esim: "refuses" });
  await activateTrial(request);
  expect(await activateEsim({})).toEqual(AGAIN);
  await world.control("phone", { esim: "installs" });
  expect(await activateEsim({})).toEqual({ success: true });
});

it("makes one account, and installs once, however often it is asked", async () => {
  const world = await begin(made, ready);
  void activateTrial(request);
  void activateTrial({ ...request });
  const outcomes = [activateEsim({}), activateEsim({ linkName: "try again" })];
  expect(outcomes[0]).toBe(outcomes[1]);
  await Promise.all(outcomes);
  expect(await world.count("create-profile")).toBe(1);
});

it("still knows an eSIM as installed when its owner steps back and confirms again", async () => {
  await begin(made, ready);
  await activateTrial(request);
  expect(await activateEsim({})).toEqual({ success: true });
  await activateTrial(request);
  expect(await getTrialStatus()).toBe("ACTIVATED");
});

it("keeps a trial that was made in the moment of a sign-out", async () => {
  await begin(made, ready);
  const registered = activateTrial(request);
  endSession();
  await registered;
  expect(await getTrialStatus()).toBe("REGISTERED");
  expect(latestTrialActivationData()?.activationCode).toBe(code.activationCode);
});
