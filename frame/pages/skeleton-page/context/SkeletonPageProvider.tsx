import type { ReactNode } from "react";
import { type PageState, StoreContextProvider, useContextUpdater } from "./skeletonStoreContextUtils";

export interface SkeletonPageProviderProps {
  /** Another id begins a new record. */
  id: string;
  initialState?: PageState;
  children?: ReactNode;
}

/** Gives the cards of one page a record that they share. */
export const SkeletonPageProvider = ({ id, ...rest }: SkeletonPageProviderProps) => (
  <PageRecord key={id} {...rest} />
);

function PageRecord({ initialState, children }: Omit<SkeletonPageProviderProps, "id">) {
  return <StoreContextProvider value={useContextUpdater(initialState)}>{children}</StoreContextProvider>;
}
