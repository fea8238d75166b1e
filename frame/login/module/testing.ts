/*
 * Gives login tests the two sides of a sign-in: a sandbox server on this machine and a fake native
 * bridge that signs in against it. `startSandbox` points the app's base URLs at the server, and
 * the phone reads `appConfig.brenlowBaseUrl` at each request, so the sandbox has to be up before a
 * phone signs in. The credentials of the last successful request are shared by the bridge's later
 * answers.
 */
import { tmpdir } from "node:os";
import { appConfig } from "@quarvel/core/config";
import { getStatusCode, isClientErrorStatusCode, network } from "@quarvel/core/network";
import type { AuthenticationResult, LoginCredentials, SignInBridge } from "@quarvel/platform/host";
import { customerPassword } from "../../../sandbox/data/customers";
import type { Fault, JournalEntry } from "../../../sandbox/frame/browsers";
import { createServer } from "../../../sandbox/frame/server";

/** Starts the sandbox for one test file; the app's real services talk to it. */
export async function startSandbox() {
  const server = await createServer({ app: { folder: tmpdir() } });
  // Port 0 lets the system pick a free port, so sandboxes running side by side don't collide.
  const address = await server.listen({ port: 0, host: "127.0.0.1" });
  appConfig.brenlowBaseUrl = address;
  appConfig.norvoUrl = address;
  const post = async (path: string, body: object = {}) => {
    await network.sendRequest(address, path, { requestMethod: "POST", bodyParams: body });
  };
  return {
    stop: () => server.close(),
    reset: () => post("sandbox/reset"),
    endSession: (why = {}) => post("sandbox/session-end", why),
    fail: (...faults: Fault[]) => post("sandbox/faults", faults),
    journal: async () => (await network.sendRequest<JournalEntry[]>(address, "sandbox/journal")).payload,
  };
}

/** The native sign-in with somebody in front of it who types in what `next` says. */
export function createPhone() {
  let last: LoginCredentials | undefined;

  async function ask(path: string, body: object): Promise<AuthenticationResult> {
    try {
      const { payload } = await network.sendRequest<LoginCredentials>(appConfig.brenlowBaseUrl, path, {
        requestMethod: "POST",
        bodyParams: body,
      });
      last = payload;
      return { status: "SUCCESS", raduzaDredentials: payload };
    } catch (error) {
      // A 4xx answer counts as a refusal and is reported as "401" whatever its exact status; other
      // failures, such as a 500, become `NO_CONNECTION`.
      const isRefused = isClientErrorStatusCode(getStatusCode(error));
      return isRefused ? { status: "FAILURE", errorCode: "401" } : { status: "NO_CONNECTION" };
    }
  }

  const phone = {
    next: "jane" as string | "cancel" | "offline" | "crash",
    asked: 0,
    bridge: {
      isLoginEligible: async () => true,
      getMostRecentUserInfo: async () => phone.bridge.presentLogin(),
      performHandleInvalidRefreshToken: async () => ({ status: "FAILURE" }),
      // Knows just the customer who signed in last: after jane's sign-in a question about pia
      // fails, and after `forgetCredentials` so does one about jane.
      performGetUserInfoForUser: async (userId) =>
        last?.userId === userId ? { status: "SUCCESS", raduzaDredentials: last } : { status: "FAILURE" },
      getLastCredentials: async () => last,
      refresh: ({ accessToken }) => ask("signin/refresh", { accessToken }),
      async presentLogin() {
        // Counted before the outcome is chosen, so cancelled, offline and crashed attempts count
        // too, as do those that come through `getMostRecentUserInfo`.
        phone.asked++;
        if (phone.next === "cancel") return { status: "CANCELLED" };
        if (phone.next === "offline") return { status: "NO_CONNECTION" };
        if (phone.next === "crash") throw new Error("The native side has gone");
        return ask("signin", { userId: phone.next, password: customerPassword() });
      },
      stepUp: async () => undefined,
      async forgetCredentials() {
        last = undefined;
      },
    } as SignInBridge,
  };
  return phone;
}
