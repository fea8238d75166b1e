import { HttpFailure, http } from "@quarvel/platform/http";
import { fetch as netInfo } from "@react-native-community/netinfo";
import { expect, it, vi } from "vitest";
import { isOffline } from "./connection.ts";

vi.mock("@react-native-community/netinfo", () => ({ fetch: vi.fn(), NetInfoStateType: {} }));
vi.mock("expo", () => ({}));
vi.mock("@quarvel/platform/http", async (original) => ({ ...(await original<object>()), http: vi.fn() }));

it.each([
  { phoneSays: "none", site: "silent", offline: true },
  { phoneSays: "none", site: "there", offline: false },
  { phoneSays: "cellular", site: "silent", offline: false },
])("with a site that is $site, a phone that says $phoneSays is offline: $offline", async (situation) => {
  vi.mocked(netInfo).mockResolvedValue({ type: situation.phoneSays } as Awaited<ReturnType<typeof netInfo>>);
  if (situation.site === "there") vi.mocked(http).mockResolvedValue({ status: 404, headers: {}, text: "" });
  else vi.mocked(http).mockRejectedValue(new HttpFailure("no-connection"));
  expect(await isOffline("https://www.quarvel.example/pay?now=1")).toBe(situation.offline);
});
