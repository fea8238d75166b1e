/*
 * Follows one table through a failed fetch, a second try and the arrival of its pictures.
 */
import { expect, it, vi } from "vitest";
import { type Later, withLater } from "./later";

type Pictures = { bell: string; truck: Later<string>; tag: Later<string> };

it("fetches what is not at hand when it is first drawn, once, and again after a failure", async () => {
  const fetchOthers = vi
    .fn()
    .mockRejectedValueOnce(new Error("offline"))
    .mockResolvedValue({ truck: "M1", tag: "M2" });
  const { bell, truck, tag } = withLater<Pictures>({ bell: "M0" }, fetchOthers);
  expect([bell, truck.read()]).toEqual(["M0", undefined]);
  expect(fetchOthers).not.toHaveBeenCalled();

  const onTruck = vi.fn();
  truck.subscribe(onTruck);
  // Subscribes while the first fetch is still running, so it starts no second one, and leaves
  // again at once.
  tag.subscribe(() => {})();
  await vi.waitFor(() => expect(fetchOthers).toHaveBeenCalledTimes(1));
  // Lets the failure settle; until then a new subscriber would not start another fetch.
  await new Promise((done) => setTimeout(done));
  expect(onTruck).not.toHaveBeenCalled();

  tag.subscribe(() => {});
  await vi.waitFor(() => expect(onTruck).toHaveBeenCalledTimes(1));
  expect([truck.read(), tag.read()]).toEqual(["M1", "M2"]);
  // Once the pictures are there, subscribing fetches nothing more.
  truck.subscribe(() => {});
  expect(fetchOthers).toHaveBeenCalledTimes(2);
});
