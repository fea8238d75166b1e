/*
 * Runs maskSecrets over addresses, JSON and plain text: first what must be masked, by its name or
 * its shape, then lookalikes that must come through unchanged.
 */
import { expect, it } from "vitest";
import { maskSecrets } from ".";

it.each([
  ["/wifi?newPassphrase=blue%20heron&ssid=Home", "/wifi?newPassphrase=…&ssid=Home"],
  ["/domivo/passphrase-update?data=blue%20heron&id=1", "/domivo/passphrase-update?data=…&id=1"],
  ["/call/upload-contacts?contacts=%5B%22Ann%20Lee%22%5D 200", "/call/upload-contacts?… 200"],
  ["/go?to=/wifi?password=heron", "/go?to=/wifi?password=…"],
  ['{"securityCode":123,"routingNumber":"021000021"}', '{"securityCode":"…","routingNumber":"…"}'],
  ['{"bankAccountNumber":"77\\"01","lastFourSSN":"6789"}', '{"bankAccountNumber":"…","lastFourSSN":"…"}'],
  ["4111 1111 1111 1111 or 3782-822463-10005 or 5555555555554444", "… or … or …"],
  [
    '{"routing":"021000021","driver_license_number":"K4471902"}',
    '{"routing":"…","driver_license_number":"…"}',
  ],
  ["typed 123-45-6789", "typed …"],
  [`{"activationCode":"1$smdp.example$K4-47"}`, `{"activationCode":"…"}`],
])("masks %s", (text, masked) => {
  expect(maskSecrets(text)).toBe(masked);
});

// Near misses: "shipping" contains "pin" but not as a word of its own, hasToken holds a mere true,
// the time begins with 1 as no card does, and the phone number has three digits in its middle
// group, not two.
it.each([
  '{"accountNumber":"318820417","businessName":"Studio","shipping":"free"}',
  "hasToken=true at 1798287420000 for 555-010-0142 on 2027-03-10",
])("leaves %s readable", (text) => {
  expect(maskSecrets(text)).toBe(text);
});
