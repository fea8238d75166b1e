/*
 * Renders the card on its own with made-up usages and follows it from two services to one: first
 * the total, a tapped day and the page dots, then the missing dots.
 */
import { expect, it } from "vitest";
import { render } from "vitest-browser-react";
import UsageSummaryCard from "./UsageSummaryCard";

const usage = (title: string, values: number[]) => ({
  title,
  period: "Last 3 days",
  unit: "GB",
  labels: ["Mon", "Tue", "Wed"],
  series: [{ name: "Download", values }],
});
/**
 * 0.1 + 0.2 + 4 gives the 4.3 GB looked for below, while Tuesday alone is 0.2.
 */
const internet = usage("Home internet", [0.1, 0.2, 4]);

it("sums up each service, tells a day's figures, and has dots only for several services", async () => {
  const card = (usages: object[]) => <UsageSummaryCard data={{ usages: usages as never }} />;
  const screen = await render(card([internet, usage("Wireless data", [1, 1, 1])]));
  await expect.element(screen.getByText("4.3 GB")).toBeVisible();
  await screen.getByRole("button", { name: "Tue, Download 0.2 GB" }).first().click();
  await expect.element(screen.getByText("Download 0.2 GB")).toBeVisible();
  await expect.element(screen.getByRole("img", { name: "Page 1 of 2" })).toBeVisible();

  // The same card is rendered again with one service, so dots already drawn must go away.
  await screen.rerender(card([internet]));
  await expect.element(screen.getByRole("img", { name: /^Page/ })).not.toBeInTheDocument();
});
