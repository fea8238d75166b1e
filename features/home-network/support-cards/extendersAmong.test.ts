/*
 * Checks that `extendersAmong` looks at the devices only when the hardware list is empty: a lone
 * gateway yields no names, though the extender Hall stands among the devices.
 */
import type { HardwareDevice, NetworkDevice } from "@quarvel/features/home-network/names";
import { expect, it } from "vitest";
import { extendersAmong } from "./extendersAmong";

const gateway = { name: "Gateway", isRG: true } as HardwareDevice;
const devices = [{ name: "Hall", isAirTiesExtender: true }, { name: "Laptop" }] as NetworkDevice[];

it.each([
  { when: "there is hardware", hardware: [gateway], names: [] },
  { when: "there is none", hardware: [], names: ["Hall"] },
])("finds $names among the devices when $when", ({ hardware, names }) => {
  expect(extendersAmong(hardware, devices).map(({ name }) => name)).toEqual(names);
});
