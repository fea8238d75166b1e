/*
 * Checks which addresses a layout can make the browser load: those of the app's own host should
 * load, those of another should not. Each case puts one address into one node, draws it beside a
 * last picture of our own, and then searches the markup, the fetch calls and the image sources for
 * a mark in the address.
 */
import { store } from "@quarvel/core/store";
import type { LayoutNode } from "@quarvel/frame/pages/server-driven-ui/format";
import { Provider } from "react-redux";
import { afterEach, expect, it, vi } from "vitest";
import { render } from "vitest-browser-react";
import { ServerDrivenUI } from "./ServerDrivenUI";

/**
 * It has no scheme, so that each case can put its own spelling in front. The part after the slash
 * is the mark searched for, and our own addresses carry it too.
 */
const AWAY = "elsewhere.example/ban-123";
const picture = (props: object) => ({ tag: "ImageOrSvg", props: { height: 20, ...props } });
const html = (src: string) => ({
  tag: "HtmlRenderContent",
  props: { htmlText: `<p>5 GB</p><img src="${src}">` },
});
/**
 * The picture sits several records deep, away from the properties a component reads first.
 */
const markedRow = (props: object) => ({
  tag: "DefaultItemTemplate",
  props: { cardType: { rightSide: { type: "InputType", data: { type: "AnimatedChevron", props } } } },
});
const styled = (style: object) => ({ tag: "View", props: { style: [{ height: 20 }, style] } });

afterEach(() => vi.restoreAllMocks());

// Cases that do not set isLoaded expect nothing to be loaded.
it.each([
  { what: "a picture of ours", node: picture({ sourceUrl: "/ban-123.png" }), isLoaded: true },
  {
    what: "a drawing of ours",
    node: picture({ sourceUrl: `${location.origin}/ban-123.svg` }),
    isLoaded: true,
  },
  { what: "a picture of ours in markup", node: html("/ban-123.png"), isLoaded: true },
  { what: "another host's picture", node: picture({ source: { uri: `https://${AWAY}` } }) },
  { what: "another host's drawing", node: picture({ sourceUrl: `https://${AWAY}.svg` }) },
  { what: "a stand-in picture", node: picture({ sourceUrl: "/a.png", defaultSource: { uri: `//${AWAY}` } }) },
  { what: "our host as a user name", node: picture({ sourceUrl: `${location.origin}'@${AWAY}` }) },
  { what: "a broken scheme", node: picture({ sourceUrl: `ht\ntps:${AWAY}` }) },
  { what: "a backslash for a slash", node: picture({ sourceUrl: `\\/${AWAY}` }) },
  { what: "a second picture in one address", node: picture({ sourceUrl: `/a.png"), url("//${AWAY}` }) },
  { what: "the mark of a row", node: markedRow({ source: { uri: `https://${AWAY}` } }) },
  { what: "a video", node: { tag: "QuarvelVideo", props: { source: `https://${AWAY}` } } },
  { what: "a poster", node: { tag: "QuarvelVideo", props: { source: "/a.mp4", poster: `https://${AWAY}` } } },
  { what: "entities in markup", node: html(`https&colon;&sol;&sol;${AWAY}`) },
  { what: "a style in markup", node: html(`/a.png" style="background-image:url(//${AWAY})`) },
  { what: "a background", node: styled({ backgroundImage: `url(//${AWAY})` }) },
  { what: "escapes in a style", node: styled({ cursor: `\\75rl(\\2f\\2f ${AWAY}), auto` }) },
])("a layout loads $what: $isLoaded", async ({ node, isLoaded = false }) => {
  const fetched = vi.spyOn(window, "fetch");
  // Watching the setter also catches pictures loaded by image objects that never join the
  // document.
  const imaged = vi.spyOn(HTMLImageElement.prototype, "src", "set");
  const layout = { tag: "View", children: [node, html("/last.png")] } as LayoutNode;
  const { container } = await render(
    <Provider store={store}>
      <ServerDrivenUI node={layout} />
    </Provider>,
  );

  const asked = () => [container.innerHTML, ...fetched.mock.calls, ...imaged.mock.calls].join();
  // The last picture follows the node under test, so waiting for it keeps the check below from
  // passing merely because nothing has been drawn yet.
  await expect.poll(asked).toContain("/last.png");
  expect(asked().includes("ban-123")).toBe(isLoaded);
});
