/*
 * Checks the text inside the QR code and the message to send, with names and passwords that hold
 * special characters.
 */
import { expect, it } from "vitest";
import { getQrCodeUrl, getWifiShareMessageToDisplay } from "./shareTexts";

it.each([
  ["Home", "WEP/WPA2-Personal", "secret", "WIFI:S:Home;T:WPA;P:secret;H:false;"],
  ["Home", "WEP", "secret", "WIFI:S:Home;T:WEP;P:secret;H:false;"],
  ["Cafe", undefined, undefined, "WIFI:S:Cafe;T:nopass;P:;H:false;"],
  ["a;b", "WPA", 'c:d,e"f\\', 'WIFI:S:a\\;b;T:WPA;P:c\\:d\\,e\\"f\\\\;H:false;'],
])("the code of %s with %s", (name, security, password, code) => {
  expect(getQrCodeUrl(name, security, password)).toBe(code);
});

it("puts name and password into the message once, as they are", () => {
  // Only the first [[name]] is filled, since replace with a string pattern stops after one match.
  const message = getWifiShareMessageToDisplay("[[name]]: [[password]] [[name]]", "a;$&", "$$b$`");
  expect(message).toBe("a;$&: $$b$` [[name]]");
  expect(getWifiShareMessageToDisplay("", "a", "b")).toBeUndefined();
});
