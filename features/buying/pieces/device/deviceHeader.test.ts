/*
 * Checks the name and parameter line of a phone, with a maker repeated in the model and with parts
 * missing.
 */
import { expect, it } from "vitest";
import { getDeviceHeaderDetails } from "./deviceHeader";

// The spaces around a missing part are expected here; the card trims them.
it.each([
  { of: ["Lumo", "12", "Harbor", "256 GB"], name: "Lumo 12", parameters: "Harbor • 256 GB" },
  { of: ["Lumo", "Lumo 12", "Harbor"], name: "Lumo 12", parameters: "Harbor  " },
  { of: [undefined, "My own phone", undefined, "256 GB"], name: "My own phone", parameters: "  256 GB" },
])("reads $of as $name, $parameters", ({ of, name, parameters }) => {
  expect(getDeviceHeaderDetails(...of)).toEqual({ deviceName: name, deviceParameters: parameters });
});
