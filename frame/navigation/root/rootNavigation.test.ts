import { expect, it } from "vitest";
import { rootNavigation } from ".";

// Services use it in plain logic: it must load where nothing can be drawn.
it("can be called before there is anything to navigate", async () => {
  expect(rootNavigation.navigate("Home")).toBeUndefined();
  expect(rootNavigation.getCurrentRouteName()).toBeUndefined();
  // An object with a `then` would keep whoever awaits it waiting for ever.
  expect(await rootNavigation).toBe(rootNavigation);
});
