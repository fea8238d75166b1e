import { cardFactory, lazyCard } from "@quarvel/frame/pages/card-factory/factory";
import { SERVER_DRIVEN_UI } from "@quarvel/frame/pages/server-driven-ui/format";

/** Lets pages hold cards that bring their own layout. */
export function initServerDriverUI(): void {
  cardFactory.registerCardGenerator(SERVER_DRIVEN_UI, {
    generateCard: lazyCard(() => import("./ServerDrivenUICardWrapper")),
  });
}
