import "./engine";
import { format } from "node:util";
import { afterEach, expect } from "@jest/globals";
import { cleanup } from "@testing-library/react-native/pure";
import { complain, takeComplaints } from "./complaints";
import { phoneFetch } from "./network";

// The app runs by its own clock and the sandbox's answers, not in steps that a test commands.
Object.assign(globalThis, { fetch: phoneFetch, IS_REACT_ACT_ENVIRONMENT: false });

// Where it finds this, React describes every drawing with all its properties for a profiler, and Jest keeps it all.
Object.assign(console, { timeStamp: undefined });

// React Native's preset makes a mock of the clock, which keeps a record of every look at it.
performance.now = () => Date.now();

// It also notes where each element was made, by as many calls as Jest allows: a hundred.
Error.stackTraceLimit = 15;

// React Native asks for a part's file at each use of its name, and Jest looks for the file anew each time.
const reactNative = require("react-native");
for (const [name, { get, configurable }] of Object.entries(Object.getOwnPropertyDescriptors(reactNative))) {
  let part: unknown;
  if (get && configurable) Object.defineProperty(reactNative, name, { get: () => (part ??= get()) });
}

// The app's own log begins its lines with the time. Any other error is React's or a library's: a drawing that
// failed, also where a boundary has caught it.
const OWN_LOG = /^\d{4}-\d\d-\d\dT/;
const GRAVE =
  /\b(document|location|localStorage|sessionStorage|crypto) is not defined|screen could not be loaded/;
const print = console.error;
console.error = (...parts) => {
  const text = format(...parts);
  if (process.env.PHONE_LOG) print(text);
  if (text.includes("not wrapped in act(") || (OWN_LOG.test(text) && !GRAVE.test(text))) return;
  complain(text.split("\n").slice(0, 6).join("\n"));
};
if (!process.env.PHONE_LOG)
  for (const level of ["debug", "log", "info", "warn"] as const) console[level] = () => {};

afterEach(async () => {
  await cleanup();
  expect(takeComplaints()).toEqual([]);
});
