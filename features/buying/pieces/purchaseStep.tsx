import type { ComponentType } from "react";

/**
 * A page that takes what the steps before have chosen when it opens. Opened again with another phone or price, it
 * begins anew.
 */
export const purchaseStep = <Params,>(Step: ComponentType<{ params: Params }>) =>
  function PurchaseStep({ route: { params } }: { route: { params: Params } }) {
    return <Step key={JSON.stringify(params)} params={params} />;
  };
