/*
 * Presses the two reporting buttons in a browser with AnalyticsManager.sendRNLinkClick replaced by
 * a spy, so nothing is sent. One test checks that the report comes before the action, the other
 * that the action also runs without a report.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { afterEach, expect, it, vi } from "vitest";
import { render } from "vitest-browser-react";
import { Button } from "./Button";
import { ButtonWithIcon } from "./ButtonWithIcon";

const analytics = {
  linkClick: { linkName: "Pay now", linkPosition: "Body" },
  optionalData: { linkDestinationUrl: "/pay" },
};

// Takes the spy off again, so that calls counted in one test do not show up in the next.
afterEach(() => vi.restoreAllMocks());

// Each case builds its own element because the buttons name the prop differently:
// buttonAnalyticsParam here, buttonAnalyticsParams on the icon button.
it.each([
  {
    what: "a text button",
    button: (onPress: () => void) => <Button text="Pay" onPress={onPress} buttonAnalyticsParam={analytics} />,
  },
  {
    what: "an icon button",
    button: (onPress: () => void) => (
      <ButtonWithIcon text="Pay" onPress={onPress} buttonAnalyticsParams={analytics} />
    ),
  },
])("$what reports its press before it acts", async ({ button }) => {
  // Spy and handler write to one list, since two separate mocks would show that both ran but not
  // in which order.
  const steps: string[] = [];
  const report = vi
    .spyOn(AnalyticsManager, "sendRNLinkClick")
    .mockImplementation(() => void steps.push("reported"));
  const screen = await render(button(() => steps.push("acted")));
  await screen.getByRole("button", { name: "Pay" }).click();
  expect(steps).toEqual(["reported", "acted"]);
  // Values from linkClick and from optionalData arrive side by side in one flat object.
  expect(report).toHaveBeenCalledWith(
    expect.objectContaining({ linkName: "Pay now", linkDestinationUrl: "/pay" }),
  );
});

it("acts in silence when its presses are reported elsewhere, or when there is nothing to report", async () => {
  const report = vi.spyOn(AnalyticsManager, "sendRNLinkClick").mockImplementation(() => {});
  const onPress = vi.fn();
  const screen = await render(
    <>
      <Button text="One" onPress={onPress} isAnalyticEnabled={false} buttonAnalyticsParam={analytics} />
      <Button text="Two" onPress={onPress} />
    </>,
  );
  // "One" has something to report but is switched off; "Two" is switched on but has no parameters.
  await screen.getByText("One").click();
  await screen.getByText("Two").click();
  expect(onPress).toHaveBeenCalledTimes(2);
  expect(report).not.toHaveBeenCalled();
});
