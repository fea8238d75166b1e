/*
 * Checks how `jar.get` turns the native library's cookie header into names and values, with that
 * library mocked.
 */
import { expect, it, vi } from "vitest";
import { jar } from "./cookies.ts";

/**
 * `vi.mock` runs before the imports, so the function that its factory uses must be hoisted as
 * well.
 */
const header = vi.hoisted(() => vi.fn());
vi.mock("@preeternal/react-native-cookie-manager", () => ({ default: { getCookieHeader: header } }));

it.each([
  { has: "session=abc.def==; seen=; name=a b", cookies: { session: "abc.def==", seen: "", name: "a b" } },
  { has: "session=abc; flag; =odd", cookies: { session: "abc" } },
  { has: "", cookies: {} },
])("a phone with the cookies '$has' gives each that has a name", async ({ has, cookies }) => {
  header.mockResolvedValue(has);
  expect(await jar.get("https://www.quarvel.example")).toEqual(cookies);
});
