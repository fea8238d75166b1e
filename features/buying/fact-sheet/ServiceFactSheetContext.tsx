/*
 * Keeps the loading state of one fact sheet card and shares it with the pieces inside. An update
 * goes two ways: it is merged into the state that useServiceFactSheet returns, and it is passed to
 * the host's updater.
 */
import { createContext, type ReactNode, useCallback, useContext, useMemo, useRef, useState } from "react";

export interface ServiceFactSheetState {
  isLoading: boolean;
  isError: boolean;
  /** There is nothing yet to show in full screen. */
  isExpandBtnDisabled: boolean;
}

export type UpdateServiceFactSheetState = (change: Partial<ServiceFactSheetState>) => void;

/**
 * Starts as loading with the expand button disabled, so the button can't open a sheet before its
 * page has loaded.
 */
const firstState: ServiceFactSheetState = { isLoading: true, isError: false, isExpandBtnDisabled: true };

/**
 * Outside a provider a reader gets this: loading for good, and updates that do nothing.
 */
export const ServiceFactSheetContext = createContext<
  ServiceFactSheetState & { sfsBaseId: string; updateServiceFactSheetState: UpdateServiceFactSheetState }
>({ ...firstState, sfsBaseId: "", updateServiceFactSheetState: () => {} });

export const useServiceFactSheet = () => useContext(ServiceFactSheetContext);

interface ServiceFactSheetProviderProps {
  /** Tells the cards of one page, and their sheets, apart. */
  sfsBaseId: string;
  /** Told of every change. */
  sfsExternalUpdater?: UpdateServiceFactSheetState;
  children: ReactNode;
}

export function ServiceFactSheetProvider({
  sfsBaseId,
  sfsExternalUpdater,
  children,
}: ServiceFactSheetProviderProps) {
  const [state, setState] = useState(firstState);
  const tellHost = useRef(sfsExternalUpdater);
  // Renewed on each render, so the callback below keeps its identity and still reaches the latest
  // function, even if the host passes a new one each time.
  tellHost.current = sfsExternalUpdater;
  const updateServiceFactSheetState = useCallback((change: Partial<ServiceFactSheetState>) => {
    setState((before) => ({ ...before, ...change }));
    // The host gets the bare change, such as isLoading false alone, and has to merge it itself.
    tellHost.current?.(change);
  }, []);
  // Readers are spared a new value when the provider renders again with the same state and id.
  const value = useMemo(
    () => ({ ...state, sfsBaseId, updateServiceFactSheetState }),
    [state, sfsBaseId, updateServiceFactSheetState],
  );
  return <ServiceFactSheetContext value={value}>{children}</ServiceFactSheetContext>;
}
