/*
 * Runs both device slices through the app's real store, including the end of a session, which must
 * clear them.
 */
import { endSession } from "@quarvel/core/session";
import { getAppDispatch, getAppSelector } from "@quarvel/core/store";
import { expect, it } from "vitest";
import {
  selectDeviceListDataNoNorvo,
  selectDevicesSpecs,
  setCombinedDeviceListData,
  setDeviceListNoNorvo,
  setDevicesSpecs,
} from "./state";

it("takes only the devices of a chooser, a combined list whole, and forgets both with their customer", () => {
  const dispatch = getAppDispatch();
  // The texts are there to be ignored: the title is expected to stay "".
  const chooser = { items: [{ ctn: "5550100142" }], texts: { title: "Choose a device" } };
  dispatch(setDevicesSpecs(chooser));
  dispatch(setDeviceListNoNorvo({ devices: chooser.items }));
  dispatch(setCombinedDeviceListData({ other: [] }));
  expect(getAppSelector(selectDevicesSpecs)).toMatchObject({ items: chooser.items, texts: { title: "" } });
  // Undefined and not null, since the combined list replaced the whole state and had no such
  // field.
  expect(getAppSelector(selectDeviceListDataNoNorvo)).toBeUndefined();

  // Ending the session brings back the initial values, hence null here.
  endSession();
  expect(getAppSelector(selectDevicesSpecs).items).toEqual([]);
  expect(getAppSelector(selectDeviceListDataNoNorvo)).toBeNull();
});
