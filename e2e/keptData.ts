import type { Page } from "@playwright/test";
import type { Customer } from "@quarvel/sandbox/data/customers";

type Compose = (...enhancers: Enhancer[]) => Enhancer;
type CreateStore = (...args: unknown[]) => { getState(): object };
type Enhancer = (createStore: CreateStore) => CreateStore;
type Watched = {
  __REDUX_DEVTOOLS_EXTENSION_COMPOSE__?: () => Compose;
  watchedStores?: ReturnType<CreateStore>[];
};

export interface Place {
  where: string;
  text: string;
}

/** Plays the store's developer tools, so that the app needs no door for journeys. */
export async function watchStore(page: Page): Promise<void> {
  await page.addInitScript(() => {
    const watched = window as Watched;
    watched.__REDUX_DEVTOOLS_EXTENSION_COMPOSE__ =
      () =>
      (...enhancers) =>
      (createStore) =>
      (...args) => {
        const store = enhancers.reduceRight((create, enhance) => enhance(create), createStore)(...args);
        watched.watchedStores = [...(watched.watchedStores ?? []), store];
        return store;
      };
  });
}

/** The slices of the app's store, and of the chat's once that is loaded. */
export const inStore = (page: Page): Promise<Place[]> =>
  page.evaluate(() => {
    const stores = (window as Watched).watchedStores;
    if (!stores) throw new Error("The app's store is not watched");
    return stores
      .flatMap((store) => Object.entries(store.getState()))
      .map(([key, state]) => ({
        where: `the store's ${key}`,
        text: JSON.stringify(state) ?? "",
      }));
  });

export const inStorage = (page: Page): Promise<Place[]> =>
  page.evaluate(() =>
    [...Object.entries(localStorage), ...Object.entries(sessionStorage)].map(([key, value]) => ({
      where: `the stored ${key}`,
      text: `${key} ${value}`,
    })),
  );

/** Meant to outlast a session: their names tell whose they are, and the app reads them for that customer alone. */
const LASTING_KEYS = /\b(firstTimeInDynamicHome|searchedItems_user)_\S+/;

/** The storage without the names of the keys that last; what is stored under them still counts. */
export const inStorageAfterSession = async (page: Page): Promise<Place[]> =>
  (await inStorage(page)).map(({ where, text }) => ({ where, text: text.replace(LASTING_KEYS, "$1") }));

/** What tells who the customer is: their name, and the numbers of their accounts and lines. */
export function marksOf({ firstName, accessId, ctn, accounts }: Customer): RegExp[] {
  const lines = [ctn, ...accounts.flatMap(({ lines }) => lines.map((line) => line.ctn))].filter(Boolean);
  return [
    new RegExp(`\\b${firstName}\\b`),
    ...[accessId, ...accounts.map(({ ban }) => ban)].map(literally),
    ...lines.map((line) => new RegExp(line.replace(/(\d{3})(\d{3})/, "$1\\D{0,2}$2\\D?"))),
  ];
}

export const literally = (text: string) => new RegExp(text.replace(/[^\w\s]/g, "\\$&"));

/** Each place in which one of the marks stands, with the words around it. */
export const found = (marks: RegExp[], places: Place[]): string[] =>
  places.flatMap(({ where, text }) => {
    const at = marks.map((mark) => text.search(mark)).find((index) => index >= 0);
    return at === undefined ? [] : [`${where}: ${text.slice(Math.max(0, at - 80), at + 80)}`];
  });
