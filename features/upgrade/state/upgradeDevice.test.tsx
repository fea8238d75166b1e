/*
 * Drives the upgrade reducer through the pending, fulfilled and rejected actions of both loads,
 * dispatched by hand, so no request is sent and answers can arrive in any order. The tests share
 * one store, in which importing the slice registers its reducer, and the details are cleared
 * before each test. An answer counts only if its id is that of the request the state still waits
 * for.
 */
import { getAppDispatch, getAppSelector } from "@quarvel/core/store";
import { beforeEach, expect, it } from "vitest";
import { getDeviceDetailsWithUpgradeDevice, getDeviceDetailsWithUserDevice } from "./loads";
import type { DeviceRecord, DeviceUpgradePayload } from "./payload";
import { deleteDeviceDetails, selectUpgradeDevice } from "./upgradeDevice";

/**
 * One line serves for all requests, since the reducer tells them apart by request id and never
 * looks at the line.
 */
const line = { ban: "004417285", subscriberNumber: "5550100143" };
const phone = (productKey: string, picture = productKey): DeviceRecord => ({
  productKey,
  manufacturer: "Lumo",
  model: productKey,
  defaultVariant: { skuId: `${productKey}-1`, mediaTypes: { masterImageUrl: picture } },
  variants: {},
});
/**
 * The order of the phones matters: the first becomes the first key of devices, and that is the one
 * counted as having all its details.
 */
const payload = (...phones: DeviceRecord[]): DeviceUpgradePayload => ({
  labels: {},
  content: {
    wireless: {
      devices: Object.fromEntries(phones.map((each) => [each.productKey, each])),
      reference: phones.map(({ productKey }) => ({ productKey })),
    },
  },
});

const dispatch = getAppDispatch();
const state = () => getAppSelector(selectUpgradeDevice);
const ask = (id: string) => dispatch(getDeviceDetailsWithUserDevice.pending(id, { line }));
/**
 * With no flags set, both validations stop at once, so the empty labels are never checked.
 */
const answer = (id: string, ...phones: DeviceRecord[]) =>
  dispatch(
    getDeviceDetailsWithUserDevice.fulfilled({ response: payload(...phones), featureFlags: {} }, id, {
      line,
    }),
  );
const fail = (id: string) =>
  dispatch(getDeviceDetailsWithUserDevice.rejected(new Error("503"), id, { line }));
/**
 * Without isRenewal the id is kept as phoneRequest, and the loader for one phone goes on.
 */
const askForPhone = (id: string, pkeyId: string) =>
  dispatch(getDeviceDetailsWithUpgradeDevice.pending(id, { line, pkeyId }));
const answerPhone = (id: string, device: DeviceRecord, existingDevice?: DeviceRecord) => {
  const pkeyId = device.productKey;
  dispatch(
    getDeviceDetailsWithUpgradeDevice.fulfilled(
      { response: payload(device), pkeyId, existingDevice, accessoriesOn: false },
      id,
      { line, pkeyId },
    ),
  );
};

beforeEach(() => void dispatch(deleteDeviceDetails()));

it("never shows one line what another may have, whichever answer comes last", () => {
  ask("first line");
  ask("second line");
  answer("second line", phone("trail-4"));
  // The state waits for "second line" by now, so this answer and the failure after it both change
  // nothing.
  answer("first line", phone("lumo-12"));
  fail("first line");
  expect(Object.keys(state().deviceDetails?.content.wireless.devices ?? {})).toEqual(["trail-4"]);
  expect(state().fullPageAnimationLoader).toBe(false);

  askForPhone("its phone", "trail-4");
  // Asking for a line also clears phoneRequest. The late answer for trail-4 then matches no
  // request and cannot slip into the third line's phones.
  ask("third line");
  answer("third line", phone("lumo-11"));
  answerPhone("its phone", phone("trail-4"));
  expect(Object.keys(state().deviceDetails?.content.wireless.devices ?? {})).toEqual(["lumo-11"]);
});

it("adds a phone's details to those it has, and keeps the picture that is seen", () => {
  const seen = phone("lumo-11", "seen.svg");
  ask("line");
  answer("line", phone("lumo-12"), seen);
  expect(state().deviceMap).toEqual({ "lumo-12": true, "lumo-11": false });
  askForPhone("phone", "lumo-11");
  // The reducer takes the phone seen so far from the answer's payload, not from the request's
  // argument, so it is passed in here.
  answerPhone("phone", { ...phone("lumo-11", "other.svg"), compatibleSimTypes: ["eSIM"] }, seen);
  expect(state()).toMatchObject({
    currentDevicePK: "lumo-11",
    displayQueryLoader: false,
    deviceMap: { "lumo-12": true, "lumo-11": true },
  });
  const { devices, reference } = state().deviceDetails!.content.wireless;
  expect(devices["lumo-11"]).toMatchObject({
    compatibleSimTypes: ["eSIM"],
    defaultVariant: { mediaTypes: { masterImageUrl: "seen.svg" } },
  });
  // The phone's entry is replaced in its place. Were it appended, there would be three.
  expect(reference).toHaveLength(2);
});
