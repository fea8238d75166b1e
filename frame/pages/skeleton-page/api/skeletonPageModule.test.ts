/*
 * Plays sequences of login states against the module and checks whether a stored page is still in
 * the store afterwards.
 */
import { endSession } from "@quarvel/core/session";
import { store } from "@quarvel/core/store";
import { LoginState } from "@quarvel/frame/login/types";
import { Subject } from "rxjs";
import { expect, it, vi } from "vitest";
import { SkeletonPageApi } from "./skeletonPageApi";
import { SkeletonPageModule } from "./skeletonPageModule";

const { LOGGED_IN, LOGGED_OUT, LOGGING_IN } = LoginState;
/**
 * The mock factory runs before the imports are ready, so the object is hoisted with it and gets
 * its Subject later, in each case.
 */
const login = vi.hoisted(() => ({ loginState$: undefined as unknown as Subject<LoginState> }));
vi.mock("@quarvel/frame/login/module", () => ({ loginModule: login }));

it.each([
  { when: "a guest signs in", states: [LOGGED_OUT, LOGGING_IN, LOGGED_IN], isKept: false },
  { when: "a customer signs out", states: [LOGGED_OUT], before: [LOGGED_IN], isKept: false },
  {
    when: "a second sign-in fails",
    states: [LOGGING_IN, LOGGED_OUT],
    before: [LOGGED_IN],
    isKept: false,
  },
  { when: "a session is renewed", states: [LOGGED_IN], before: [LOGGED_IN], isKept: true },
  { when: "a guest's sign-in fails", states: [LOGGING_IN, LOGGED_OUT], before: [LOGGED_OUT], isKept: true },
])("keeps what was fetched when $when: $isKept", async ({ states, before = [], isKept }) => {
  // The Subject must be in place before `init`, which subscribes at once. `init` also empties the
  // cache, so no case sees the page of an earlier one.
  login.loginState$ = new Subject<LoginState>();
  SkeletonPageModule.init();
  for (const state of before) login.loginState$.next(state);
  const page = { skeletonId: "home-skeleton" };
  const { upsertQueryData } = SkeletonPageApi.util;
  // Stored only after the `before` states, because a first LOGGED_IN among them empties the cache.
  await store.dispatch(upsertQueryData("getSkeletonPage", page, { sections: [] }) as never);

  for (const state of states) {
    // The module itself forgets pages on a sign-in, not on a sign-out, so these cases rely on
    // `endSession`.
    if (state === LOGGED_OUT && before[0] === LOGGED_IN) endSession();
    login.loginState$.next(state);
  }
  const kept = SkeletonPageApi.endpoints.getSkeletonPage.select(page)(store.getState() as never).data;
  expect(Boolean(kept)).toBe(isKept);
});
