import { logger } from "@quarvel/core/logger";
import { Component, type ReactNode } from "react";
import { FirstScreenMark } from "./firstScreen";
import { StartupFailure } from "./StartupFailure";

/** Where a screen fails while it is drawn, or cannot be loaded, the customer gets another try instead of nothing. */
export class CrashBoundary extends Component<{ children: ReactNode }, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: unknown) {
    logger.error("The app could not be drawn", error);
  }

  override render() {
    if (!this.state.hasFailed) return this.props.children;
    return (
      <>
        <StartupFailure />
        <FirstScreenMark />
      </>
    );
  }
}
