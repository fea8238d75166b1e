/*
 * Runs whole pages in a browser against a mocked `fetch`, from the request to the text on the
 * screen. Each test fills `server` with pieces, renders through `renderPage`, and then changes the
 * server's answer before it triggers another load, so that new text proves a new request.
 * `server.asked` records the requests that reach this mock, and `drawn` the titles that cards
 * rendered. The store, the card registry and the spies are shared by all tests; only the API cache
 * and some of the server's fields are reset in between.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import {
  getScopedDispatch,
  refreshOnReturn,
  reloadPages,
  reloadRefusedPages,
  store,
} from "@quarvel/core/store";
import type { PageTree, PageTreeCard, PageTreeSection } from "@quarvel/core/types";
import { pageBuilderApi } from "@quarvel/frame/pages/page-builder/api";
import { pageBuilderModule } from "@quarvel/frame/pages/page-builder/module";
import { templateRegistry } from "@quarvel/frame/pages/page-builder/registry";
import { useSkeletonPageActions, useSkeletonPageSelectMany } from "@quarvel/frame/pages/page-builder/state";
import realTimeUpdateService from "@quarvel/frame/pages/real-time-updates";
import { ToastMessageProvider } from "@quarvel/ui/library/toast";
import { Pressable, Text, View } from "react-native";
import { SafeAreaInsetsContext } from "react-native-safe-area-context";
import { Provider } from "react-redux";
import { beforeEach, expect, it, onTestFinished, vi } from "vitest";
import { render } from "vitest-browser-react";
import { SkeletonPage, type SkeletonPageProps } from ".";

pageBuilderModule.init();

/** What the server says: the pieces of the page, and a card that is asked for alone. */
const server = {
  pieces: [] as PageTree[],
  /** A page that stands in a card of the first. */
  innerPieces: [] as PageTree[],
  card: undefined as PageTreeCard | undefined,
  isDown: false,
  asked: [] as URL[],
};

// The URL is recorded before the check for `isDown`, so requests that fail count in `server.asked`
// as well.
vi.spyOn(window, "fetch").mockImplementation(async (input) => {
  const url = new URL(String(input instanceof Request ? input.url : input), location.origin);
  server.asked.push(url);
  if (server.isDown) return new Response("{}", { status: 404 });
  if (url.pathname.endsWith("/card")) return Response.json({ card: server.card });
  const isInner = url.searchParams.get("pageName") === "inner-page";
  const pieces = isInner ? server.innerPieces : server.pieces;
  return Response.json(pieces[Number(url.searchParams.get("pageIndex"))]);
});

/** The titles in the order in which cards drew them. */
const drawn: string[] = [];

function LineCard({ title }: { title: string }) {
  // Repeated renders with one title leave one entry, but a return to an earlier title adds
  // another. Recording during render also catches a title that is replaced at once.
  if (drawn.at(-1) !== title) drawn.push(title);
  const { lineNumber, chosen } = useSkeletonPageSelectMany({
    lineNumber: (page) => page.lineNumber,
    chosen: (page) => page.chosen,
  });
  const { updatePageState } = useSkeletonPageActions();
  return (
    <Pressable onPress={() => updatePageState({ chosen: title })}>
      <Text>{`${title} of ${lineNumber}${chosen === title ? ", chosen" : ""}`}</Text>
    </Pressable>
  );
}
templateRegistry.registerCard("LINE_CARD", LineCard);
templateRegistry.registerCard("SPACER", () => <View style={{ height: 1500 }} />);

/**
 * The title doubles as the component name in analytics, which lets the impression tests tell cards
 * apart. `rest` comes last and can override any field.
 */
const line = (id: number, title: string, rest: object = {}): PageTreeCard => ({
  id,
  name: "LINE_CARD",
  data: { title, analytics: { impressionView: { componentName: title } } },
  ...rest,
});
/**
 * The sub-section's id is fixed at 7, and it reappears as the second part of the card id that a
 * refresh sends.
 */
const section = (id: number, ...cards: PageTreeCard[]): PageTreeSection => ({
  id,
  layoutType: "COLOR",
  subSections: [{ id: 7, title: `Part ${id}`, cards }],
});

/**
 * The fixed height of 800 gives the page an edge: a card behind the 1500 high spacer lies out of
 * sight until something scrolls.
 */
const pageWith = (props: Partial<SkeletonPageProps>) => (
  <Provider store={store}>
    <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
      <View style={{ height: 800 }}>
        <ToastMessageProvider>
          <SkeletonPage pageName="line-page" pageParams={{ lineNumber: "5550100142" }} {...props} />
        </ToastMessageProvider>
      </View>
    </SafeAreaInsetsContext>
  </Provider>
);
const renderPage = (props: Partial<SkeletonPageProps> = {}) => render(pageWith(props));

// The tests share one store and mostly the same page name and line, so without the reset a page
// cached by one test could answer the next. `pieces` stays as it was, and a test that needs
// content sets its own.
beforeEach(() => {
  getScopedDispatch()(pageBuilderApi.util.resetApiState());
  Object.assign(server, { asked: [], isDown: false, card: undefined });
});

it("goes on where nobody knows any card of the first piece", async () => {
  server.pieces = [
    { sections: [section(1, { id: 1, name: "NEW_CARD" })], nextPageIndex: 1 },
    { sections: [section(2, line(1, "Add-ons"))] },
  ];
  const screen = await renderPage({ emptyPage: <Text>Nothing there</Text> });
  await expect.element(screen.getByText("Add-ons of 5550100142")).toBeVisible();
  // This is checked only after the second piece is visible, when the page has had its chance to
  // take the first one for empty.
  expect(screen.getByText("Nothing there").query()).toBeNull();
});

it("draws a page piece by piece, with nothing in place of a card that nobody knows", async () => {
  server.pieces = [
    { sections: [section(1, { id: 1, name: "NEW_CARD" }, line(2, "Plan"))], nextPageIndex: 1 },
    { sections: [section(2, line(1, "Add-ons"))] },
  ];
  const Loader = () => <Text>Loading</Text>;
  const Footer = ({ isLoading, index }: { isLoading: boolean; index: number }) => (
    <Text>{isLoading ? "" : `The end after ${index}`}</Text>
  );
  const screen = await renderPage({ firstPageLoader: Loader, footer: Footer });
  await expect.element(screen.getByText("Add-ons of 5550100142")).toBeVisible();
  await expect.element(screen.getByText("Plan of 5550100142")).toBeVisible();
  await expect.element(screen.getByRole("heading", { name: "Part 2" })).toBeVisible();
  // The footer's index is the number of sections plus the edge offset: 2 + 0 here, as the edges
  // are not flipped.
  await expect.element(screen.getByText("The end after 2")).toBeVisible();
  expect(screen.getByText("Loading").query()).toBeNull();
  // The second index comes from `nextPageIndex` in the first piece. The second piece names no
  // further one, so loading ends after two requests.
  expect(server.asked.map(({ search }) => search)).toEqual([
    "?lineNumber=5550100142&pageName=line-page&pageIndex=0",
    "?lineNumber=5550100142&pageName=line-page&pageIndex=1",
  ]);
});

it("shows what has changed elsewhere while the page was closed", async () => {
  server.pieces = [{ sections: [section(1, line(1, "Plan"))] }];
  const screen = await renderPage();
  await expect.element(screen.getByText("Plan of 5550100142")).toBeVisible();
  // This unmounts the page with its provider, while the store and its cache live on. The change
  // below therefore arrives when no page is there to hear it.
  await screen.rerender(<View />);
  server.pieces = [{ sections: [section(1, line(1, "Larger plan"))] }];
  await realTimeUpdateService.invokeRefresh("PLAN_CHANGED");
  await screen.rerender(pageWith({}));
  await expect.element(screen.getByText("Larger plan of 5550100142")).toBeVisible();
});

it("shows fresh data to a customer who comes back, but leaves a choice under way alone", async () => {
  server.pieces = [{ sections: [section(1, line(1, "Due"))] }];
  const screen = await renderPage();
  await expect.element(screen.getByText("Due of 5550100142")).toBeVisible();
  // Another line gives this page a request of its own, so the two can be refreshed independently.
  const purchase = await renderPage({ pageParams: { lineNumber: "5550100143" }, refetchEnabled: false });
  await expect.element(purchase.getByText("Due of 5550100143")).toBeVisible();

  server.pieces = [{ sections: [section(1, line(1, "Paid"))] }];
  // `refreshOnReturn` gives back its own undo, which is run when the test ends so that later tests
  // do not inherit the listener.
  onTestFinished(refreshOnReturn(async () => true));
  reloadPages();
  await expect.element(screen.getByText("Paid of 5550100142")).toBeVisible();
  // Two first loads and one reload: the page with `refetchEnabled` off has not asked again.
  expect(server.asked).toHaveLength(3);

  // What was chosen there was refused.
  reloadRefusedPages();
  // The refusal reaches the page that the ordinary return left alone.
  await expect.element(purchase.getByText("Paid of 5550100143")).toBeVisible();
});

it("a return during a request asks again once that has failed, and so does the next return", async () => {
  onTestFinished(refreshOnReturn(async () => true));
  server.pieces = [{ sections: [section(1, line(1, "Due"))] }];
  const screen = await renderPage();
  await expect.element(screen.getByText("Due of 5550100142")).toBeVisible();

  const slow = Promise.withResolvers<Response>();
  // Only the next call gets this open promise; later ones fall back to the server above. The held
  // call never reaches `server.asked`, so the mock's own calls are counted, relative to `before`
  // because earlier tests have left theirs.
  vi.mocked(fetch).mockReturnValueOnce(slow.promise);
  const before = vi.mocked(fetch).mock.calls.length;
  reloadPages();
  await expect.poll(() => vi.mocked(fetch).mock.calls.length).toBe(before + 1);
  // The second return has to fall while the first request is open, which is why the poll above
  // comes first.
  reloadPages();
  server.pieces = [{ sections: [section(1, line(1, "Paid"))] }];
  // The pause lets the second return take effect before the open request is answered.
  await new Promise((resolve) => setTimeout(resolve, 20));
  // A 404 brings no page, so "Paid" can only come from a further request.
  slow.resolve(new Response("{}", { status: 404 }));
  await expect.element(screen.getByText("Paid of 5550100142")).toBeVisible();

  server.pieces = [{ sections: [section(1, line(1, "Due again"))] }];
  reloadPages();
  await expect.element(screen.getByText("Due again of 5550100142")).toBeVisible();
});

it("keeps apart what the cards of two lines' pages share", async () => {
  server.pieces = [{ sections: [section(1, line(1, "Plan"))] }];
  const first = await renderPage();
  const second = await renderPage({ pageParams: { lineNumber: "5550100143" } });
  await first.getByText("Plan of 5550100142").click();
  await expect.element(first.getByText("Plan of 5550100142, chosen")).toBeVisible();
  // The match must be exact: "Plan of 5550100143" is also contained in "Plan of 5550100143,
  // chosen", and would be found even if the choice had leaked over.
  await expect.element(second.getByText("Plan of 5550100143", { exact: true })).toBeVisible();

  // Removing the first page must not take the second one's shared state with it.
  await first.unmount();
  await second.getByText("Plan of 5550100143").click();
  await expect.element(second.getByText("Plan of 5550100143, chosen")).toBeVisible();
});

it("follows the screen, and a card, to another account or line", async () => {
  templateRegistry.registerCard("CHOOSER", function Chooser() {
    const { updatePageState } = useSkeletonPageActions();
    return <Text onPress={() => updatePageState({ accountNumber: "200" })}>Other account</Text>;
  });
  server.pieces = [{ sections: [section(1, line(1, "Plan"), { id: 2, name: "CHOOSER" })] }];
  const screen = await renderPage();
  // The choice is made before the line changes, so the exact text below also shows that it does
  // not follow to the new line.
  await screen.getByText("Plan of 5550100142").click();
  await screen.rerender(pageWith({ pageParams: { lineNumber: "5550100143" } }));
  await expect.element(screen.getByText("Plan of 5550100143", { exact: true })).toBeVisible();

  server.pieces = [{ sections: [section(1, line(1, "Tablet plan"))] }];
  await screen.getByText("Other account").click();
  await expect.element(screen.getByText("Tablet plan of 5550100143")).toBeVisible();
  // `get` returns null for a parameter that was not sent. The last request joins the account
  // chosen by the card with the line named by the screen.
  expect(
    server.asked.map(({ searchParams: asked }) => [asked.get("accountNumber"), asked.get("lineNumber")]),
  ).toEqual([
    [null, "5550100142"],
    [null, "5550100143"],
    ["200", "5550100143"],
  ]);
});

it("takes the server's null for absent", async () => {
  const consumedEvents = [{ event: "PAID", actions: [{ action: "refreshCard", options: null }] }];
  // Null stands here for a list of cards and for a whole sub-section, and above for an action's
  // options. The cast is needed because the types do not allow it.
  const hollow = { id: 1, subSections: [{ id: 1, cards: null }, null] } as never;
  server.pieces = [{ sections: [hollow, section(2, line(1, "Due", { events: { consumedEvents } }))] }];
  const screen = await renderPage();
  await expect.element(screen.getByText("Due of 5550100142")).toBeVisible();
  server.card = line(1, "Paid");
  await realTimeUpdateService.invokeRefresh("PAID");
  await expect.element(screen.getByText("Paid of 5550100142")).toBeVisible();
});

it("leaves out a section that cannot be read, and nothing else", async () => {
  // `subSections` is an object where an array belongs, so it has no `map`. The second section
  // shows that the failure stays within the first.
  const single = { id: 1, subSections: { id: 1, cards: [line(1, "Alone")] } } as never;
  server.pieces = [{ sections: [single, section(2, line(1, "Plan"))] }];
  const screen = await renderPage();
  await expect.element(screen.getByText("Plan of 5550100142")).toBeVisible();
});

it("does not show a card's old data again once the new has come", async () => {
  const consumedEvents = [{ event: "PAID", actions: [{ action: "refreshCard" }] }];
  server.pieces = [{ sections: [section(1, line(1, "Due", { events: { consumedEvents } }))] }];
  const screen = await renderPage();
  await expect.element(screen.getByText("Due of 5550100142")).toBeVisible();
  server.card = line(1, "Paid");
  // Emptied after the first drawing, so that even one more render with "Due" would appear in the
  // list and fail the comparison.
  drawn.length = 0;
  await realTimeUpdateService.invokeRefresh("PAID");
  await expect.element(screen.getByText("Paid of 5550100142")).toBeVisible();
  expect(drawn).toEqual(["Paid"]);
});

it("fetches a card again when something changes that it depends on, and shows the old one if that fails", async () => {
  const consumedEvents = [{ event: "Order_Changed", actions: [{ action: "refreshCard" }] }];
  const plan = line(1, "Plan", { events: { consumedEvents }, apiParams: { tier: 2 } });
  server.pieces = [{ sections: [section(1, plan, line(2, "Device"))] }];
  const screen = await renderPage();
  await expect.element(screen.getByText("Plan of 5550100142")).toBeVisible();

  server.card = line(1, "New plan");
  // The name differs from the card's "Order_Changed" in case and carries quotation marks, and
  // still has to match.
  await realTimeUpdateService.invokeRefresh('"ORDER_CHANGED"');
  await expect.element(screen.getByText("New plan of 5550100142")).toBeVisible();
  await expect.element(screen.getByText("Device of 5550100142")).toBeVisible();
  // `apiParams` travels as JSON text within the query. Only these two parameters are compared, so
  // others may be present.
  expect(Object.fromEntries(server.asked.at(-1)?.searchParams ?? [])).toMatchObject({
    cardId: "1:7:LINE_CARD:1",
    apiParams: '{"tier":2}',
  });

  server.isDown = true;
  await realTimeUpdateService.invokeRefresh("ORDER_CHANGED");
  // The three are the page, the first card refresh and the one that fails. Without this wait the
  // old title could be found before the last request was even sent.
  await vi.waitFor(() => expect(server.asked).toHaveLength(3));
  await expect.element(screen.getByText("New plan of 5550100142")).toBeVisible();
});

it.each([
  { when: "cannot be had", state: { isDown: true } },
  { when: "is an empty record", state: { pieces: [{}] } },
  { when: "is null", state: { pieces: [null] } },
])("offers to try again when the page $when", async ({ state }) => {
  Object.assign(server, state);
  const screen = await renderPage();
  const button = screen.getByTestId("button_ErrorScreen");
  await expect.element(button).toBeVisible();
  // The server recovers before the tap, and the page must come back through the button's retry.
  server.isDown = false;
  server.pieces = [{ sections: [section(1, line(1, "Plan"))] }];
  await button.click();
  await expect.element(screen.getByText("Plan of 5550100142")).toBeVisible();
});

it("fetches everything again when the page is pulled down far enough", async () => {
  server.pieces = [{ sections: [section(1, line(1, "Plan"))] }];
  const screen = await renderPage();
  const card = screen.getByText("Plan of 5550100142");
  await expect.element(card).toBeVisible();
  const target = card.element();
  // At the end of a touch no finger is left in `touches`, while `changedTouches` still names the
  // one that was lifted. The events bubble because they start at the card and the gesture is
  // handled further up.
  const touch = (type: string, clientY: number) => {
    const changedTouches = [new Touch({ identifier: 1, target, clientY, pageY: clientY })];
    const touches = type === "touchend" ? [] : changedTouches;
    target.dispatchEvent(new TouchEvent(type, { touches, changedTouches, bubbles: true }));
  };
  // The touch begins at 100, so a distance of 60 ends at 160 and one of 200 at 300. The prompt
  // appears for both; only the longer pull refreshes.
  const pull = async (distance: number) => {
    touch("touchstart", 100);
    touch("touchmove", 100 + distance);
    await expect.element(screen.getByText("Release to refresh")).toBeInTheDocument();
    touch("touchend", 0);
  };

  await pull(60);
  await expect.element(screen.getByText("Release to refresh")).not.toBeInTheDocument();
  server.pieces = [{ sections: [section(1, line(1, "New plan"))] }];
  await pull(200);
  await expect.element(screen.getByText("New plan of 5550100142")).toBeVisible();
  // The gesture is disabled while a refresh runs, so the next pull has to wait until the indicator
  // is gone.
  await expect.element(screen.getByText("Refreshing")).not.toBeInTheDocument();
  // The first load and the long pull make two; the short one asked for nothing.
  expect(server.asked).toHaveLength(2);

  server.isDown = true;
  await pull(200);
  await expect.element(screen.getByText("We couldn’t refresh this page")).toBeVisible();
  await expect.element(screen.getByText("New plan of 5550100142")).toBeVisible();
});

it("reports the cards that the customer has seen, each once", async () => {
  // The stub keeps impressions from being sent, and its recorded calls give the order in which
  // cards were reported.
  const sent = vi.spyOn(AnalyticsManager, "sendRNImpression").mockReturnValue();
  const reported = () => sent.mock.calls.map(([impression]) => impression?.componentName);
  server.pieces = [{ sections: [section(1, line(1, "Top"), { id: 2, name: "SPACER" }, line(3, "End"))] }];
  const screen = await renderPage();
  await vi.waitFor(() => expect(reported()).toEqual(["Top"]));
  screen.getByText("End of 5550100142").element().scrollIntoView();
  await vi.waitFor(() => expect(reported()).toEqual(["Top", "End"]));
  // "End" has index 2 counted from 0, so the spacer before it takes a place too.
  expect(sent.mock.lastCall?.[0]).toMatchObject({ componentOrder: 2, slotOrder: 1 });
});

it("holds a whole page in a card, whose cards count as seen when they are", async () => {
  // The spy from the test before is still installed, and its old calls would otherwise stand at
  // the front of the list.
  const sent = vi.spyOn(AnalyticsManager, "sendRNImpression").mockReset().mockReturnValue();
  templateRegistry.registerCard("TABS_CARD", () => (
    <SkeletonPage pageName="inner-page" pageParams={{ lineNumber: "5550100144" }} scrollEnabled={false} />
  ));
  server.pieces = [{ sections: [section(1, { id: 1, name: "TABS_CARD" })] }];
  server.innerPieces = [
    { sections: [section(1, line(1, "Usage"), { id: 2, name: "SPACER" })], nextPageIndex: 1 },
    { sections: [section(2, line(1, "Add-ons"))] },
  ];
  const screen = await renderPage();
  await expect.element(screen.getByText("Add-ons of 5550100144")).toBeInTheDocument();
  const reported = () => sent.mock.calls.map(([impression]) => impression?.componentName);
  // "Add-ons" is already in the document here but lies behind the inner spacer: being drawn is not
  // yet being seen.
  await vi.waitFor(() => expect(reported()).toEqual(["Usage"]));
  screen.getByText("Add-ons of 5550100144").element().scrollIntoView();
  await vi.waitFor(() => expect(reported()).toEqual(["Usage", "Add-ons"]));
});
