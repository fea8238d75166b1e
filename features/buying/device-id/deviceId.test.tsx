/*
 * Tests the identifier field together with its hook, then the pure functions for masking and for
 * event data. The small `Phone` component joins them as a page would: its button reads "Next" only
 * while the details say VALID, which makes the hook's state visible. Some tests use the real
 * service function and others pass a `check` of their own, to decide when and how the answer
 * comes.
 */
import { HttpError } from "@quarvel/core/network";
import type { ServiceResult } from "@quarvel/core/utils/pure";
import { renderInApp } from "@quarvel/testing/screens";
import { expect, it } from "vitest";
import {
  DeviceIdField,
  EID,
  getErrorSystemEventData,
  getMaskedIMEI,
  getSystemEventData,
  IMEI,
  useDeviceId,
  type ValidationResult,
  validateDeviceImei,
} from ".";

const GOOD = "004402110000019";
const BLOCKED = "004402110000043";

/** Phone and answer, as the pages that ask for a phone show them. */
function Phone({ check = validateDeviceImei, kind = IMEI }) {
  const id = useDeviceId<ValidationResult>({ kind, check });
  return (
    <>
      <DeviceIdField id={id} label={kind === IMEI ? "IMEI" : "EID"} />
      <button type="button">{id.details?.validationState === "VALID" ? "Next" : "Not yet"}</button>
    </>
  );
}

it("groups what is pasted, asks for it once, and forgets the phone as soon as a digit changes", async () => {
  const app = await renderInApp(<Phone />);
  const field = app.getByLabelText("IMEI");
  // The text comes in as one change. `show` strips it to 15 digits before grouping them, so the
  // letters and dashes cost no digit at the end.
  await field.fill("IMEI: 00-440211-000001-9");
  await expect.element(field).toHaveValue("00 440211 000001 9");
  await expect.element(app.getByText("Lumo 11")).toBeVisible();
  await expect.element(app.getByRole("button", { name: "Next" })).toBeVisible();

  // With 13 digits the hook is back in "typing" and has dropped its details, so the button changes
  // without waiting for an answer.
  await field.fill("0044021100000");
  await expect.element(app.getByRole("button", { name: "Not yet" })).toBeVisible();
  await field.element().blur();
  await expect.element(app.getByText("Some digits are missing.")).toBeVisible();
  // The shortened number was never sent, because `send` stops when the digits aren't whole.
  expect(await app.journal("validate-imei")).toHaveLength(1);
});

it("says beside the field why a phone can't be used", async () => {
  const app = await renderInApp(<Phone />);
  await app.getByLabelText("IMEI").fill(BLOCKED);
  await expect
    .element(app.getByText("This phone was reported lost or stolen and can't be used."))
    .toBeVisible();
  await expect.element(app.getByRole("button", { name: "Not yet" })).toBeVisible();
});

it("believes only the answer to what stands in the field, however late another one comes", async () => {
  const answers = new Map<string, (result: ServiceResult<ValidationResult>) => void>();
  // Holds each answer back under the digits it was asked for, so the test can settle them in any
  // order.
  const check = (imei: string) =>
    new Promise<ServiceResult<ValidationResult>>((resolve) => answers.set(imei, resolve));
  const app = await renderInApp(<Phone check={check} />);
  await app.getByLabelText("IMEI").fill(GOOD);
  await app.getByLabelText("IMEI").fill(BLOCKED);
  // The newer question fails first, then the older one succeeds. `send` compares the text it asked
  // about with the text now in the field and drops the late VALID, so the failure stands and marks
  // the IMEI as wrong.
  answers.get(BLOCKED)?.([new HttpError({ status: 503 }), undefined]);
  answers.get(GOOD)?.([undefined, { validationState: "VALID" }]);
  await expect.element(app.getByRole("button", { name: "Not yet" })).toBeVisible();
  await expect.element(app.getByLabelText("IMEI")).toHaveAttribute("aria-invalid", "true");
});

it("marks no EID as wrong that could not be checked", async () => {
  const check: typeof validateDeviceImei = async () => [new HttpError({ status: 503 }), undefined];
  const app = await renderInApp(<Phone kind={EID} check={check} />);
  await app.getByLabelText("EID").fill("89049032007108882600042200000019");
  // Waiting for this button proves that the check has failed. Without it, the next expectation
  // could pass before there was any answer.
  await expect.element(app.getByRole("button", { name: "Check again" })).toBeVisible();
  await expect.element(app.getByLabelText("EID")).not.toHaveAttribute("aria-invalid", "true");
});

// Grouping needs 15 digits, so the 14 of the third row stay bare. The fourth row has 16:
// `getMaskedIMEI` keeps the extra digit, giving 19 characters, and `IMEI.show` cuts them to 18.
it.each([
  { typed: "004402110000019", masked: "00 440211 000001 9" },
  { typed: "IMEI 00-440211-000001-9", masked: "00 440211 000001 9" },
  { typed: "00440211000001", masked: "00440211000001" },
  { typed: "0044021100000195", masked: "00 440211 000001 95" },
])("shows $typed as $masked", ({ typed, masked }) => {
  expect(getMaskedIMEI(typed)).toBe(masked);
  expect(IMEI.show(typed)).toBe(masked.slice(0, 18));
});

it.each([
  { answer: { validationState: "VALID" }, statusCode: "0", successFlag: 1, statusMessage: "SUCCESS" },
  {
    answer: { validationState: "INVALID", displayMessage: "Blocked" },
    statusCode: "400",
    successFlag: 0,
    statusMessage: "Blocked",
  },
  { answer: undefined, statusCode: "400", successFlag: 0, statusMessage: "" },
])("reports the answer $answer as $statusCode", ({ answer, statusMessage, ...event }) => {
  expect(getSystemEventData(answer, "IMEI")).toEqual({
    eventCode: "IMEI",
    ...event,
    optionalData: { statusMessage },
  });
});

// An error without an HTTP status is reported as "0", the code a VALID answer gets too;
// `successFlag` tells them apart.
it.each([
  { failure: new HttpError({ status: 503 }), statusCode: "503" },
  { failure: new Error("NETWORK_TIMEOUT"), statusCode: "0" },
])("reports the failure $failure as $statusCode", ({ failure, statusCode }) => {
  expect(getErrorSystemEventData(failure, "IMEI", "Try later")).toMatchObject({ statusCode, successFlag: 0 });
});
