import { isRecord } from "@quarvel/core/utils/pure";
import { leadsToService } from "@quarvel/core/utils/urls";
import { createContext, useContext } from "react";

/** Says which addresses the pictures and videos inside may be loaded from: to load one is to tell its host something. */
export const MayLoadContext = createContext((address: string): boolean => !leadsToService(address));

/** Gives a source back if it may be loaded here: an address, a record with a `uri`, or several of them. */
export function useLoadable() {
  const mayLoad = useContext(MayLoadContext);

  function isLoadable(source: unknown): boolean {
    if (Array.isArray(source)) return source.every(isLoadable);
    const address = isRecord(source) ? source.uri : source;
    // A number is a picture that was packed with the app.
    return typeof address === "string" ? mayLoad(address) : typeof source === "number";
  }

  return <Source>(source: Source): Source | undefined => (isLoadable(source) ? source : undefined);
}
