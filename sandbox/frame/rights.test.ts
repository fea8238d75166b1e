import { expect, it } from "vitest";
import { loadFolder } from "./folders";
import { FOR_OWNERS, isForOwners } from "./rights";
import type { Routes } from "./routes";

it("keeps changes from an authorized user by their routes' present names", async () => {
  const routes = [...(await loadFolder<Routes>("routes")).values()].flatMap(Object.keys);
  const kept = routes.filter(isForOwners);
  expect(FOR_OWNERS.filter((path) => !kept.some((name) => name.endsWith(`/${path}`)))).toEqual([]);
});
