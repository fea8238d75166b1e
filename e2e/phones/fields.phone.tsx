// What a phone fills into a form's fields, and takes for them.
import { expect, it, jest } from "@jest/globals";
import { mapAutoComplete, TextField } from "@quarvel/ui/design-system/text-field";
import { render, screen } from "@testing-library/react-native/pure";
import { Platform } from "react-native";

// The usual stand-in hands on what it is given. The real one translates it for its system.
jest.mock("react-native/Libraries/Components/TextInput/TextInput", () =>
  jest.requireActual("react-native/Libraries/Components/TextInput/TextInput"),
);

// Each row pairs a field's settings with what each system's own prop must hold in the end. The
// third goes through mapAutoComplete first, so the single name addressLine1 has to come out as
// streetAddressLine1 on iPhones and as street-address on Android.
it.each([
  { field: { autoComplete: "cc-number" }, ios: "creditCardNumber", android: "cc-number" },
  { field: { autoComplete: "postal-code" }, ios: "postalCode", android: "postal-code" },
  {
    field: { autoComplete: mapAutoComplete("addressLine1") },
    ios: "streetAddressLine1",
    android: "street-address",
  },
  { field: { type: "firstName" }, ios: "givenName", android: "name-given" },
  { field: {}, ios: "none", android: undefined },
] as const)("a field with $field is filled in as $ios or $android", async ({ field, ios, android }) => {
  await render(<TextField label="Field" testID="field" {...field} />);
  const { textContentType, autoComplete } = screen.getByTestId("field").props;
  // iPhones are checked by textContentType and Android by autoComplete, so a run compares only the
  // prop of its own system.
  expect(Platform.OS === "ios" ? textContentType : autoComplete).toBe(Platform.OS === "ios" ? ios : android);
});

it.each([
  ["5", 5],
  ["0", undefined],
  ["none", undefined],
])("a limit of %j characters, as a form from the server has it, closes no app", async (limit, taken) => {
  // The cast lets text through where the prop's type asks for something else. "5" has to arrive as
  // the number 5, while "0" and "none" have to leave the field without a limit.
  await render(<TextField testID="field" maxLength={limit as never} />);
  expect(screen.getByTestId("field").props.maxLength).toBe(taken);
});
