/*
 * Renders a component that gets its record only on a later render, and counts the page loads
 * reported.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { expect, it, vi } from "vitest";
import { render } from "vitest-browser-react";
import { usePageLoad } from "./reports";

const Page = ({ isLoaded }: { isLoaded: boolean }) => {
  usePageLoad(isLoaded ? { friendlyPageName: "Hub", locationUrl: "/hub" } : undefined);
  return null;
};

it("reports a page whose record comes after the page has opened, once", async () => {
  const report = vi.spyOn(AnalyticsManager, "sendRNPageLoad");
  const screen = await render(<Page isLoaded={false} />);
  await screen.rerender(<Page isLoaded />);
  await vi.waitFor(() => expect(report).toHaveBeenCalled());
  // This render builds a new record with the same locationUrl. The hook depends on that url, not
  // on the object, so nothing is sent again.
  await screen.rerender(<Page isLoaded />);
  expect(report).toHaveBeenCalledOnce();
});
