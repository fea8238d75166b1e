import { expect, it } from "vitest";
import { extraHeaderDetails } from "./header/headerDetails";
import { unitTitle } from "./unit/unitTitle";

const activateIBCta = { label: "Activate" };
const words = {
  header: "Online",
  rebootingHeader: "Restarting",
  ibActivateHeader: "Offer",
  ibManageHeader: "Manage",
};

it.each([
  { details: {}, shown: { header: "Online" } },
  { details: { activateIBCta }, shown: { header: "Offer", backupCta: activateIBCta } },
  { details: { activateIBCta }, isEnrolled: true, shown: { header: "Manage" } },
  { details: { activateIBCta }, isRestarting: true, shown: { header: "Restarting" } },
  { details: { activateIBCta, rgState: "RESTART" as const }, shown: { header: "Restarting" } },
])("heads the page with $shown.header", ({ details, isEnrolled = false, isRestarting = false, shown }) => {
  expect(extraHeaderDetails({ ...words, ...details }, { isEnrolled, isRestarting })).toEqual(shown);
});

it.each([
  { params: { deviceId: "a", deviceName: "Old" }, title: "Attic" },
  { params: { deviceId: "b", deviceName: "Porch" }, title: "Porch" },
  { params: { deviceId: "b", deviceType: " extender" }, title: "Extender" },
  { params: { deviceId: "b", deviceType: "RG" }, title: "" },
])("calls a unit's page '$title'", ({ params, title }) => {
  expect(unitTitle(params, [{ macId: "a", name: " Attic " }], "Extender")).toBe(title);
});
