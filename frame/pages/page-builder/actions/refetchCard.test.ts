/*
 * Runs refetchCard against the store and the query service, with fetch and the clock replaced.
 * Before each case the page is fetched anew, so its card starts with the title "Plan"; a card
 * request then gets whatever server.answer makes, "Fresh plan" unless the case changes it. The
 * cases start refreshes, move the clock on and read the title and the loading flag through seen.
 */
import { endSession } from "@quarvel/core/session";
import { getScopedDispatch, registerQueryService, store } from "@quarvel/core/store";
import { pageBuilderApi } from "@quarvel/frame/pages/page-builder/api";
import type { PageEvent } from "@quarvel/frame/pages/page-builder/registry";
import { selectPageState, skeletonPageSliceRegistry } from "@quarvel/frame/pages/page-builder/state";
import type { UnknownAction } from "@reduxjs/toolkit";
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { parseWaitTimeOption, refetchCard } from ".";

registerQueryService(pageBuilderApi);
const slice = skeletonPageSliceRegistry.acquire("line-page");
skeletonPageSliceRegistry.join(slice);

const request = { pageName: "line-page" };
/**
 * Section 1, sub-section 1, the card's name and its id; replaceCardInSections reads the last two
 * parts from here.
 */
const cardId = "1:1:PLAN_CARD:1";
const card = (title: string) => ({ id: 1, name: "PLAN_CARD", data: { title } });
const page = { sections: [{ id: 1, subSections: [{ id: 1, cards: [card("Plan")] }] }] };

/**
 * asked counts card requests alone; pageDelayMs holds back page answers alone.
 */
const server = { answer: (): Response | Promise<Response> => Response.json({}), asked: 0, pageDelayMs: 0 };
vi.spyOn(globalThis, "fetch").mockImplementation(async (input) => {
  if (!String(input instanceof Request ? input.url : input).includes("/card?")) {
    if (server.pageDelayMs) await new Promise((resolve) => setTimeout(resolve, server.pageDelayMs));
    return Response.json(page);
  }
  server.asked += 1;
  return server.answer();
});

const seen = () => {
  const { data } = pageBuilderApi.endpoints.getPage.select(request)(store.getState() as never);
  return {
    title: data?.pages[0]?.sections[0]?.subSections?.[0]?.cards?.[0]?.data?.title,
    isLoading: selectPageState(slice)(store.getState()).loadingCards[cardId],
  };
};

/**
 * A waitTime of 0 skips the delay altogether, so the request leaves without the clock being moved.
 */
const refetch = (waitTime: number, isRepeated = false) =>
  refetchCard({ isRepeated } as PageEvent, {
    ...{ cardName: "PLAN_CARD", pageName: "line-page", cardId, sectionId: 1, subSectionId: 1 },
    ...{ request, sliceName: slice.name, options: { waitTime } },
  });

/**
 * Without forceRefetch a page that is already cached would be given back and no request would
 * leave.
 */
const fetchPage = async () =>
  getScopedDispatch()(
    pageBuilderApi.endpoints.getPage.initiate(request, { forceRefetch: true }) as unknown as UnknownAction,
  );

// The fake clock starts only after the page is there. The reset covers the query cache, not the
// loading flags, which last from case to case.
beforeEach(async () => {
  server.asked = 0;
  server.pageDelayMs = 0;
  server.answer = () => Response.json({ card: card("Fresh plan") });
  getScopedDispatch()(pageBuilderApi.util.resetApiState());
  await fetchPage();
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
});

it("shows the card as loading until it has fresh data", async () => {
  const done = refetch(1500);
  await vi.advanceTimersByTimeAsync(1400);
  expect({ ...seen(), asked: server.asked }).toEqual({ title: "Plan", isLoading: true, asked: 0 });
  await vi.advanceTimersByTimeAsync(100);
  await done;
  expect(seen()).toEqual({ title: "Fresh plan", isLoading: false });
});

// A repeated event never writes the loading flag, so it is undefined or what an earlier case left:
// hence falsy, not false.
it("leaves the card in sight when a change is told of again", async () => {
  const done = refetch(1500, true);
  await vi.advanceTimersByTimeAsync(1400);
  expect(seen()).toMatchObject({ title: "Plan" });
  expect(seen().isLoading).toBeFalsy();
  await vi.advanceTimersByTimeAsync(100);
  await done;
  expect(seen().title).toBe("Fresh plan");
});

// Only the first refresh counts as awaited, so the flag falls when it ends at 1500 ms, though the
// repeated one runs on until 3000 ms.
it("brings the card back after the first answer, though the change is told of again meanwhile", async () => {
  const refreshes = [refetch(1500), refetch(3000, true)];
  await vi.advanceTimersByTimeAsync(1600);
  expect(seen()).toEqual({ title: "Fresh plan", isLoading: false });
  await vi.advanceTimersByTimeAsync(1500);
  await Promise.all(refreshes);
});

// Both answers make refetchCard return before it changes the page; its finally block still takes
// the loading flag back.
it.each([
  { when: "the card cannot be had", during: () => new Response("{}", { status: 404 }) },
  { when: "the answer has no card", during: () => Response.json({}) },
])("leaves the page as it was if $when", async ({ during }) => {
  server.answer = during;
  await refetch(0);
  expect(seen()).toEqual({ title: "Plan", isLoading: false });
});

const answerAfter = (delayMs: number, title: string | undefined) => async () => {
  await new Promise((resolve) => setTimeout(resolve, delayMs));
  return title ? Response.json({ card: card(title) }) : new Response("{}", { status: 404 });
};

// The second request leaves at 10 ms. With 200 and 50 its answer comes at 60 ms, and the first
// one, at 200 ms, is dropped because turn 1 is below lastShown 2. If the second fails, lastShown
// stays 0 and "Due" is shown. At 160 ms one refresh is still out in each case, so the card is
// loading.
it.each([
  { when: "the second answer comes last", first: 100, second: 200, title: "Paid", shown: "Paid" },
  { when: "the second answer comes first", first: 200, second: 50, title: "Paid", shown: "Paid" },
  { when: "the second one fails", first: 200, second: 50, title: undefined, shown: "Due" },
])("shows $shown after two refreshes at once if $when", async ({ first, second, title, shown }) => {
  server.answer = answerAfter(first, "Due");
  const refreshes = [refetch(0)];
  // Lets the first request leave before server.answer is exchanged, since the answer is chosen
  // when fetch is called.
  await vi.advanceTimersByTimeAsync(10);
  server.answer = answerAfter(second, title);
  refreshes.push(refetch(0));
  await vi.advanceTimersByTimeAsync(150);
  expect(seen().isLoading).toBe(true);
  await vi.advanceTimersByTimeAsync(100);
  await Promise.all(refreshes);
  expect(seen()).toEqual({ title: shown, isLoading: false });
});

// The page fetched in between brings "Plan" back, and the failed refresh must not touch it.
it("does not bring an earlier refresh's answer back when the next one fails", async () => {
  await refetch(0);
  await fetchPage();
  server.answer = () => new Response("{}", { status: 404 });
  await refetch(0);
  expect(seen().title).toBe("Plan");
});

// The page answers at 100 ms, after the card. changePage waits for running page queries, so the
// card goes in last.
it("keeps the fresh card when a page that was asked for before it arrives after it", async () => {
  server.pageDelayMs = 100;
  const done = [fetchPage(), refetch(0)];
  await vi.advanceTimersByTimeAsync(200);
  await Promise.all(done);
  expect(seen().title).toBe("Fresh plan");
});

// The session ends at 10 ms: a wait of 1500 ms has then sent nothing, a wait of 0 one request. The
// flag must be undefined, not false, so not even the finally block may write to the next session's
// state.
it.each([
  { when: "during the wait", waitMs: 1500, asked: 0 },
  { when: "before the answer", waitMs: 0, asked: 1 },
])("leaves the next customer's page alone when one has left $when", async ({ waitMs, asked }) => {
  server.answer = answerAfter(1000, "Jane's plan");
  refetch(waitMs);
  await vi.advanceTimersByTimeAsync(10);
  endSession();
  await fetchPage();
  await vi.advanceTimersByTimeAsync(3000);
  expect(server.asked).toBe(asked);
  expect(seen()).toEqual({ title: "Plan", isLoading: undefined });
});

// "soon" becomes NaN and is refused; true is refused by its type, as Number would make it 1.
it.each([
  { waitTime: 1500, waitsMs: 1500 },
  { waitTime: "1500", waitsMs: 1500 },
  { waitTime: "soon", waitsMs: undefined },
  { waitTime: true, waitsMs: undefined },
])("waits $waitsMs ms for $waitTime", ({ waitTime, waitsMs }) => {
  expect(parseWaitTimeOption(waitTime)).toBe(waitsMs);
});
