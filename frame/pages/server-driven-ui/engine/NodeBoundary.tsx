import { logger } from "@quarvel/core/logger";
import { getErrorMessage } from "@quarvel/core/utils/pure";
import { Component, type ReactNode } from "react";

interface NodeBoundaryProps {
  tag: string;
  /** What the node's component is drawn with: other properties get a fresh try. */
  props: object;
  children: ReactNode;
}

/** Layouts may bring properties that no component can draw: that costs the node, not the app. */
export class NodeBoundary extends Component<NodeBoundaryProps, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: unknown) {
    logger.error(`ServerDrivenUI: "${this.props.tag}" not drawn`, getErrorMessage(error));
  }

  override componentDidUpdate(before: NodeBoundaryProps) {
    if (this.state.hasFailed && before.props !== this.props.props) this.setState({ hasFailed: false });
  }

  override render() {
    return this.state.hasFailed ? null : this.props.children;
  }
}
