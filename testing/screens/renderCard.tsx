import type { ReactNode } from "react";
import type { Situation } from "../world";
import { type Bench, renderInApp, untilCodeIsLoaded } from "./renderScreen";

export interface CardSituation extends Situation {
  /** The sandbox's page that lists the card, where what the page says of it matters: its data, events or group. */
  page?: string;
  /** What the page's cards share, like `accountNumber` and `lineNumber`. */
  params?: Record<string, unknown>;
}

const ANY_PAGE = "bench";

/** Draws a card of the card factory alone on a skeleton page, with the sandbox's data for it. */
export async function renderCard(name: string, situation: CardSituation = {}): Promise<Bench> {
  const { page = ANY_PAGE, params } = situation;
  const { SkeletonPage } = await import("@quarvel/frame/pages/skeleton-page/page");
  const content = <SkeletonPage skeletonId={page} contextParams={params} redirectToMainPage={() => {}} />;
  return renderAlone(name, content, situation);
}

/** The same for a card of the page builder. */
export async function renderBuilderCard(name: string, situation: CardSituation = {}): Promise<Bench> {
  const { page = ANY_PAGE, params } = situation;
  const { SkeletonPage } = await import("@quarvel/frame/pages/page-builder/page");
  return renderAlone(name, <SkeletonPage pageName={page} pageParams={params} />, situation);
}

async function renderAlone(name: string, page: ReactNode, situation: Situation) {
  const bench = await renderInApp(page, {
    ...situation,
    async prepare(world) {
      await world.control("single-card", { name });
      await situation.prepare?.(world);
    },
  });
  await untilCodeIsLoaded();
  return bench;
}
