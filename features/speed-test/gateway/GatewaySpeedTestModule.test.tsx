import { getAccountInfo } from "@quarvel/features/home-network/household";
import { renderInApp } from "@quarvel/testing/screens";
import { expect, it } from "vitest";
import { GatewaySpeedTestModule as gateway } from "./GatewaySpeedTestModule";

async function janesGateway() {
  const app = await renderInApp(null, { customer: "jane" });
  await app.control("line", { downMbps: 300, gatewayTestMs: 0 });
  return { app, ban: getAccountInfo().internetAccountBan };
}

it("waits for the dial before its upload, and goes on without a screen", async () => {
  const { app, ban } = await janesGateway();
  await gateway.run({ ban });
  expect(await app.journal("upload-speed")).toEqual([]);
  gateway.leave();
  await expect.poll(() => gateway.getStatus().status).toBe("UPLOAD_COMPLETE");
});

it("drops the late answer of an earlier run", async () => {
  const { app, ban } = await janesGateway();
  await app.haveFaults({ route: "*/download-speed", body: { downloadSpeed: 1 }, delayMs: 800, times: 1 });
  const earlier = gateway.run({ ban, skipAnimWait: true });
  await new Promise((resolve) => setTimeout(resolve, 300));
  await Promise.all([earlier, gateway.run({ ban, skipAnimWait: true })]);
  expect(gateway.getStatus()).toEqual({
    status: "UPLOAD_COMPLETE",
    download: expect.objectContaining({ downloadSpeed: 300_000 }),
    upload: expect.anything(),
  });
});
