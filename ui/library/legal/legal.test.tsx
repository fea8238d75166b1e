/*
 * Runs the legal components and the licence request against a replaced `network.sendRequest`, so
 * each test decides what the back end answers. Covered are the way from the small print to the
 * long text with a failed first try, the results of `getLicenseAgreement`, and links inside the
 * agreement.
 */
import { logger } from "@quarvel/core/logger";
import { network } from "@quarvel/core/network";
import { View } from "react-native";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { expect, it, vi } from "vitest";
import { page } from "vitest/browser";
import { render } from "vitest-browser-react";
import { CommonShortLegalCard } from "./CommonShortLegalCard";
import { EulaWebView } from "./EulaWebView";
import { getLicenseAgreement } from "./legalService";

// The first payload has a tag after plain words and is drawn as HTML. The second has none, so its
// entity is decoded and its line break survives. The third wraps the text in an object.
it.each([
  { payload: "Credits <b>end</b> with the line.", shown: "Credits end with the line." },
  { payload: "Quarvel&reg; credits\nend with the line.", shown: "Quarvel® credits\nend with the line." },
  { payload: { content: { longLegal: "<p>Credits end.</p>" } }, shown: "Credits end." },
])("opens the long text $payload, also when it only comes at the second try", async ({ payload, shown }) => {
  // The answers are used up in order: the opening of the sheet meets the error, the press on "Try
  // again" the payload.
  const sendRequest = vi.spyOn(network, "sendRequest").mockRejectedValueOnce(new Error("offline"));
  sendRequest.mockResolvedValueOnce({ payload });
  const screen = await render(
    <SafeAreaProvider>
      <CommonShortLegalCard
        legalText="Terms apply."
        seeMoreDetailsLabel="See price details"
        longLegalQueryParams={{ legalPath: "/offers/case" }}
        actionSheetId="offer"
      />
    </SafeAreaProvider>,
  );
  // Rendering the card alone must not ask for the long text.
  expect(sendRequest).not.toHaveBeenCalled();
  await screen.getByRole("link", { name: "See price details" }).click();
  await screen.getByRole("button", { name: "Try again" }).click();
  // Polls because the text arrives after the press, and reads `textContent` because that keeps the
  // line break.
  await expect.poll(() => screen.getByRole("dialog").element().textContent).toContain(shown);
  expect(sendRequest).toHaveBeenLastCalledWith(
    expect.any(String),
    "/msapi/myquarvel-native-experience/v1/device-upgrade/general-legal",
    { queryParams: { legalPath: "/offers/case" } },
  );
  await screen.getByRole("button", { name: "close" }).click();
  await expect.element(screen.getByRole("dialog")).not.toBeInTheDocument();
});

// An empty payload and a failed request both end in null, but only the failure is logged. The
// caller gets no rejection in either case.
it.each([
  { answer: () => Promise.resolve({ payload: "<p>Licence</p>" }), agreement: "<p>Licence</p>", errors: 0 },
  { answer: () => Promise.resolve({ payload: "" }), agreement: null, errors: 0 },
  { answer: () => Promise.reject(new Error("500")), agreement: null, errors: 1 },
])("the licence agreement is $agreement after $errors errors", async ({ answer, agreement, errors }) => {
  // The spy may still hold calls from an earlier case, which would spoil the count.
  const log = vi.spyOn(logger, "error").mockClear().mockReturnValue(undefined);
  vi.spyOn(network, "sendRequest").mockImplementation(answer as never);
  expect(await getLicenseAgreement()).toBe(agreement);
  expect(log).toHaveBeenCalledTimes(errors);
});

it("keeps the licence agreement on its screen when links in it are followed", async () => {
  const open = vi.spyOn(window, "open").mockReturnValue(null);
  const payload =
    '<a href="https://quarvel.example/a">Privacy</a> <a href="https://quarvel.example/b">Cookies</a>';
  vi.spyOn(network, "sendRequest").mockResolvedValue({ payload });
  const screen = await render(
    <View style={{ height: 400 }}>
      <EulaWebView />
    </View>,
  );
  // The agreement is drawn in a frame of its own, which queries on the screen do not reach into.
  const agreement = page.frameLocator(screen.getByTitle("Web page"));
  await agreement.getByText("Privacy").click();
  // Works only if the first link has left the agreement in place.
  await agreement.getByText("Cookies").click();
  // Compares the addresses alone, not the other arguments.
  const opened = () => open.mock.calls.map(([url]) => url);
  await vi.waitFor(() =>
    expect(opened()).toEqual(["https://quarvel.example/a", "https://quarvel.example/b"]),
  );
});
