import { appConfig } from "@quarvel/core/config";
import { API_ROUTES } from "@quarvel/core/config/routes";
import { network } from "@quarvel/core/network";
import { onSessionEnd } from "@quarvel/core/session";
import { loginModule } from "@quarvel/frame/login/module";
import type { UserProfileAccounts } from "@quarvel/frame/login/types";
import { LinkType } from "@quarvel/frame/navigation/links";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { webNavigation } from "@quarvel/frame/web/web-navigation";
import { host } from "@quarvel/platform/host";
import { renderInApp } from "@quarvel/testing/screens";
import { expect, it, onTestFinished, vi } from "vitest";
import { page } from "vitest/browser";

const site = () => page.frameLocator(page.getByTitle("Web page"));

it.each([
  {
    when: "closes it",
    leave: () => rootNavigation.goBack(),
    faults: [{ route: "GET *user-accounts-info*", delayMs: 1500, times: 1 }],
  },
  {
    when: "goes on to a page of the app",
    leave: () => rootNavigation.navigate("MessageCenterMainScreen"),
    faults: [],
  },
  {
    when: "closes it while the accounts can't be told",
    leave: () => rootNavigation.goBack(),
    faults: [{ route: "GET *user-accounts-info*", status: 503, times: 2 }],
  },
])(
  "has the customer's own session back once somebody else has signed in on a page of the site and $when",
  async ({ leave, faults }) => {
    const app = await renderInApp(null, { customer: "jane" });
    // The phone keeps this sign-in, as if it had been typed.
    await host.bridge.refresh(loginModule.getCredentials());
    webNavigation.navigateToWebView({
      link: { type: LinkType.URL, url: "/support/understand-your-bill", redirectionType: "BRENLOW" },
    });
    const leadOn = site().getByRole("link", { name: "See your bill" });
    await expect.element(leadOn).toBeVisible();
    await app.control("session-end");
    await leadOn.click();
    await site().getByLabelText("User ID").fill("luis");
    await site().getByLabelText("Password").fill("quarvel");
    await site().getByRole("button", { name: "Sign in" }).click();
    await expect.element(site().getByText(/^Signed in as Luis/)).toBeVisible();

    const forget = vi.fn();
    onTestFinished(onSessionEnd(forget));
    await app.haveFaults(...faults);
    leave();
    const path = API_ROUTES.USER_PROFILE.userProfileAccountAssociations;
    const show = vi.fn();
    network.sendRequest(appConfig.brenlowBaseUrl, path).then(show, () => {});
    network.sendRequest(appConfig.brenlowBaseUrl, "msapi/change", { requestMethod: "POST" }).catch(() => {});
    const whoAmI = async () => {
      const answer = await network.sendRequest<UserProfileAccounts>(appConfig.brenlowBaseUrl, path, {
        outlivesSession: true,
      });
      return answer.payload.profile?.firstName;
    };
    await expect.poll(whoAmI, { timeout: 30_000 }).toBe("Jane");
    await expect.poll(loginModule.isLoggedIn).toBe(true);
    expect(loginModule.getAccountInfo()?.firstName).toBe("Jane");
    // What was loaded in between was Luis's: nobody saw it, and nothing of his was changed.
    expect(forget).toHaveBeenCalledOnce();
    expect(show).not.toHaveBeenCalled();
    expect(await app.journal("msapi/change")).toEqual([]);
  },
);
