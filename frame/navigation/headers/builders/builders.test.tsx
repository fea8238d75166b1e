import { AnalyticsManager } from "@quarvel/core/analytics";
import { featureFlagsManager } from "@quarvel/core/flags";
import { registerHeaderParts } from "@quarvel/frame/navigation/headers/registry";
import { createRootNavigationProxy, navigation } from "@quarvel/frame/navigation/root";
import { beforeEach, expect, it, vi } from "vitest";
import { page } from "vitest/browser";
import { render } from "vitest-browser-react";
import {
  apptInfoHeaderOptions,
  flagAtFirstUse,
  getPreviousRoute,
  NetworkUsageBackHeader,
  veloraBuyflowOptionsBuilder,
} from ".";

const flags = new Set<string>();
const goBack = vi.fn();

// The screen that is showing, as the builders see it.
function show(params?: object, name = "screen") {
  navigation.init(() => ({
    ...createRootNavigationProxy(),
    getCurrentRouteName: () => name,
    getCurrentRouteParams: <Params,>() => params as Params | undefined,
    goBack,
  }));
}

beforeEach(() => {
  flags.clear();
  goBack.mockClear();
  vi.spyOn(featureFlagsManager, "getFeatureFlag").mockImplementation((name) => flags.has(name));
});

it("keeps a flag of this run, while the support headers follow theirs", () => {
  const isAccountLanderOn = flagAtFirstUse("SVC_ENABLE_ACCOUNT_LANDER");
  show();
  expect(isAccountLanderOn()).toBe(false);
  expect(apptInfoHeaderOptions()).not.toHaveProperty("headerBackground");
  flags.add("SVC_SUPPORT_SHOW_TECH_APPOINTMENT_REDESIGN");
  expect(isAccountLanderOn()).toBe(false);
  expect(apptInfoHeaderOptions()).toHaveProperty("headerBackground");
});

it.each([
  {
    from: "a device",
    params: { macId: "a1" },
    click: { linkName: "Back_Arrow", linkDestinationUrl: "/internetDeviceDetails" },
  },
  {
    from: "a named page",
    params: { sourceName: "usage" },
    click: { linkName: "Back", linkDestinationUrl: "/usage" },
  },
  { from: "the internet page", params: {}, click: { linkName: "Back", linkDestinationUrl: "/internet" } },
])("goes back from network usage to $from and reports it", async ({ params, click }) => {
  const linkClick = vi.spyOn(AnalyticsManager, "sendRNLinkClick").mockReturnValue(undefined);
  registerHeaderParts({
    getHomeNetworkPageUrl: (screen = "internet") => `/${screen}`,
    getInternetLanderBackClick: () => ({ linkName: "Back", linkDestinationUrl: "/unset" }),
  });
  show(params);
  await render(<NetworkUsageBackHeader />);
  await page.getByRole("button").click();
  expect(linkClick).toHaveBeenCalledExactlyOnceWith(expect.objectContaining(click));
  expect(goBack).toHaveBeenCalledOnce();
});

it("shows a product's title only as far as the page wants it", async () => {
  show({ title: "Velora 5G", titleOpacity: 0.5 });
  const Title = veloraBuyflowOptionsBuilder().headerTitle as () => React.ReactNode;
  await render(Title());
  await expect.element(page.getByText("Velora 5G")).toHaveStyle({ opacity: "0.5" });
});

it("finds where the customer came from, inside the flow first", () => {
  const stack = (names: string[], nested?: object) => ({
    key: names.join(),
    index: names.length - 1,
    routeNames: names,
    type: "stack",
    stale: false as const,
    routes: names.map((name, index) => ({
      name,
      key: name,
      ...(index === names.length - 1 && { state: nested }),
    })),
  });
  const cameFrom = (state: ReturnType<typeof stack>) => getPreviousRoute(state as never)?.name;
  expect(cameFrom(stack(["MainPage", "Payment"], stack(["Amount", "Method"])))).toBe("Amount");
  expect(cameFrom(stack(["MainPage", "Payment"], stack(["Amount"])))).toBe("MainPage");
  expect(cameFrom(stack(["MainPage", "Payment"], { ...stack(["Amount", "Method"]), stale: true }))).toBe(
    "MainPage",
  );
  expect(cameFrom(stack(["MainPage"]))).toBeUndefined();
});
