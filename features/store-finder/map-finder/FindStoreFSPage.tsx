/*
 * Sets up one finder and its search, and shares both with the map and the sheet through a context.
 * The finder is made first, because the search gets its showMap to call.
 */
import type { StoreFinderData } from "@quarvel/features/store-finder/names";
import { usePreferredStoreReload } from "@quarvel/features/store-finder/records";
import { useStoreSearch } from "@quarvel/features/store-finder/search";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { FindStoreBottomSheet } from "./FindStoreBottomSheet";
import { FinderContext, heightsIn, useNewFinder } from "./finder";
import { FindStoreMap } from "./map/FindStoreMap";

/** The stores on a map, with a sheet that lists them and tells of each. */
export function FindStoreFSPage({ data = {} }: { data?: StoreFinderData }) {
  const finder = useNewFinder();
  const search = useStoreSearch(data.analytics?.findStoreList?.searchStoreFormResponse, finder.showMap);
  usePreferredStoreReload();
  // Stays 0 until the first layout. Map and sheet wait for it, since all their heights are shares
  // of this one: on iOS, 800 points put the sheet's upper stop at 0.83 × 800 = 664.
  const [height, setHeight] = useState(0);

  return (
    <View style={styles.room} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
      {height > 0 && (
        <FinderContext value={{ ...finder, search, heights: heightsIn(height) }}>
          <FindStoreMap analytics={data.analytics} />
          <FindStoreBottomSheet data={data} />
        </FinderContext>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ room: { flex: 1, overflow: "hidden" } });
