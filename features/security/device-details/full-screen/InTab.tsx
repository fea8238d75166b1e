import { useSkeletonSelector } from "@quarvel/frame/pages/skeleton-page/context";
import type { ReactNode } from "react";
import type { DetailsTab } from "../cardData";

export const useDetailsTab = () => useSkeletonSelector<DetailsTab>(({ detailsTab }) => detailsTab ?? "calls");

/** Shows its content while the page's tab is chosen. */
export const InTab = ({ id, children }: { id: DetailsTab; children: ReactNode }) =>
  useDetailsTab() === id ? children : null;
