import { renderInApp } from "@quarvel/testing/screens";
import { expect, it, vi } from "vitest";
import { followHtmlLink, HtmlModal } from ".";

const { open } = vi.hoisted(() => ({ open: vi.fn(async () => {}) }));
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
])("in a legal text, $link leads $goes", ({ url, goes }) => {
  open.mockClear();
  const onLinkPressed = vi.fn();
  const isShown = followHtmlLink(url, onLinkPressed);
  expect({ isShown, web: onLinkPressed.mock.calls, phone: open.mock.calls }).toEqual({
    isShown: goes === "on",
    web: goes === "to its owner" ? [[url]] : [],
    phone: goes === "to the phone" ? [[url]] : [],
  });
});

it("shows the text, and hands on a link that is pressed in it", async () => {
  const onLinkPressed = vi.fn();
  const html = `<a href="https://quarvel.example/terms">All terms</a><script>
    addEventListener("load", () => document.querySelector("a").click())</script>`;
  const app = await renderInApp(
    <HtmlModal
      isVisible
      title="Plan terms"
      html={html}
      onClose={() => {}}
      onLinkPressed={onLinkPressed}
      testIds={{ webViewScrollView: "terms" }}
    />,
  );
  await expect.element(app.getByTestId("terms")).toBeVisible();
  await expect.poll(() => onLinkPressed.mock.calls).toEqual([["https://quarvel.example/terms"]]);
});
