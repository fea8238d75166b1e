import { logger } from "@quarvel/core/logger";
import { getErrorMessage } from "@quarvel/core/utils/pure";
import { Component, type ReactElement, type ReactNode } from "react";

interface DrawBoundaryProps {
  /** For the log: "The card PLAN_CARD". */
  what: string;
  /** What the children are drawn from: with something else they get another chance. */
  data: unknown;
  /** Drawn in their place; nothing without it. */
  instead?: ReactElement;
  children: ReactNode;
}

/** The server may send what no component can draw: that costs the piece in question, not the page or the app. */
export class DrawBoundary extends Component<DrawBoundaryProps, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: unknown) {
    logger.error(`${this.props.what} could not be drawn`, getErrorMessage(error));
  }

  override componentDidUpdate(before: DrawBoundaryProps) {
    if (this.state.hasFailed && before.data !== this.props.data) this.setState({ hasFailed: false });
  }

  override render() {
    return this.state.hasFailed ? this.props.instead : this.props.children;
  }
}
