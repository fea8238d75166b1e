import { useState } from "react";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { expect, it } from "vitest";
import { render } from "vitest-browser-react";
import { Tabs } from "./Tabs";

const TABS = ["Jane", "Leo", "Mia", "Watch"].map((label) => ({ id: label, label }));

function DeviceChoice() {
  const [active, setActive] = useState(-1);
  return (
    <SafeAreaProvider>
      <Tabs
        variation="standardTabs"
        tabs={TABS}
        activeIndex={active}
        onTabSelect={(_, index) => setActive(index)}
      />
    </SafeAreaProvider>
  );
}

it("brings the chosen tab into view, also when it is chosen in the sheet with all tabs", async () => {
  const screen = await render(<DeviceChoice />);
  const left = (name: string) => screen.getByRole("tab", { name }).element().getBoundingClientRect().left;
  const start = left("Jane");
  await screen.getByRole("tab", { name: "Leo" }).click();
  await expect.element(screen.getByRole("tab", { selected: true })).toHaveTextContent("Leo");
  await expect.poll(() => left("Leo")).toBeCloseTo(start, 0);

  await screen.getByRole("button", { name: "Show all" }).click();
  await screen.getByRole("radio", { name: "Jane" }).click();
  await expect.element(screen.getByRole("radio", { name: "Jane" })).toBeChecked();
  await expect.element(screen.getByRole("radio", { name: "Jane" })).not.toBeInTheDocument();
  await expect.element(screen.getByRole("tab", { selected: true })).toHaveTextContent("Jane");
  expect(left("Jane")).toBeCloseTo(start, 0);
});
