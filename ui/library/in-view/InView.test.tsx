/*
 * Scrolls a real page to check that InView reports changes of sight and nothing else, and that it
 * bears properties of the wrong type.
 */
import { Text, View } from "react-native";
import { expect, it, vi } from "vitest";
import { render } from "vitest-browser-react";
import { InView } from "./InView";

it("tells when its content comes into sight and when it goes", async () => {
  const onChange = vi.fn();
  const screen = await render(
    <View>
      <View style={{ height: 2000 }} />
      <InView onChange={onChange}>
        <Text>Offer</Text>
      </InView>
      <View style={{ height: 2000 }} />
    </View>,
  );
  const offer = screen.getByText("Offer").element();
  await new Promise((done) => requestAnimationFrame(done));
  // watchView starts from not being in view, so content 2000 down the page is no change and brings
  // no call.
  expect(onChange).not.toHaveBeenCalled();
  offer.scrollIntoView();
  await vi.waitFor(() => expect(onChange.mock.calls).toEqual([[true]]));
  window.scrollTo(0, 0);
  await vi.waitFor(() => expect(onChange.mock.calls).toEqual([[true], [false]]));
});

// A string as onChange must not be called; InView checks for a function before each report.
it("takes whatever a layout gives it", async () => {
  const screen = await render(
    <InView {...({ onChange: "report", testID: 5 } as object)}>
      <Text>Offer</Text>
    </InView>,
  );
  await expect.element(screen.getByText("Offer")).toBeVisible();
});
