import { logger } from "@quarvel/core/logger";
import { type CmsCard, Pages } from "@quarvel/frame/pages/card-factory/names";
import type { ComponentType, ReactElement } from "react";
import { getServicesErrorCard } from "./errorCards";
import type { lazyCard } from "./lazyCard";
import { generateHomeSlimCard, generateServiceCard } from "./slimCards";
import { tellUnknownCard } from "./unknownCards";

// biome-ignore lint/suspicious/noExplicitAny: a card's record has the fields that its feature and the server agreed on
type CardComponent = ComponentType<any>;

/** What a feature registers for a card name. */
export interface CardGenerator {
  /** Gets the card's record as its properties; may draw nothing. */
  generateCard: CardComponent;
  /** Stands in the card's place while its data loads. */
  generateSkeleton?: ComponentType;
}

/** Draws an error in place of a card of one page. */
type CardErrorGenerator = (refetch?: () => void) => ReactElement;

/** Turns the cards of server-described pages into something drawn, by their names. */
class CardFactory {
  private readonly consumers = new Map<string, CardGenerator>();
  private readonly skeletonTemplates = new Map<string, ComponentType>();
  private readonly pageToDefaultCardTemplate = new Map<string, CardComponent>([
    [Pages.HOME, generateHomeSlimCard],
    [Pages.SERVICES, generateServiceCard],
  ]);
  private readonly pageToErrorCard = new Map<string, CardErrorGenerator>();

  readonly generateServiceCard = generateServiceCard;
  readonly generateHomeSlimCard = generateHomeSlimCard;
  readonly getServicesErrorCard = getServicesErrorCard;

  registerCardGenerator(cardName: string, generator: CardGenerator): void {
    if (this.consumers.has(cardName)) {
      logger.error(
        `Card name '${cardName}' already exists. in order to avoid overriding use a different name`,
      );
    } else {
      this.consumers.set(cardName, generator);
    }
    if (generator.generateSkeleton) {
      this.addCardTemplateToSkeletonTemplate(cardName, generator.generateSkeleton);
    }
  }

  addCardTemplateToSkeletonTemplate(cardName: string, skeleton: ComponentType): void {
    this.skeletonTemplates.set(cardName, skeleton);
  }

  /** Draws the cards of a page for which nobody registered anything. */
  registerPageDefaultCard(pageName: string, component: CardComponent): void {
    this.pageToDefaultCardTemplate.set(pageName, component);
  }

  registerPageErrorCard(pageName: string, generator: CardErrorGenerator): void {
    this.pageToErrorCard.set(pageName, generator);
  }

  /** Loads a card's code while its data is on the way. What fails here is tried again when the card is drawn. */
  async prepareCard(cardName: string): Promise<void> {
    const card = this.consumers.get(cardName)?.generateCard as
      | Partial<ReturnType<typeof lazyCard>>
      | undefined;
    await card?.prepare?.().catch(() => {});
  }

  getCard(card: CmsCard, pageName: string): ReactElement | null {
    try {
      const { name, template = "" } = card;
      const Card =
        this.consumers.get(name)?.generateCard ??
        this.consumers.get(template)?.generateCard ??
        this.pageToDefaultCardTemplate.get(pageName);
      if (Card) return <Card {...card} />;
      tellUnknownCard(name);
      return null;
    } catch (error) {
      logger.error(
        "Should catch an exception received from Firebase when cardProps.template is undefined. card name:",
        card?.name,
        error,
      );
      return null;
    }
  }

  getCardSkeleton(cardName: string): ComponentType | undefined {
    return this.skeletonTemplates.get(cardName);
  }

  getCardErrorByPageName({ pageName, refetch }: { pageName: string; refetch?: () => void }): ReactElement {
    return (this.pageToErrorCard.get(pageName) ?? getServicesErrorCard)(refetch);
  }
}

export const cardFactory = new CardFactory();
