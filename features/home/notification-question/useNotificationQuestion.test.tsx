/*
 * Opens the main page under three flag sets and checks that the permission check has run, by the
 * impression it sends.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { renderScreen } from "@quarvel/testing/screens";
import { expect, it, vi } from "vitest";

it.each(["newest", "new", "legacy"] as const)(
  "the home of %s looks whether it has to ask",
  async (flagSet) => {
    const impressions = vi.spyOn(AnalyticsManager, "sendRNImpression");
    await renderScreen("MainPage", { customer: "jane", flagSet });
    const names = () => impressions.mock.calls.map(([event]) => event?.contentFriendlyName);
    // Polled, because the impression leaves only after the effect has awaited the request time and
    // the login count.
    await expect.poll(names).toContain("NotificationAfterInstall");
  },
);
