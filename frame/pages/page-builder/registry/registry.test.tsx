/*
 * Checks how GenericRegistry treats a name registered twice, and that getComponent binds the
 * registered props and returns a stable component.
 */
import { logger } from "@quarvel/core/logger";
import { Text } from "react-native";
import { expect, it, vi } from "vitest";
import { render } from "vitest-browser-react";
import { GenericRegistry } from ".";

it("keeps the first of two components that claim a name, and says so", async () => {
  // The mock keeps the logger quiet and records its calls, so that the exact message can be
  // compared.
  const error = vi.spyOn(logger, "error").mockReturnValue();
  const registry = new GenericRegistry();
  const Greeting = ({ name = "you" }: { name?: string }) => <Text>{`Hello ${name}`}</Text>;
  registry.register("WELCOME_CARD", Greeting, { name: "Jane" });
  registry.register("WELCOME_CARD", () => <Text>Other</Text>);
  expect(error.mock.calls).toEqual([
    ["[Registry] Duplicate registration attempt: 'WELCOME_CARD' is already registered."],
  ]);

  const Welcome = registry.getComponent("WELCOME_CARD")!;
  const screen = await render(<Welcome />);
  await expect.element(screen.getByText("Hello Jane")).toBeVisible();
  // Another component at each call would lose its state at each draw.
  expect(registry.getComponent("WELCOME_CARD")).toBe(Welcome);
  // Every plain object inherits a "constructor"; the registry's Map finds only names that were
  // registered.
  expect(registry.getComponent("constructor")).toBeUndefined();
});
