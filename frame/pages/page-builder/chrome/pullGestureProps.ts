import type { ReactElement } from "react";

export interface PullGestureProps {
  isEnabled: boolean;
  isAtTop: () => boolean;
  /** Told how far the finger has come since the list was at its top. */
  onPull: (distance: number) => void;
  onRelease: () => void;
  children: ReactElement;
}
