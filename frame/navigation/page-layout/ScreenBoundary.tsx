import { forgetUnusedAnswers } from "@quarvel/core/store";
import { ScreenFailure } from "@quarvel/frame/navigation/screen-registry";
import { DrawBoundary } from "@quarvel/frame/pages/draw-boundary";
import { type ReactElement, useState } from "react";

interface ScreenBoundaryProps {
  name: string;
  children: ReactElement;
}

/** A screen that cannot be drawn costs itself alone: its header, the tabs and every other screen stay. */
export function ScreenBoundary({ name, children }: ScreenBoundaryProps) {
  const [tries, setTries] = useState(1);

  function retry() {
    // The answer that it could not be drawn from would only do the same again.
    forgetUnusedAnswers();
    setTries(tries + 1);
  }

  return (
    <DrawBoundary
      what={`The screen ${name}`}
      data={tries}
      instead={<ScreenFailure reason="notDrawn" onRetry={retry} />}
    >
      {children}
    </DrawBoundary>
  );
}
