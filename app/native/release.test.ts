/*
 * Checks when a build counts as a release: a build number asks for sound settings and comes back
 * for both stores, while settings without one give an empty object and are not checked further.
 */
import { expect, it } from "vitest";
import { buildNumbers } from "./release";

const whole = {
  BUILD_NUMBER: "41",
  GOOGLE_MAPS_API_KEY: "key",
  GOOGLE_SERVICES_JSON: "google-services.json",
};

it("a numbered build has its number in both stores, and any other none", () => {
  expect(buildNumbers(whole)).toEqual({ ios: { buildNumber: "41" }, android: { versionCode: 41 } });
  expect(buildNumbers({})).toEqual({});
});

it.each(["BUILD_NUMBER", "GOOGLE_MAPS_API_KEY", "GOOGLE_SERVICES_JSON"])(
  "no release without a sound %s",
  (name) => {
    // "1.2" rather than an empty text, as an empty BUILD_NUMBER means no release and would throw
    // nothing.
    const unsound = { ...whole, [name]: name === "BUILD_NUMBER" ? "1.2" : "" };
    expect(() => buildNumbers(unsound)).toThrow(name);
  },
);

it("no release talks to a test site, which other builds may", () => {
  const site = { EXPO_PUBLIC_SITE_URL: "http://localhost:4100" };
  expect(() => buildNumbers({ ...whole, ...site })).toThrow("EXPO_PUBLIC_SITE_URL");
  expect(buildNumbers(site)).toEqual({});
  expect(buildNumbers({ ...whole, EXPO_PUBLIC_SITE_URL: "" })).toHaveProperty("ios");
});
