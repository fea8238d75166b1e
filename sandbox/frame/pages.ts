import { readdirSync } from "node:fs";
import type { PageSkeleton, PageTree } from "@quarvel/core/types";
import { languageOf } from "./language";
import type { Call } from "./routes";

export interface PageCall extends Call {
  language: "en" | "es";
}

/** A file of `data/pages`, named after the skeleton's id. */
export type Page = (call: PageCall) => PageSkeleton;

/** A file of `data/cards`, named after the card: its fields, several cards in its place, or nothing. */
export type Card = (call: PageCall) => object | object[] | undefined;

/**
 * A file of `data/page-trees`, named after the page: all its sections. A card without data gets those of its file in
 * `data/cards`.
 */
export type TreePage = (call: PageCall) => Omit<PageTree, "nextPageIndex">;

const DATA_FOLDER = new URL("../data/", import.meta.url);

async function load<Entry>(folder: "pages" | "cards" | "page-trees"): Promise<Map<string, Entry>> {
  const files = readdirSync(new URL(`${folder}/`, DATA_FOLDER)).filter((file) => file.endsWith(".ts"));
  const entries = files.map(async (file) => {
    const { default: entry } = await import(new URL(`${folder}/${file}`, DATA_FOLDER).href);
    return [file.slice(0, -".ts".length), entry as Entry] as const;
  });
  return new Map(await Promise.all(entries));
}

const pages = await load<Page>("pages");
const cards = await load<Card>("cards");
const trees = await load<TreePage>("page-trees");

const withLanguage = (call: Call): PageCall => ({ ...call, language: languageOf(call) });

export const pageFor = (skeletonId: string, call: Call): PageSkeleton | undefined =>
  pages.get(skeletonId)?.(withLanguage(call));

export function cardsFor(names: string[], call: Call): object[] {
  return names.flatMap((name) => {
    const found = cards.get(name)?.(withLanguage(call)) ?? [];
    return [found].flat().map((card) => ({ name, ...card }));
  });
}

export function treeFor(pageName: string, call: Call): ReturnType<TreePage> | undefined {
  const tree = trees.get(pageName)?.(withLanguage(call));
  for (const { subSections = [] } of tree?.sections ?? [])
    for (const { cards = [] } of subSections)
      for (const card of cards) card.data ??= { ...cardsFor([card.name], call)[0] };
  return tree;
}
