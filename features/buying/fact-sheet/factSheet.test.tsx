/*
 * Tests the fact sheet in a browser, from the outside: by roles and words on the screen and by
 * what the host is told. The rest covers where the header breaks its line and the two helpers that
 * find a plan's sheet. The pages are fetched from the server that runs the tests.
 */
import { renderInApp } from "@quarvel/testing/screens";
import { expect, it, vi } from "vitest";
import {
  changePpuUrls,
  getBillCodes,
  ServiceFactSheetCard,
  ServiceFactSheetCardFs,
  ServiceFactSheetFSHeader,
} from ".";

const address = (path: string) => `${location.origin}${path}`;
const SHEET = "/legal/fact-sheets/unlimited-premium";

// Both cards share their content, so one test holds them to the same behaviour.
it.each([
  { look: "newer", Card: ServiceFactSheetCardFs },
  { look: "older", Card: ServiceFactSheetCard },
])("opens the fact sheet over the screen and tells its host, in the $look look", async ({ Card }) => {
  const told = vi.fn();
  const app = await renderInApp(
    <Card
      sfsBaseId="plan"
      sfsExternalUpdater={told}
      serviceFactSheetLabels={{ htmlContentUrl: address(SHEET), accessibilityCloseBtnLabel: "Close it" }}
    />,
  );
  const expand = app.getByRole("button", { name: "Show the fact sheet in full screen" });
  // The button is there from the start but disabled; being enabled is the sign that the page has
  // loaded.
  await expect.element(expand).toBeEnabled();
  expect(told).toHaveBeenLastCalledWith({ isLoading: false, isExpandBtnDisabled: false });

  await expand.click();
  await app.getByRole("button", { name: "Close it" }).click();
  await expect.element(app.getByRole("button", { name: "Close it" })).not.toBeInTheDocument();
  // Loading in the card reports two keys, this last report just one. It has to come from the
  // full-screen sheet, which is handed the same update function.
  expect(told).toHaveBeenLastCalledWith({ isLoading: false });
});

it.each([
  { url: address("/legal/fact-sheets/none"), what: "a page that is not there" },
  { url: "javascript:alert(1)", what: "what is no page" },
])("offers a call in place of $what", async ({ url }) => {
  // The error has a title, an empty number and no button label, so "Call us" shows that missing
  // words are filled in one by one.
  const app = await renderInApp(
    <ServiceFactSheetCard
      sfsBaseId="plan"
      serviceFactSheetLabels={{ htmlContentUrl: url, error: { title: "No sheet today", phoneNumber: "" } }}
    />,
  );
  await expect.element(app.getByText("No sheet today")).toBeVisible();
  await expect.element(app.getByRole("button", { name: "Call us" })).toBeVisible();
  await expect.element(app.getByRole("button", { name: /full screen/ })).not.toBeInTheDocument();
});

// The limit lies between these two: 16 characters still fit beside the label, 17 do not.
it.each([
  { label: "1234567890123456", isBeside: true },
  { label: "12345678901234567", isBeside: false },
])("puts the address $label beside its label: $isBeside", async ({ label, isBeside }) => {
  const app = await renderInApp(
    <ServiceFactSheetFSHeader sfsHeaderLabel="For" sfsHeaderButtonLabel={label} />,
  );
  // The header adds the colon to "For", and the exact match needs it.
  const top = (words: string) => app.getByText(words, { exact: true }).element().getBoundingClientRect().top;
  await expect.element(app.getByText(label)).toBeVisible();
  // Less than two pixels apart counts as one line, which leaves room for rounding.
  expect(Math.abs(top("For:") - top(label)) < 2).toBe(isBeside);
});

it("finds a plan's sheet by its offer, and nothing else", () => {
  const plan = (planOfferId: string, billCode: string) => ({ planDetails: { planOfferId, billCode } });
  // Offer A comes twice and its later code wins; B has an empty code and is left out, as is the
  // plan without details.
  expect(getBillCodes([plan("A", "1"), plan("A", "2"), plan("B", ""), {}])).toEqual({ A: "2" });
  const urls = { A: "https://sheets.example/a", B: 7 };
  // B's address is a number, not a string. "toString" is found on any plain object, so the lookup
  // may not take what is merely inherited.
  expect(["A", "B", "", "toString"].map((key) => changePpuUrls(urls, key))).toEqual([
    urls.A,
    undefined,
    undefined,
    undefined,
  ]);
});
