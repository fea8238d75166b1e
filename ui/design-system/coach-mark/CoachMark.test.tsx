/*
 * Renders coach marks in a browser, clicks through a tour and measures where a bubble stands. The
 * bubble keeps no step of its own, so a small host holds it and moves it on each progress call.
 * The second test leaves the progress alone and looks only at the position.
 */
import { useState } from "react";
import { View } from "react-native";
import { expect, it } from "vitest";
import { render } from "vitest-browser-react";
import { CoachMark, Directions } from "./CoachMark";

const STEPS = ["Your bill", "Your usage", "Ask us"];

function Tour({ steps }: { steps: string[] }) {
  const [step, setStep] = useState(1);
  // "next" on the last step raises the step past the end, to 4 of 3, and that is what takes the
  // bubble away.
  if (step > steps.length) return null;
  return (
    <CoachMark
      title={steps[step - 1]}
      currentStep={step}
      totalSteps={steps.length}
      handleProgress={(progress) => setStep(progress === "next" ? step + 1 : step - 1)}
    />
  );
}

it("leads forth and back through its steps, and ends after the last", async () => {
  const screen = await render(<Tour steps={STEPS} />);
  const button = (name: string) => screen.getByRole("button", { name });
  await expect.element(button("back")).not.toBeInTheDocument();
  await button("next").click();
  await button("back").click();
  await expect.element(screen.getByRole("heading", { name: "Your bill" })).toBeVisible();
  await button("next").click();
  await button("next").click();
  await expect.element(screen.getByText("3 of 3")).toBeVisible();
  await button("close").click();
  await expect.element(screen.getByRole("heading")).not.toBeInTheDocument();

  // The first tour draws nothing by now, so the single button counted below belongs to this one. A
  // tour of one step has neither a way back nor a "next", just "close".
  const short = await render(<Tour steps={["Only this"]} />);
  await expect.element(short.getByRole("button", { name: "close" })).toBeVisible();
  expect(short.getByRole("button").elements()).toHaveLength(1);
});

// The target reaches from 200 to 200 + 40 = 240. A bubble under it begins at 240, and one over it
// ends at 200.
it.each([
  { direction: Directions.TopRight, edge: "top", at: 240 },
  { direction: Directions.BottomLeft, edge: "bottom", at: 200 },
] as const)("a bubble that points $direction touches its target", async ({ direction, edge, at }) => {
  const screen = await render(
    <View style={{ position: "absolute", top: 0, left: 0, width: 390, height: 800 }}>
      <View testID="place">
        <CoachMark
          direction={direction}
          target={{ y: 200, height: 40 }}
          currentStep={1}
          totalSteps={1}
          handleProgress={() => undefined}
        />
      </View>
    </View>,
  );
  // The bubble is the first child of the marked view. Its box includes the padding kept for the
  // beak.
  const bubble = screen.getByTestId("place").element().firstElementChild as HTMLElement;
  expect(bubble.getBoundingClientRect()[edge]).toBe(at);
});
