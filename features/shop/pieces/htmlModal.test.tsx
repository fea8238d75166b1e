/*
 * Checks the legal text popup from two sides. The table calls followHtmlLink directly and looks at
 * its three possible outcomes: the frame may load the address, the owner's callback gets it, or
 * the phone does. The second test renders HtmlModal in a real browser and inspects the frame's own
 * document.
 */
import { renderInApp } from "@quarvel/testing/screens";
import { expect, it, vi } from "vitest";
import { page } from "vitest/browser";
import { followHtmlLink, HtmlModal } from ".";

/**
 * Vitest lifts vi.mock above the imports, so the function its factory uses has to be lifted along
 * with it.
 */
const { open } = vi.hoisted(() => ({ open: vi.fn(async () => {}) }));
// Replaces open alone; the module's other exports stay real.
vi.mock("@quarvel/platform/links", async (original) => ({ ...(await original<object>()), open }));

it.each([
  { link: "the text itself", url: "about:blank", goes: "on" },
  { link: "a place in it", url: "about:srcdoc#fees", goes: "on" },
  { link: "a web page", url: "https://quarvel.example/terms", goes: "to its owner" },
  { link: "a call", url: "tel:8005550100", goes: "to the phone" },
  { link: "a mail", url: "mailto:help@quarvel.example", goes: "to the phone" },
  { link: "a script", url: "javascript:alert(1)", goes: "nowhere" },
  { link: "a file", url: "file:///etc/hosts", goes: "nowhere" },
  { link: "another text", url: "data:text/html,<script>alert(1)</script>", goes: "nowhere" },
])("in a legal text, $link leads $goes", async ({ url, goes }) => {
  // The rows share one mock, so calls from the row before would otherwise be counted here.
  open.mockClear();
  const onLinkPressed = vi.fn();
  const isShown = followHtmlLink(url, onLinkPressed);
  // The phone is asked first whether it can.
  await new Promise((done) => setTimeout(done));
  // All three outcomes are compared at once, so a link may take one way only: the tel row expects
  // false, no callback, and one call to open.
  expect({ isShown, web: onLinkPressed.mock.calls, phone: open.mock.calls }).toEqual({
    isShown: goes === "on",
    web: goes === "to its owner" ? [[url]] : [],
    phone: goes === "to the phone" ? [[url]] : [],
  });
});

it("runs no script of the text, loads from the carrier alone, and hands on a pressed link", async () => {
  const onLinkPressed = vi.fn();
  const picture = "/sandbox/banners/offer.svg";
  // The same picture under another host name is another origin, so only the host can explain a
  // different result.
  const stranger = location.origin.replace("localhost", "127.0.0.1");
  const html = `<h1>Fees</h1><img src="${location.origin}${picture}"><img src="${stranger}${picture}">
    <a href="https://quarvel.example/terms">All terms</a>
    <script>document.querySelector("h1").textContent = "Free"</script>`;
  const app = await renderInApp(
    <HtmlModal isVisible title="Plan terms" html={html} onClose={() => {}} onLinkPressed={onLinkPressed} />,
  );
  const text = page.frameLocator(app.getByTitle("Plan terms"));
  await expect.element(text.getByRole("heading", { name: "Fees" })).toBeVisible();
  const pictures = () => [
    ...(document.querySelector<HTMLIFrameElement>('iframe[title="Plan terms"]')?.contentDocument?.images ??
      []),
  ];
  // A picture that failed also counts as complete, so this waits for both to finish; naturalWidth
  // then tells the loaded one from the blocked one.
  await expect.poll(() => pictures().every(({ complete }) => complete)).toBe(true);
  expect(pictures().map(({ naturalWidth }) => naturalWidth > 0)).toEqual([true, false]);
  await text.getByText("All terms").click();
  await expect.poll(() => onLinkPressed.mock.calls).toEqual([["https://quarvel.example/terms"]]);
});
