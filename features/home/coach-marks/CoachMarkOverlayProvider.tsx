import { lazyComponent } from "@quarvel/frame/navigation/screen-registry";
import { createContext, isValidElement, type ReactNode, useContext, useMemo, useState } from "react";
import type { CoachMarkStep } from "./coachMarkStep";

const CoachMarkContainer = lazyComponent(() => import("./CoachMarkContainer"));

interface CoachMarkOverlay {
  /** Begins a tour in place of any that is on screen; the icons go with the steps in their order. */
  showToolTip(steps: CoachMarkStep[], icons?: unknown[]): void;
  hideToolTip(): void;
}

const CoachMarkOverlayContext = createContext<CoachMarkOverlay | undefined>(undefined);

/** Lets every screen inside it play a tour over the whole app. */
export function CoachMarkOverlayProvider({ children }: { children?: ReactNode }) {
  const [tour, setTour] = useState<{ id: number; steps: CoachMarkStep[]; icons: unknown[] }>();
  const overlay = useMemo<CoachMarkOverlay>(
    () => ({
      showToolTip(steps, icons = []) {
        if (steps.length > 0) setTour((last) => ({ id: (last?.id ?? 0) + 1, steps, icons }));
      },
      hideToolTip: () => setTour(undefined),
    }),
    [],
  );

  return (
    <CoachMarkOverlayContext value={overlay}>
      {children}
      {tour && (
        <CoachMarkContainer
          key={tour.id}
          data={tour.steps}
          iconsArray={tour.icons.filter(isValidElement)}
          onClose={overlay.hideToolTip}
        />
      )}
    </CoachMarkOverlayContext>
  );
}

export function useCoachMarkOverlay(): CoachMarkOverlay {
  const overlay = useContext(CoachMarkOverlayContext);
  if (!overlay) throw new Error("useCoachMarkOverlay must be used within a CoachMarkOverlayProvider");
  return overlay;
}
