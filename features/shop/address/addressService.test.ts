import { startAs } from "@quarvel/testing/services";
import { expect, it } from "vitest";
import { fetchAddressSuggestions } from "./addressService";

const route = "POST /msapi/*/auto-complete";
const maple = { address: "88 Maple Row, Raleigh, NC 27608", zip5: "27608" };

it.each([
  { when: "the service reports an error", fault: { body: { status: "ERROR", hits: [maple] } }, hits: [] },
  { when: "the answer has no hits", fault: { body: {} }, hits: [] },
  {
    when: "the service writes null for what it lacks",
    fault: { body: { hits: [null, { ...maple, unitValue: null, subAddress: null }] } },
    hits: [maple],
  },
  {
    when: "remarks stand among them",
    fault: { body: { hits: [{ address: "[3 more units]" }, maple, { glid: "GL1" }] } },
    hits: [maple, { glid: "GL1" }],
  },
])("suggests addresses alone when $when", async ({ fault, hits }) => {
  const world = await startAs("ravi");
  await world.haveFaults({ route, ...fault });
  expect(await fetchAddressSuggestions("Maple")).toEqual([undefined, hits]);
});
