/*
 * Starts the app with one set of flags, signs in one customer after another and walks through the
 * navigators, opening screens and collecting their complaints. The order matters: flags are set
 * before the launch, faults are switched on after sign-in and off before sign-out, and a last
 * round goes as a guest. Tour carries what was drawn, what went wrong and which samples are used
 * from round to round. The navigation state is remembered before a navigator's screens are opened
 * and restored after each opening. What was collected is judged at the very end.
 */
import { join } from "node:path";
import { expect, jest } from "@jest/globals";
import { loginModule } from "@quarvel/frame/login/module";
import { rootNavigationRef } from "@quarvel/frame/navigation/root";
import type { ScreenSample } from "@quarvel/frame/navigation/screens";
import type { Fault } from "@quarvel/sandbox/frame/browsers";
import { CommonActions, type NavigationState } from "@react-navigation/native";
import { cleanup } from "@testing-library/react-native/pure";
import { takeComplaints } from "./rig/complaints";
import { control } from "./rig/outside";
import { launch, until } from "./rig/phone";
import { settle } from "./rig/settle";
import { findSources, isWanted, only, readSource, root } from "./rig/sources";
import { signIn, skipFirstRun } from "./steps";

const USUAL_CUSTOMER = "jane";

const samples: ScreenSample[] = findSources("screens.samples.ts").flatMap(
  (file) => require(join(root, file)).default,
);

// A run of one folder draws the screens whose names stand in that folder's sources.
const wordsOfFolder = new Set(
  (only.length ? findSources("*.ts{,x}") : [])
    .filter((file) => only.some((folder) => file.startsWith(folder)))
    .flatMap((file) => readSource(file).match(/\w+/g) ?? []),
);
/**
 * Without a chosen folder the set of words is empty and isWanted decides alone. With one, any word
 * in its sources counts, even one in a comment.
 */
const isChosen = (name: string) => isWanted(name) || wordsOfFolder.has(name);

/** Opens every screen that a navigator of the running app knows, for one generation of flags and with these faults. */
export async function drawEveryScreen(flagSet: string, ...faults: Fault[]): Promise<void> {
  await control("flags", { set: flagSet });
  skipFirstRun();
  await launch();

  const tour = new Tour();
  const sampled = samples.filter(({ screen }) => isChosen(screen)).flatMap(({ customer }) => customer ?? []);
  // The usual customer comes first, and the set keeps a customer whom several samples name from
  // signing in twice.
  for (const customer of new Set([USUAL_CUSTOMER, ...sampled])) {
    await signIn(customer);
    await until(() => expect(loginModule.isLoggedIn()).toBe(true));
    await control("faults", faults);
    await tour.goRound(customer);
    await control("faults", []);
    await loginModule.logout();
  }
  // What guests alone can reach.
  await tour.goRound(USUAL_CUSTOMER);

  if (only.length) process.stdout.write(`Screens drawn (${flagSet}): ${[...tour.drawn].join(", ")}\n`);
  // From answers with gaps React gets some keys twice, or none. Only a screen that broke counts there.
  const broken = Object.entries(tour.faults).filter(([, told]) =>
    told.some((text) => text.startsWith("Caught")),
  );
  expect(faults.length > 0 ? Object.fromEntries(broken) : tour.faults).toEqual({});
  // A tour that drew nothing would have no faults either, so that must not pass.
  expect([...tour.drawn]).toContain("MainPage");
}

class Tour {
  readonly drawn = new Set<string>();
  readonly faults: Record<string, string[]> = {};
  /** For each screen that holds a navigator, the screens below it. */
  private readonly held = new Map<string, Set<string>>();
  private readonly usedSamples = new Set<ScreenSample>();

  async goRound(customer: string) {
    await settle();
    this.noteFaults("on the way to the main page");
    await this.visitScreensIn([], customer);
  }

  private async visitScreensIn(path: string[], customer: string, passed = new Set<string>()) {
    const navigator = navigatorAt(path);
    if (!navigator) return;
    const start = rootNavigationRef.getRootState();
    for (const holder of path)
      this.held.set(holder, new Set([...(this.held.get(holder) ?? []), ...navigator.routeNames]));

    for (const name of navigator.routeNames) {
      // Tabs and a navigator's first screen are entered even when already passed or not chosen,
      // since wanted screens may lie below them.
      const isOnTheWay = navigator.type === "tab" || navigator.routes[0]?.name === name;
      if (!isOnTheWay && (passed.has(name) || !isChosen(name))) continue;
      passed.add(name);

      for (const params of this.waysToOpen(name, customer, isOnTheWay)) {
        // The target names this navigator, because another one may know a screen of the same name.
        rootNavigationRef.dispatch({ ...CommonActions.navigate(name, params), target: navigator.key });
        await settle();
        this.drawn.add(name);
        const place = `${[...path, name].join(" › ")}, opened ${params ? "with its sample" : "without parameters"}`;
        this.noteFaults(place);
        // An inner navigator can be found only while its screen is open, so it is visited before
        // the return.
        await this.visitScreensIn([...path, name], customer, passed);
        // Leaving a screen can raise complaints too, so they are taken once more after this, under
        // the same place.
        await returnTo(start);
        this.noteFaults(place);
      }
    }
  }

  /**
   * Gives one entry for each opening: the parameters of the due samples, else a single opening,
   * else none. A screen whose one sample belongs to another customer is skipped, unless it is on
   * the way or known to hold the screen of a due sample.
   */
  private waysToOpen(name: string, customer: string, isOnTheWay: boolean): (object | undefined)[] {
    const own = samples.filter(({ screen }) => screen === name);
    const due = own.filter((sample) => this.isDue(sample, customer));
    for (const sample of due) this.usedSamples.add(sample);
    if (due.length > 0) return due.map(({ params }) => params);
    const isNew = own.length === 0 && !this.drawn.has(name);
    const leadsToSample = samples.some(
      (sample) => this.isDue(sample, customer) && this.held.get(name)?.has(sample.screen),
    );
    return isNew || isOnTheWay || leadsToSample ? [own[0]?.params] : [];
  }

  private isDue(sample: ScreenSample, customer: string): boolean {
    return (sample.customer ?? USUAL_CUSTOMER) === customer && !this.usedSamples.has(sample);
  }

  private noteFaults(place: string) {
    const complaints = takeComplaints();
    if (complaints.length > 0)
      this.faults[place] = [...new Set([...(this.faults[place] ?? []), ...complaints])];
  }
}

function navigatorAt(path: string[]): NavigationState | undefined {
  if (!rootNavigationRef.isReady()) return undefined;
  // Follows the last route of each name down from the root. A screen without a navigator has no
  // state, and undefined then runs through to the end; an empty path gives the root itself.
  return path.reduce<NavigationState | undefined>(
    (state, name) => state?.routes.findLast((route) => route.name === name)?.state as NavigationState,
    rootNavigationRef.getRootState(),
  );
}

/** A screen that failed has taken the whole app with it, and the other screens are still to be seen. */
async function returnTo(state: NavigationState | undefined) {
  if (!rootNavigationRef.isReady()) {
    await cleanup();
    await launch();
    await until(() => expect(rootNavigationRef.isReady()).toBe(true));
  }
  // After a relaunch this hands the fresh container the state from before the failure, so the tour
  // goes on where it was.
  rootNavigationRef.resetRoot(state);
  // The stand-ins of native views remember every call, and with it each screen that was drawn.
  jest.clearAllMocks();
  await settle();
}
