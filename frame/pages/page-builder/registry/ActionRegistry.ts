import { logger } from "@quarvel/core/logger";
import type { PageTreeCardAction } from "@quarvel/core/types";

/** Something that happened on a page, or anywhere in the app while the page was open. */
export interface PageEvent {
  eventName: string;
  data: Record<string, unknown>;
  /** Where the card stands that told of it; -1 for what comes from outside of the page. */
  sectionId: string | number;
  subSectionId: string | number;
  sourceCardId: string;
  timestamp: number;
  /** A change that was told of before. */
  isRepeated?: boolean;
}

/** Which page is asked for, and how. */
export interface PageRequest {
  pageName: string;
  pageParams?: Record<string, unknown>;
  pageHeaders?: Record<string, string>;
}

/** The card that acts, not the one that told of the event. */
export interface CardActionContext {
  cardName: string;
  pageName: string;
  cardId: string;
  sectionId: string | number;
  subSectionId: string | number;
  apiParams?: Record<string, unknown>;
  options?: PageTreeCardAction["options"];
  request: PageRequest;
  /** Names the page's state in the store. */
  sliceName?: string;
  /** The page's state when the event arrived. */
  pageState?: Record<string, unknown>;
}

type CardActionHandler = (event: PageEvent, context: CardActionContext) => unknown;

/** What cards can do on an event, by the names that the server uses. */
class CardActionHandlers {
  private readonly handlers = new Map<string, CardActionHandler>();

  register(action: string, handler: CardActionHandler): void {
    if (this.handlers.has(action)) {
      logger.error(`[ActionRegistry] The action '${action}' is already registered.`);
      return;
    }
    this.handlers.set(action, handler);
  }

  get(action: string): CardActionHandler | undefined {
    return this.handlers.get(action);
  }
}

export const ActionRegistry = new CardActionHandlers();
