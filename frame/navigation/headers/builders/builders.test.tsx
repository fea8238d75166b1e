import { createRootNavigationProxy, navigation } from "@quarvel/frame/navigation/root";
import { expect, it } from "vitest";
import { page } from "vitest/browser";
import { render } from "vitest-browser-react";
import { getPreviousRoute, veloraBuyflowOptionsBuilder } from ".";

// The screen that is showing, as the builders see it.
function show(params?: object, name = "screen") {
  navigation.init(() => ({
    ...createRootNavigationProxy(),
    getCurrentRouteName: () => name,
    getCurrentRouteParams: <Params,>() => params as Params | undefined,
  }));
}

it("shows a product's title only as far as the page wants it", async () => {
  show({ title: "Velora 5G", titleOpacity: 0.5 });
  const Title = veloraBuyflowOptionsBuilder().headerTitle as () => React.ReactNode;
  await render(Title());
  await expect.element(page.getByText("Velora 5G")).toHaveStyle({ opacity: "0.5" });
});

it("finds where the customer came from, inside the flow first", () => {
  const stack = (names: string[], nested?: object) => ({
    key: names.join(),
    index: names.length - 1,
    routeNames: names,
    type: "stack",
    stale: false as const,
    routes: names.map((name, index) => ({
      name,
      key: name,
      ...(index === names.length - 1 && { state: nested }),
    })),
  });
  const cameFrom = (state: ReturnType<typeof stack>) => getPreviousRoute(state as never)?.name;
  expect(cameFrom(stack(["MainPage", "Payment"], stack(["Amount", "Method"])))).toBe("Amount");
  expect(cameFrom(stack(["MainPage", "Payment"], stack(["Amount"])))).toBe("MainPage");
  expect(cameFrom(stack(["MainPage", "Payment"], { ...stack(["Amount", "Method"]), stale: true }))).toBe(
    "MainPage",
  );
  expect(cameFrom(stack(["MainPage"]))).toBeUndefined();
});
