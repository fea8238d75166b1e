/*
 * Checks which links the update screens accept and what happens when one is followed. Navigation
 * and the platform's link calls are mocked, so the second test sees only which of them were
 * reached.
 */
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { canOpen, open } from "@quarvel/platform/links";
import { expect, it, vi } from "vitest";
import { handleOpenURLExternally, validURL } from "./links";

vi.mock("@quarvel/frame/navigation/root", () => ({ rootNavigation: { goBack: vi.fn() } }));
// open has to return a promise even here, as the code under test calls catch on its result.
vi.mock("@quarvel/platform/links", () => ({ canOpen: vi.fn(), open: vi.fn(async () => {}) }));

// Only the dismissal is trimmed before comparison, so it passes with spaces around it while a web
// address with a leading space fails.
it.each([
  { link: "quarvel.example/app/page-1?a=b&c=1#top", isValid: true },
  { link: "https://www.quarvel.example", isValid: true },
  { link: "192.168.1.20:4100", isValid: true },
  { link: "  native://dismiss ", isValid: true },
  { link: "localhost", isValid: false },
  { link: "quarvel.x", isValid: false },
  { link: "quarvel.ex4mple", isValid: false },
  { link: "-a.example", isValid: false },
  { link: "a-.example", isValid: false },
  { link: " quarvel.example", isValid: false },
  { link: "javascript:alert(1)", isValid: false },
  // A careless pattern would try for hours.
  { link: `${"a".repeat(50_000)}!`, isValid: false },
])("“$link” is acceptable: $isValid", ({ link, isValid }) => {
  expect(validURL(link)).toBe(isValid);
});

it("opens what the phone can open, and closes the screen for the dismiss link", async () => {
  // Answers are used up in order: the first link may be opened, the second may not.
  vi.mocked(canOpen).mockResolvedValueOnce(true).mockResolvedValueOnce(false);
  await handleOpenURLExternally("https://apps.quarvel.example");
  await handleOpenURLExternally("market://details");
  expect(vi.mocked(open).mock.calls).toEqual([["https://apps.quarvel.example"]]);

  expect(rootNavigation.goBack).not.toHaveBeenCalled();
  await handleOpenURLExternally(" native://dismiss ");
  expect(rootNavigation.goBack).toHaveBeenCalledOnce();
});
