import { logger } from "@quarvel/core/logger";
import { getErrorMessage } from "@quarvel/core/utils/pure";
import { cardFactory } from "@quarvel/frame/pages/card-factory/factory";
import { Component, type ReactNode } from "react";

export interface CardBoundaryProps {
  cardName: string;
  page: string;
  /** What the card is drawn from: with new data it gets another chance. */
  data: unknown;
  hideOnError?: boolean;
  children: ReactNode;
}

/** A card that cannot be drawn, whatever the server sent, takes neither its neighbours nor the app along. */
export class CardBoundary extends Component<CardBoundaryProps, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: unknown) {
    logger.error(`The card ${this.props.cardName} could not be drawn`, getErrorMessage(error));
  }

  override componentDidUpdate(before: CardBoundaryProps) {
    if (this.state.hasFailed && before.data !== this.props.data) this.setState({ hasFailed: false });
  }

  override render() {
    const { page, hideOnError, children } = this.props;
    if (!this.state.hasFailed) return children;
    return hideOnError ? null : cardFactory.getCardErrorByPageName({ pageName: page });
  }
}
