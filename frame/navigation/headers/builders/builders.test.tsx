/*
 * Checks getPreviousRoute against hand-made navigation states, with an optional nested stack in
 * the route that shows. The nested flow is asked first, and the outer stack answers when the flow
 * has nothing earlier.
 */
import { expect, it } from "vitest";
import { getPreviousRoute } from ".";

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
  // A stale nested state is passed over, although Amount stands before Method in it.
  expect(cameFrom(stack(["MainPage", "Payment"], { ...stack(["Amount", "Method"]), stale: true }))).toBe(
    "MainPage",
  );
  // Index 0 has no route before it.
  expect(cameFrom(stack(["MainPage"]))).toBeUndefined();
});
