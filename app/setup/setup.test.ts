import { appConfig } from "@quarvel/core/config";
import { featureFlagsManager } from "@quarvel/core/flags";
import { network } from "@quarvel/core/network";
import { PanelIdName } from "@quarvel/core/types";
import { loginStorage } from "@quarvel/frame/login/module";
import { type PermissionStatus, permission } from "@quarvel/platform/permissions";
import { beforeEach, describe, expect, it, vi } from "vitest";
import { onboardingContent } from "../../sandbox/data/setup/onboarding";
import { SetupFlowScreenName } from "./names";
import { findNextScreen, goToNextScreen } from "./nextScreen";
import { clearOnboardingData, getOnboardingData, onboardingDispatch } from "./onboardingData";
import { getLastUncompletedScreen, setFirstTimeOnboardingFlow, setShowWhatsNewScreen } from "./progress";
import { SetupScreensModule } from "./setupScreensModule";

vi.mock("@quarvel/frame/navigation/root", () => ({ registerRootScreens: vi.fn(), rootNavigation: {} }));
vi.mock("@quarvel/frame/navigation/url-handler", () => ({ urlNavigationHandler: {} }));
vi.mock("@quarvel/platform/permissions", () => ({ permission: { check: vi.fn() } }));

const sendRequest = vi.spyOn(network, "sendRequest");
const isOnboardingEnabled = { value: true };
vi.spyOn(featureFlagsManager, "getFeatureFlag").mockImplementation(
  (name) => name === "SVC_ACCP_ONBOARDING_FLOW_ENABLED" && isOnboardingEnabled.value,
);
const permissions = (location: PermissionStatus, notifications: PermissionStatus) =>
  vi
    .mocked(permission.check)
    .mockImplementation(async (kind) => (kind === "location" ? location : notifications));

beforeEach(() => {
  appConfig.brenlowBaseUrl = "https://www.quarvel.example";
  isOnboardingEnabled.value = true;
  onboardingDispatch(clearOnboardingData());
  permissions("denied", "denied");
  sendRequest.mockReset().mockImplementation(async () => ({ payload: onboardingContent("en") as never }));
});

describe("the onboarding", () => {
  const {
    ONBOARDING_WELCOME_PANEL: welcome,
    ONBOARDING_LOCATION_DISABLED_PANEL: askLocation,
    ONBOARDING_LOCATION_ENABLED_PANEL: hasLocation,
    ONBOARDING_PUSH_DISABLED_PANEL: askPush,
    ONBOARDING_PUSH_ENABLED_PANEL: hasPush,
    ONBOARDING_SIGN_IN_PANEL: signIn,
    ONBOARDING_SILENT_SIGN_IN_PANEL: silent,
    ONBOARDING_POST_SIGN_IN_PANEL: done,
  } = PanelIdName;

  it.each([
    {
      location: "granted",
      push: "blocked",
      userId: null,
      panels: [welcome, hasLocation, askPush, signIn, done],
    },
    {
      location: "denied",
      push: "granted",
      userId: "jane",
      panels: [welcome, askLocation, hasPush, silent, done],
    },
  ] as const)("with location $location and notifications $push shows what fits", async (row) => {
    permissions(row.location, row.push);
    await loginStorage.saveUserInfo({ userId: row.userId, isAutoLoginPossible: true });
    const module = new SetupScreensModule();
    await module.init();
    expect(getOnboardingData()?.data.panels.map(({ panelId }) => panelId)).toEqual(row.panels);
    expect(module.firstScreen).toBe(SetupFlowScreenName.ONBOARDING_FLOW);
  });

  it.each([
    { what: "a failure", answer: async () => Promise.reject(new Error("HTTP Status 503")) },
    { what: "an empty answer", answer: async () => ({ payload: undefined }) },
    { what: "content without panels", answer: async () => ({ payload: { data: {} } }) },
  ])("gives way to the single pages after $what", async ({ answer }) => {
    sendRequest.mockImplementation(answer as never);
    const module = new SetupScreensModule();
    await module.init();
    expect(getOnboardingData()).toBeNull();
    expect(module.firstScreen).toBe(SetupFlowScreenName.EULA_PAGE);
  });
});

describe("the single pages", () => {
  beforeEach(() => {
    isOnboardingEnabled.value = false;
  });

  it("come one after the other, each once, and go on after a restart", async () => {
    const visited: string[] = [];
    const navigation = { replace: (name: string) => visited.push(name) };
    await goToNextScreen(navigation, "Eula");
    expect(await findNextScreen(await getLastUncompletedScreen())).toBe("LocationPermission");
    await goToNextScreen(navigation, "LocationPermission");
    await goToNextScreen(navigation, "NotificationsPermission");
    await setShowWhatsNewScreen();
    await goToNextScreen(navigation, "WhatsNew");
    expect(visited).toEqual(["LocationPermission", "NotificationsPermission", "WhatsNew", "MainPage"]);
    expect(await findNextScreen(await getLastUncompletedScreen())).toBe("MainPage");

    isOnboardingEnabled.value = true;
    await new SetupScreensModule().init();
    expect(sendRequest).not.toHaveBeenCalled();
  });

  it("leave out what the phone has decided already", async () => {
    permissions("granted", "blocked");
    const replace = vi.fn();
    await goToNextScreen({ replace }, "Eula");
    expect(replace).toHaveBeenCalledWith("MainPage");
  });
});

it("asks for no content once the onboarding is over", async () => {
  await setFirstTimeOnboardingFlow();
  await new SetupScreensModule().init();
  expect(sendRequest).not.toHaveBeenCalled();
});
