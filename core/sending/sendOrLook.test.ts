import { HttpError, mayHaveArrived } from "@quarvel/core/network";
import type { ServiceResult } from "@quarvel/core/utils/pure";
import { expect, it, vi } from "vitest";
import { sendOrLook } from ".";

const lost = new HttpError({ status: 504 });
const refused = new HttpError({ status: 409 });
const doors = (front: string): ServiceResult<{ front: string }> => [undefined, { front }];

it.each([
  { when: "the answer came", sent: [undefined, "ok"], seen: doors("open"), looks: 0, outcome: "ok" },
  { when: "it was refused", sent: [refused], seen: doors("locked"), looks: 0, failure: "not made" },
  {
    when: "the answer was lost, and the door is locked",
    sent: [lost],
    seen: doors("locked"),
    looks: 1,
    outcome: { front: "locked" },
  },
  { when: "it never arrived", sent: [lost], seen: doors("open"), looks: 1, failure: "not made" },
  {
    when: "nobody can look",
    sent: [lost],
    seen: [new Error("offline")],
    looks: 1,
    failure: "not known",
  },
])("says what has become of a change when $when", async ({ sent, seen, looks, outcome, failure }) => {
  const look = vi.fn(async () => seen as ServiceResult<{ front: string }>);
  const [error, result] = await sendOrLook(
    async () => sent as ServiceResult<string>,
    look,
    ({ front }) => front === "locked",
  );
  expect(result).toEqual(outcome);
  expect(error && (mayHaveArrived(error) ? "not known" : "not made")).toBe(failure);
  expect(look).toHaveBeenCalledTimes(looks);
});

it("makes nothing twice when neither the answer nor the look came", async () => {
  const groups: string[] = [];
  const create = vi.fn(async (): Promise<ServiceResult<string>> => {
    groups.push("Kids");
    return [lost, undefined];
  });
  let isOffline = true;
  const press = () =>
    sendOrLook(
      create,
      async () => (isOffline ? [new Error("offline"), undefined] : [undefined, groups]),
      (seen) => seen.includes("Kids"),
      "group Kids",
    );
  for (let presses = 0; presses < 2; presses++) expect(mayHaveArrived((await press())[0])).toBe(true);
  isOffline = false;
  expect(await press()).toEqual([undefined, ["Kids"]]);

  groups.length = 0;
  await press();
  expect(create).toHaveBeenCalledTimes(2);
});
