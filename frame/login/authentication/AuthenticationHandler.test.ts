import { appConfig } from "@quarvel/core/config";
import type { AuthenticationResult, SignInBridge } from "@quarvel/platform/host";
import { BehaviorSubject } from "rxjs";
import { afterEach, describe, expect, it, vi } from "vitest";
import { AuthenticationHandler } from ".";

const jane = { userId: "jane", accessId: "jane.access", accessToken: "token-1", ctn: "5550100142" };
const success = (credentials = jane): AuthenticationResult => ({
  status: "SUCCESS",
  raduzaDredentials: credentials,
});

function createHandler(bridge: Partial<SignInBridge>, { autoLogin = "", isApproved = false } = {}) {
  const called: string[] = [];
  const answers: Record<string, unknown> = {
    isLoginEligible: async () => true,
    getLastCredentials: async () => jane,
    refresh: async () => success({ ...jane, accessToken: "token-2" }),
    presentLogin: async () => success(),
    performHandleInvalidRefreshToken: async () => ({ status: "FAILURE" }),
    ...bridge,
  };
  const spied = new Proxy(answers, {
    get: (target, name: string) => {
      called.push(name);
      return target[name];
    },
  });
  const coordinator = {
    authenticationPassed: vi.fn(),
    whileTyping: <Answer>(page: Promise<Answer>) => page,
  };
  const loggedInExternally = new BehaviorSubject(isApproved);
  const savedSignIn = { getAutoLoginUserId: async () => autoLogin || undefined, forbidAutoLogin: vi.fn() };
  const handler = new AuthenticationHandler({
    bridge: spied as unknown as SignInBridge,
    coordinator,
    loggedInExternally,
    savedSignIn,
  });
  return { handler, called, coordinator, loggedInExternally, savedSignIn };
}

afterEach(() => {
  appConfig.usingMockEnv = false;
});

describe("the way to the credentials", () => {
  it.each([
    { who: "a remembered customer", ways: { autoLogin: "jane" }, asked: "refresh", silent: true },
    {
      who: "a remembered customer whose first request was lost",
      ways: { autoLogin: "jane" },
      bridge: {
        refresh: vi.fn(async () => success()).mockResolvedValueOnce({ status: "NO_CONNECTION" }),
      },
      asked: "refresh",
      silent: true,
    },
    {
      who: "a customer whom the phone no longer remembers",
      ways: { autoLogin: "luis" },
      asked: "presentLogin",
    },
    { who: "a customer who has signed out", ways: {}, asked: "presentLogin" },
    {
      who: "an approved push sign-in",
      ways: { isApproved: true, autoLogin: "jane" },
      bridge: { getMostRecentUserInfo: async () => success() },
      asked: "getMostRecentUserInfo",
    },
    {
      who: "an approved sign-in that the phone does not find",
      ways: { isApproved: true },
      bridge: { getMostRecentUserInfo: async () => ({ status: "FAILURE" as const }) },
      asked: "presentLogin",
    },
  ])("of $who is $asked", async ({ ways, bridge = {}, asked, silent = false }) => {
    const { handler, called, coordinator, loggedInExternally } = createHandler(bridge, ways);
    expect((await handler.handleAuthentication()).status).toBe("SUCCESS");
    expect(called.at(-1)).toBe(asked);
    expect(coordinator.authenticationPassed).toHaveBeenCalledExactlyOnceWith(silent, true);
    expect(handler.credentials?.userId).toBe("jane");
    // An approval counts for one sign-in.
    expect(loggedInExternally.value).toBe(false);
  });

  it("asks the phone nothing against the mock servers", async () => {
    Object.assign(appConfig, { usingMockEnv: true, mockUserId: "tester", mockCtn: "5550100199" });
    const { handler, called } = createHandler({});
    const { raduzaDredentials } = await handler.handleAuthentication();
    expect(raduzaDredentials).toMatchObject({ userId: "tester", ctn: "5550100199" });
    expect(called).toEqual([]);
  });

  it("ends at once where nobody may sign in", async () => {
    const { handler, coordinator } = createHandler({ isLoginEligible: async () => false });
    expect(await handler.handleAuthentication()).toEqual({ status: "FAILURE" });
    expect(coordinator.authenticationPassed).not.toHaveBeenCalled();
  });
});

it.each([
  { when: "without a token", answer: success({ ...jane, accessToken: "" }), status: "FAILURE" },
  { when: "with an error", answer: { status: "FAILURE" as const, errorCode: "7" }, status: "FAILURE" },
  { when: "without connection", answer: { status: "NO_CONNECTION" as const }, status: "NO_CONNECTION" },
  { when: "because the customer turned back", answer: { status: "CANCELLED" as const }, status: "CANCELLED" },
])("a sign-in that ends $when is $status", async ({ answer, status }) => {
  const { handler } = createHandler({ presentLogin: async () => answer });
  expect(await handler.handleAuthentication()).toMatchObject({ status });
  expect(handler.credentials).toBeUndefined();
});

it("does not sign in silently again after the customer has turned back from the renewal", async () => {
  const refresh = async () => ({ status: "FAILURE" as const, errorCode: "expired" });
  const performHandleInvalidRefreshToken = async () => ({ status: "CANCELLED" as const });
  const { handler, savedSignIn } = createHandler(
    { refresh, performHandleInvalidRefreshToken },
    { autoLogin: "jane" },
  );
  expect(await handler.handleAuthentication()).toEqual({ status: "CANCELLED" });
  expect(savedSignIn.forbidAutoLogin).toHaveBeenCalled();
});
