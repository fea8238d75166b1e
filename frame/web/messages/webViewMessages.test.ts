import { appConfig } from "@quarvel/core/config";
import { featureFlagsManager } from "@quarvel/core/flags";
import { logger } from "@quarvel/core/logger";
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { parseInjectedCallback, WebViewMessages } from ".";
import { convertAndroidLegacyCheck, convertIosLegacyCheck } from "./parseMessage";

const goBack = vi.hoisted(() => vi.fn());
vi.mock("@quarvel/frame/navigation/root", () => ({ rootNavigation: { goBack } }));

const SITE = "https://www.quarvel.example";
let bridge: WebViewMessages;
const inject = vi.fn();
const handlers = {
  handleScroll: vi.fn(() => ({ shouldShowHeaderBorder: true })),
  setShowHeaderBorder: vi.fn(),
  setWebViewLink: vi.fn(),
};

beforeEach(() => {
  vi.useFakeTimers();
  vi.clearAllMocks();
  appConfig.brenlowBaseUrl = SITE;
  appConfig.isStoreBuild = true;
  vi.spyOn(featureFlagsManager, "getFeatureFlag").mockReturnValue(true);
  bridge = new WebViewMessages();
});
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

const post = (message: unknown, { url = `${SITE}/bill`, isOwnDocument = false } = {}) =>
  bridge.onMessage({
    event: { data: typeof message === "string" ? message : JSON.stringify(message), url },
    isOwnDocument,
    webViewContainerRef: { current: null },
    navigateBack: vi.fn(),
    inject,
    optionalHandlers: handlers,
  });
const consumerOf = (module: string, functionName?: string) => {
  const consumer = { onWebMessage: vi.fn() };
  bridge.registerWebMessageConsumer(consumer, module, functionName);
  return consumer.onWebMessage;
};

it("gives a message to its function's consumers, else to those of its module alone", () => {
  const handOver = consumerOf("openFocusAccountPdf", "invokePdf");
  const bills = consumerOf("openFocusAccountPdf");
  post({ module: "openFocusAccountPdf", functionName: "invokePdf" });
  post({ module: "openFocusAccountPdf", functionName: "other" });
  post({ module: "openFocusAccountPdf" });
  expect([handOver.mock.calls.length, bills.mock.calls.length]).toEqual([1, 2]);
});

it("drops a repeat within a second of the message that passed", () => {
  const bill = consumerOf("Pdf");
  for (const waitMs of [0, 500, 600]) {
    vi.advanceTimersByTime(waitMs);
    post({ module: "Pdf", functionName: "billPdf" });
  }
  expect(bill).toHaveBeenCalledTimes(2);
});

it("hears both of two changes that a page announces at once", () => {
  const hear = consumerOf("generic");
  const changes = [{ triggerValue: "billAndPayment" }, { triggerValue: "prepaid" }];
  for (const data of changes) post({ module: "generic", functionName: "invokeRefresh", data });
  expect(hear.mock.calls.map(([message]) => message.data)).toEqual(changes);
});

it.each([
  {
    sender: "a page of another company",
    url: "https://evil.example/quarvel.example",
    module: "logout",
    heard: false,
  },
  {
    sender: "a look-alike host",
    url: "https://quarvel.example.evil.example",
    module: "logout",
    heard: false,
  },
  {
    sender: "the payment partner for its payment",
    url: "https://pay.trustly.com/x",
    module: "Trustly",
    heard: true,
  },
  {
    sender: "the payment partner for anything else",
    url: "https://pay.trustly.com/x",
    module: "logout",
    heard: false,
  },
  { sender: "a host of the carrier", url: "https://signin.quarvel.example/x", module: "logout", heard: true },
  {
    sender: "the carrier over plain HTTP",
    url: "http://www.quarvel.example/",
    module: "logout",
    heard: false,
  },
  { sender: "a document of nobody", url: "about:blank", module: "Trustly", heard: false },
  {
    sender: "the app's own document",
    url: "about:blank",
    module: "Trustly",
    isOwnDocument: true,
    heard: true,
  },
])("hears $sender: $heard", ({ url, module, isOwnDocument, heard }) => {
  const onWebMessage = consumerOf(module);
  post({ module }, { url, isOwnDocument });
  expect(onWebMessage).toHaveBeenCalledTimes(heard ? 1 : 0);
});

it("answers a module that nobody serves, but only through a plain function name", () => {
  post({ module: "nobody", errorCallbackName: "shop.onFailure" });
  const [script] = inject.mock.calls[0]!;
  expect(script).toMatch('shop.onFailure({"statusCode":3,"errorString":"Unknown module: nobody, with data: ');
  expect(parseInjectedCallback('onFailure ( {"statusCode":3} ) ;')).toEqual({
    callbackName: "onFailure",
    argument: { statusCode: 3 },
  });
  expect(parseInjectedCallback("no call")).toEqual({ argument: null });

  post({ module: "nobody2", errorCallbackName: "steal(document.cookie);x" });
  expect(inject).toHaveBeenCalledTimes(1);
});

it("keeps what a message carries out of the log", () => {
  const lines = (["info", "error"] as const).map((level) => vi.spyOn(logger, level));
  post({ module: "nobody", data: { card: "4111" } });
  post('{"card": "4111"');
  expect(JSON.stringify(lines.flatMap((line) => line.mock.calls))).not.toContain("4111");
});

it("serves the browser's own modules", () => {
  const showAccountOverview = vi.fn();
  bridge.init(showAccountOverview);
  post({ module: "showNativeOverview" });
  expect(goBack.mock.invocationCallOrder[0]).toBeLessThan(showAccountOverview.mock.invocationCallOrder[0]!);

  post({ module: "MfetoBRENLOWRedirect", data: { url: "/orders", handoffString: "brenlow" } });
  expect(handlers.setWebViewLink).toHaveBeenCalledWith({
    type: "URL",
    url: "/orders",
    redirectionType: "BRENLOW",
  });

  const visibility = (nativeHeaderAndFooterVisibility: unknown) => {
    vi.advanceTimersByTime(1000);
    post({
      module: "HeaderFooterVisibility",
      functionName: "setHeaderAndFooterVisibility",
      data: { nativeHeaderAndFooterVisibility },
    });
  };
  visibility("true");
  expect(handlers.handleScroll).not.toHaveBeenCalled();
  visibility(false);
  expect(handlers.handleScroll).toHaveBeenLastCalledWith("Down");
});

it("follows each redirect while the browser serves them itself, and still none of a foreign page", () => {
  vi.mocked(featureFlagsManager.getFeatureFlag).mockImplementation(
    (name) => name !== "SVC_WEBVIEW_EVENTS_REFACTOR",
  );
  const redirect = { module: "MfetoBRENLOWRedirect", data: { url: "/orders", handoffString: "brenlow" } };
  post(redirect, { url: "https://evil.example/" });
  expect(handlers.setWebViewLink).not.toHaveBeenCalled();
  post(redirect);
  post(redirect);
  expect(handlers.setWebViewLink).toHaveBeenCalledTimes(2);
});

it.each([
  { from: 'x{"value": 12345}}', to: 'x{"value": "12345"}}' },
  { from: 'x{"value": {"a":1}}', to: 'x{"value": {"a":1}}' },
  { from: 'x{"value": "abc"}}', to: 'x{"value": "abc"}}' },
  { from: '{"value": 12345}}', to: '{"value": 12345}}' },
])("reads the older Android form $from", ({ from, to }) => {
  expect(convertAndroidLegacyCheck(from)).toBe(to);
});

it("no page can hold up the app by what it posts", () => {
  const start = performance.now();
  convertAndroidLegacyCheck('x{"value": a'.repeat(100_000));
  expect(performance.now() - start).toBeLessThan(500);

  const hear = consumerOf("WebviewScrollAnimation");
  const message = { module: "WebviewScrollAnimation", data: { ballast: "x".repeat(100_000) } };
  post(message, { url: "https://evil.example/" });
  expect(hear).not.toHaveBeenCalled();
  post(message);
  expect(hear).toHaveBeenCalledOnce();
});

it("reads the older iOS form", () => {
  expect(
    convertIosLegacyCheck({ module: "", nativeMethodName: "Pdf", handoffString: "BRENLOW" }),
  ).toMatchObject({
    module: "Pdf",
    data: { handoffString: "BRENLOW" },
  });
});
