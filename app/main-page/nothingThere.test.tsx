/*
 * Opens links to things the customer does not have and checks that the page says so, offers no
 * retry and has a button that leads on. Each row pairs a customer with a link, and all rows go
 * through the same steps.
 */
import { renderInApp } from "@quarvel/testing/screens";
import { expect, it } from "vitest";

/**
 * Goes into jane's links as accountNumber or ban, and she must read that it can't be found.
 */
const RAVIS_HOME = "318845902";

it.each([
  { who: "nell", link: "buriedWireVisit", reads: "No visit is planned", to: "ZidaruduHome" },
  { who: "luis", link: "technicianAppointment", reads: "No visit is planned", to: "ZidaruduHome" },
  { who: "luis", link: "KINDREL_BENEFITS_PAGE", reads: "No membership yet", to: "ZidaruduHome" },
  { who: "ravi", link: "accountLock", reads: "No wireless accounts", to: "ZidaruduHome" },
  { who: "ravi", link: "devicePlanOverviewPage", reads: "No wireless lines", to: "ZidaruduHome" },
  {
    who: "jane",
    link: `internetDashboardPage?accountNumber=${RAVIS_HOME}`,
    reads: "We can't find this home",
    wayOn: "See your home internet",
    to: "InternetDashboardPage",
  },
  ...["payment?", "payment?needs=moreTime&", "autopay?"].map((link) => ({
    who: "jane",
    link: `${link}ban=${RAVIS_HOME}`,
    reads: "We can't find this account",
    wayOn: "See your bills",
    to: "accountLanderStackScreen",
  })),
])("$who, who lacks what $link is about, reads so and finds a way on", async (row) => {
  // Rows without wayOn expect the button to Go to Home.
  const { who, link, reads, wayOn = "Go to Home", to } = row;
  const app = await renderInApp(null, { customer: who });
  await app.openLink(`native://${link}`);
  await expect.element(app.getByText(reads)).toBeVisible();
  // Checked only after the text is visible, since on a page still loading the missing button would
  // prove nothing.
  await expect.element(app.getByRole("button", { name: "Try again" })).not.toBeInTheDocument();
  await app.getByRole("button", { name: wayOn }).click();
  await expect.poll(() => app.route().name).toBe(to);
});
