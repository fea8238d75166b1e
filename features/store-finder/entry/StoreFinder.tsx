import { featureFlagsManager } from "@quarvel/core/flags";
import { NewFindAStore } from "@quarvel/features/store-finder/list-finder";
import { FindStoreFSPage } from "@quarvel/features/store-finder/map-finder";
import type { StoreFinderData } from "@quarvel/features/store-finder/names";
import { useMemo, useState } from "react";
import { withOwnWords } from "./texts";

/** The map or the list. What was opened stays, whatever becomes of the flag. */
export default function StoreFinder({ data: sent }: { data?: StoreFinderData }) {
  const [Finder] = useState(() =>
    featureFlagsManager.getFeatureFlag("SVC_ENABLE_FIND_STORE_FS") ? FindStoreFSPage : NewFindAStore,
  );
  const data = useMemo(() => withOwnWords(sent), [sent]);
  return <Finder data={data} />;
}
