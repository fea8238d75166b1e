/*
 * Renders the HTML and document views in a browser and checks what a reader sees and what leaves
 * the page: words, colours, opened links and requested pictures. Spies stand on window.open, on
 * the src setter of images and on the app's settings. A method that is already spied keeps its spy
 * and its recorded calls, so tests clear them where an earlier test may have left some. The
 * screens read their route and navigation from a host, which has to be set before they are
 * rendered.
 */
import { appConfig } from "@quarvel/core/config";
import { setUiHost } from "@quarvel/ui/library/host";
import { lightModeColors } from "@quarvel/ui/theme";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { expect, it, vi } from "vitest";
import { userEvent } from "vitest/browser";
import { render } from "vitest-browser-react";
import { HtmlContent } from "./HtmlContent";
import { HtmlRenderContent } from "./HtmlRenderContent";
import { WebViewPdfPreview } from "./WebViewPdfPreview";

it("keeps the kit's colours and sizes against styles inside the HTML", async () => {
  const screen = await render(
    <HtmlRenderContent
      htmlText='<div style="color: red; font-size: 60px">Taxes</div><p>Fees</p>'
      customTagsStyles={{ p: { color: lightModeColors.RED } }}
    />,
  );
  // The red and the 60px written into the div both lose to the kit's own values.
  await expect
    .element(screen.getByText("Taxes"))
    .toHaveStyle({ color: lightModeColors.GRAY_800, fontSize: "16px" });
  // The caller's tag styles, unlike the HTML's own, do win over the kit's colour.
  await expect.element(screen.getByText("Fees")).toHaveStyle({ color: lightModeColors.RED });
});

// With plain digits the price $10 and its note 1 would run together as $101. In "1,2" the digits
// are raised and the comma stays as it is.
it.each([
  { note: "1", shown: "$10¹ a month" },
  { note: "1,2", shown: "$10¹,² a month" },
])("keeps the note $note apart from the price before it", async ({ note, shown }) => {
  const screen = await render(<HtmlRenderContent htmlText={`<div>$10<sup>${note}</sup> a month</div>`} />);
  await expect.element(screen.getByText(shown)).toBeVisible();
});

it("leaves no words out, whatever tag they stand in", async () => {
  // A browser hides the body of a closed details element, yet "As billed" has to be visible here.
  // The font tag splits a sentence that must still be found as one text.
  const htmlText = `<center>Credits</center><p>They <font color="red">end</font> with the line.</p>
    <details><summary>Taxes</summary>As billed</details><table><caption>Fees</caption><tr><td>$5</td></tr></table>`;
  const screen = await render(<HtmlRenderContent htmlText={htmlText} />);
  for (const words of ["Credits", "They end with the line.", "Taxes", "As billed", "Fees", "$5"]) {
    await expect.element(screen.getByText(words, { exact: true })).toBeVisible();
  }
});

it("shows a whole page's words alone, not what browsers keep to themselves", async () => {
  const htmlText = `<!DOCTYPE html><html><head><title>Terms</title><style>p { margin: 0 }</style></head>
    <body><script>track("terms")</script><noscript>Switch scripts on</noscript><p>Credits end.</p></body></html>`;
  const screen = await render(<HtmlRenderContent htmlText={htmlText} />);
  await expect.element(screen.getByText("Credits end.")).toBeVisible();
  // Compares the whole text, so a single word from the title, the style, the script or the
  // noscript element would fail it.
  expect(screen.container.textContent?.trim()).toBe("Credits end.");
});

it("opens links by finger and keyboard", async () => {
  // Returning null in place of a window keeps the browser from opening a real tab.
  const open = vi.spyOn(window, "open").mockReturnValue(null);
  const screen = await render(
    <HtmlRenderContent htmlText='<div>See <a href="https://quarvel.example/terms">the terms</a>.</div>' />,
  );
  const link = screen.getByRole("link", { name: "the terms" });
  await link.click();
  (link.element() as HTMLElement).focus();
  await userEvent.keyboard("{Enter}");
  const address = "https://quarvel.example/terms";
  // The click and the Enter key must each open the address once, hence two equal entries.
  await vi.waitFor(() => expect(open.mock.calls.map(([url]) => url)).toEqual([address, address]));
});

it("finds the site's own pages and pictures, which its texts name by their paths", async () => {
  const open = vi.spyOn(window, "open").mockClear().mockReturnValue(null);
  const load = vi.spyOn(HTMLImageElement.prototype, "src", "set");
  const screen = await render(
    <HtmlRenderContent htmlText='<div><a href="#note">Note 1</a> <a href="/legal/terms">The terms</a><img src="/map.png"></div>' />,
  );
  // Clicked first, so an address opened for this link within the text would stand in the list
  // compared below.
  await screen.getByRole("link", { name: "Note 1" }).click();
  await screen.getByRole("link", { name: "The terms" }).click();
  const opened = () => open.mock.calls.map(([url]) => url);
  await vi.waitFor(() => expect(opened()).toEqual([`${appConfig.brenlowBaseUrl}/legal/terms`]));
  expect(load).toHaveBeenCalledWith(`${appConfig.brenlowBaseUrl}/map.png`);
});

it("loads pictures of the carrier's hosts alone, and none that is a service", async () => {
  vi.spyOn(appConfig, "assetHostUrl", "get").mockReturnValue("https://assets.quarvel.example");
  const load = vi.spyOn(HTMLImageElement.prototype, "src", "set").mockClear();
  const pictures = [
    "https://elsewhere.example/ban-123.png",
    "/msapi/v1/restart-network",
    "https://assets.quarvel.example/content/phone.png",
    "/last.png",
  ];
  await render(<HtmlRenderContent htmlText={pictures.map((src) => `<img src="${src}">`).join("")} />);
  // The refused pictures stand before the last one in the HTML, so their absence is only looked at
  // once the last has been asked for.
  await expect.poll(() => load.mock.calls.join()).toContain("/last.png");
  expect(load.mock.calls.join()).toContain("/content/phone.png");
  expect(load.mock.calls.join()).not.toMatch(/ban-123|restart-network/);
});

it.each([
  {},
  { htmlText: { en: "<p>Hi</p>" } },
  { htmlText: " ", customStyle: "BLUE", customTagsStyles: "p" },
])("draws nothing for %o", async (props) => {
  // The cast lets props of the wrong type past the compiler: no text, an object as text, and words
  // as styles.
  const screen = await render(<HtmlRenderContent {...(props as object)} />);
  expect(screen.container.textContent).toBe("");
});

it("shows the HTML that the screen was opened with", async () => {
  setUiHost({
    pop: vi.fn(),
    getCurrentRouteParams: () => ({ htmlContent: "<h1>Terms</h1>" }),
    useRibbonHeaderHeight: () => 96,
  });
  const screen = await render(<HtmlContent />);
  await expect.element(screen.getByText("Terms")).toBeVisible();
});

it("says that a document is missing, and leaves its screen when closed", async () => {
  const pop = vi.fn();
  setUiHost({ pop, getCurrentRouteParams: () => undefined, useRibbonHeaderHeight: () => 0 });
  const screen = await render(
    <SafeAreaProvider>
      <WebViewPdfPreview title="July" route={{ params: { title: "June" } }} />
    </SafeAreaProvider>,
  );
  // The title given as a prop wins over the "June" in the route.
  await expect.element(screen.getByRole("heading", { name: "July" })).toBeVisible();
  await expect.element(screen.getByText(/can't show this document/)).toBeVisible();
  await screen.getByRole("button", { name: "Close" }).click();
  expect(pop).toHaveBeenCalledOnce();
});
