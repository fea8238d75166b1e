import SetupMain from "@quarvel/app/layout";
import { setupScreensModule } from "@quarvel/app/setup";
import { Initializer } from "@quarvel/app/startup";
import { appConfig } from "@quarvel/core/config";
import { API_ROUTES } from "@quarvel/core/config/routes";
import { getCurrentLanguage, i18n } from "@quarvel/core/i18n";
import { store } from "@quarvel/core/store";
import { i18n as tabTitles } from "@quarvel/core/tab-titles";
import { loginModule } from "@quarvel/frame/login/module";
import { LoginState } from "@quarvel/frame/login/types";
import { headerModule } from "@quarvel/frame/navigation/headers/state";
import { type LinkDescriptor, LinkType } from "@quarvel/frame/navigation/links";
import { registerRootScreens, rootNavigation, rootNavigationRef } from "@quarvel/frame/navigation/root";
import { type ParamsOf, type ScreenName, screenFromServer } from "@quarvel/frame/navigation/screens";
import { linkingConfig } from "@quarvel/frame/navigation/stack";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { kv } from "@quarvel/platform/key-value";
import type { ReactNode } from "react";
import { createRoot, type Root } from "react-dom/client";
import { Provider } from "react-redux";
import { onTestFinished, vi } from "vitest";
import { type LocatorSelectors, utils } from "vitest/browser";
import { enterWorld, leaveWorld, openRequests, type Situation, type World } from "../world";
import { BENCH_PAGE, BenchPage, START, shownAtStart } from "./BenchPage";

/** The app on the bench: what it shows is found by `getByRole`, `getByText` and their like. */
export interface Bench extends World, LocatorSelectors {
  /** The screen in front; "Start" once the customer has gone back from the one under test. */
  route(): { name?: string; params?: object };
  /** The links that were followed, the oldest first; also those that lead out of the app or to nobody. */
  links(): LinkDescriptor[];
  /** Follows a native address or one of the site, as a card would. */
  openLink(url: string): Promise<void>;
}

/** What a sheet exports to show screens and cards from the bench: a picture's name, and the way to it. */
export type Scenes = Record<string, () => Promise<unknown>>;

/** One drawing asks for a screen, the next for what that holds, the last shows both. */
const DRAWINGS_TO_LOAD = 3;
/** So long it is waited for what a page is made of: some seconds, and more on a busy machine. */
const MOST_DRAWINGS = 200;
/** 0.4 seconds and 3; more on a busy machine, whose answers take longer, too. */
const QUIET_DRAWINGS = 24;
const LONGEST_WAIT_DRAWINGS = 180;

registerRootScreens({ name: BENCH_PAGE, component: BenchPage, options: { headerShown: false } });
// The test runner's frame has an address and a history, which are not the app's.
linkingConfig.enabled = false;
// The first pages of the layout's markup say nothing: a failure tells the screen's words instead.
utils.configurePrettyDOM({ maxDepth: 0 });

let shown: { root: Root; host: HTMLElement } | undefined;

/** Opens a registered screen as a link would, in the app's own layout: header, toasts and popups are the real ones. */
export async function renderScreen<Name extends ScreenName>(
  name: Name,
  { params, ...situation }: Situation & { params?: ParamsOf<NoInfer<Name>> } = {},
): Promise<Bench> {
  const bench = await renderInApp(null, situation);
  rootNavigation.navigate(screenFromServer(name), params);
  if (bench.route().name === START) throw new Error(`No module has registered the screen "${name}".`);
  await untilCodeIsLoaded();
  return bench;
}

/** Draws what is no screen of its own, a sheet or a button, on an empty page of the app. */
export async function renderInApp(content: ReactNode, situation: Situation = {}): Promise<Bench> {
  await closeApp();
  onTestFinished(({ task }) => {
    const [failure] = task.result?.errors ?? [];
    if (failure && shown) failure.message += `\n\n${whatIsShown()}`;
    return closeApp();
  });
  const world = await enterWorld(situation, startApp);
  // The flags choose between two headers, each with a slice of its own.
  headerModule.init();

  // The app keeps the language in which it has started.
  for (const texts of [i18n, tabTitles]) texts.locale = getCurrentLanguage();
  setupScreensModule.firstScreen = BENCH_PAGE;
  appConfig.isFirstQuarvelAnimationFinished = true;
  shownAtStart.value = content;
  // Set anew each time: a file may restore all its spies between tests.
  const followed = vi.spyOn(urlNavigationHandler, "handleNavigate").mockClear();
  draw();
  await vi.waitUntil(() => rootNavigationRef.isReady() && route().name === START, { interval: 5 });
  appConfig.mainScreenPresentedAfterLaunch = true;

  return {
    ...world,
    ...utils.getElementLocatorSelectors(document.body),
    route,
    links: () => followed.mock.calls.map(([link]) => link),
    async openLink(url) {
      const isNative = url.startsWith("native:");
      urlNavigationHandler.handleNavigate(
        isNative
          ? { url, type: LinkType.NATIVE }
          : { url: new URL(url, location.origin).href, type: LinkType.URL },
      );
      await untilCodeIsLoaded();
    },
  };
}

async function startApp() {
  // The address of the test runner's frame would be taken for a link that opens the app.
  history.replaceState(null, "", "/");
  kv.set("SETUP_LAST_UNCOMPLETED_SCREEN", "MainPage");
  await Initializer.initialize();
  await vi.waitUntil(() => loginModule.currentLoginState === LoginState.LOGGED_OUT, {
    interval: 5,
    timeout: 30_000,
  });
}

function route() {
  const { name, params } = rootNavigationRef.getCurrentRoute() ?? {};
  return { name, params };
}

function whatIsShown() {
  // biome-ignore lint/performance/useDomNodeTextContent: only what is visible, line by line.
  return `"${route().name}" shows: ${document.body.innerText.replace(/\s*\n\s*/g, " | ")}`;
}

function draw() {
  const host = document.body.appendChild(document.createElement("div"));
  host.style.cssText = "display: flex; height: 100vh;";
  document.body.style.cssText = "margin: 0; font-synthesis: none;";
  // Without a name the body is found by its words, and those that the last test left with the screen reader soon go.
  document.body.dataset.testid = "bench";
  shown = { root: createRoot(host), host };
  shown.root.render(
    <Provider store={store}>
      <SetupMain />
    </Provider>,
  );
}

/** Happens by itself at the end of a test. */
export async function closeApp(): Promise<void> {
  if (!shown) return;
  shown.root.unmount();
  shown.host.remove();
  shown = undefined;
  await leaveWorld();
}

/**
 * A screen's files come one by one here, which on a busy machine would use up the patience of a test's first look. Which
 * cards it needs, a page that the server describes knows only from the answers.
 */
export async function untilCodeIsLoaded(): Promise<void> {
  let sinceAnswer = 0;
  for (let drawing = 0; sinceAnswer < DRAWINGS_TO_LOAD && drawing < MOST_DRAWINGS; drawing++) {
    await untilDrawn();
    const isAsking = [...openRequests.values()].some((url) => url.includes(API_ROUTES.SKELETON_PAGE.feed));
    sinceAnswer = isAsking ? 0 : sinceAnswer + 1;
  }
}

async function untilDrawn() {
  await new Promise(requestAnimationFrame);
  await vi.dynamicImportSettled();
}

/** For pictures: waits until nothing has been asked for a moment, but not for an answer that is held back. */
export async function untilQuiet(): Promise<void> {
  await untilCodeIsLoaded();
  let sinceAnswer = 0;
  for (let drawing = 0; sinceAnswer < QUIET_DRAWINGS && drawing < LONGEST_WAIT_DRAWINGS; drawing++) {
    await untilDrawn();
    sinceAnswer = openRequests.size > 0 ? 0 : sinceAnswer + 1;
  }
}
