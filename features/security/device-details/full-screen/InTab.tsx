import { useSkeletonSelector } from "@quarvel/frame/pages/skeleton-page/context";
import type { ReactNode } from "react";
import type { DetailsTab } from "../cardData";

/** None before a card with tabs has been drawn: until then the page shows all that it has. */
export const useDetailsTab = () =>
  useSkeletonSelector<DetailsTab | undefined>(({ detailsTab }) => detailsTab);

/** Shows its content while the page's tab is chosen, or while there are no tabs. */
export function InTab({ id, children }: { id: DetailsTab; children: ReactNode }) {
  const tab = useDetailsTab();
  return !tab || tab === id ? children : null;
}
