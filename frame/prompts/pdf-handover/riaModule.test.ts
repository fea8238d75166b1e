/*
 * Checks the path of a PDF request from a web page to the phone and back: riaModule registers its
 * consumers, a message goes to the host as JSON, and the host's answer is run as script in the
 * page. Web service and host are replaced.
 */
import { logger } from "@quarvel/core/logger";
import { host } from "@quarvel/platform/host";
import { expect, it, vi } from "vitest";

/**
 * Collects what init registers, under module and name, so a test can send a message to it
 * directly.
 */
const consumers = vi.hoisted(() => new Map<string, { onWebMessage: (...args: never[]) => unknown }>());
vi.mock("@quarvel/frame/web/service", () => ({
  webService: {
    webViewMessages: {
      registerWebMessageConsumer: (consumer: never, module: string, name: string) =>
        consumers.set(`${module}/${name}`, consumer),
    },
  },
}));
const { riaModule } = await import(".");
riaModule.init();

it.each([
  { module: "Pdf", functionName: "invokePdf", answer: "showPdf('bill')", ran: ["showPdf('bill')"] },
  { module: "openFocusAccountPdf", functionName: "invokePdf", answer: "done()", ran: ["done()"] },
  { module: "Pdf", functionName: "invokePdf", answer: "", ran: [] },
  { module: "openFocusAccountPdf", functionName: "billPdf", answer: "done()", ran: [] },
])("$module/$functionName answered with $answer runs $ran", async ({ module, functionName, answer, ran }) => {
  const message = { module, functionName, data: { id: 7 } };
  const launch = vi.spyOn(host.general, "launchRiaPdfFlow").mockImplementation((request, done) => {
    expect(JSON.parse(request)).toEqual(message);
    done(answer);
  });
  const info = vi.spyOn(logger, "info");
  const inject = vi.fn();

  // A pair nobody registered finds no consumer here, and nothing runs.
  await consumers.get(`${module}/${functionName}`)?.onWebMessage(message as never, inject as never);

  expect(inject.mock.calls.flat()).toEqual(ran);
  // The answer must not reach the log. An empty one is left out, as every string contains the
  // empty string.
  if (answer) expect(JSON.stringify(info.mock.calls)).not.toContain(answer);
  launch.mockRestore();
});
