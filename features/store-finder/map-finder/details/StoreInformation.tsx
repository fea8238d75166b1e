/*
 * Shows a store's name as a title, with its short address in a quieter colour beneath. It asks for
 * these two fields alone, and getShortAddress decides what the address leaves out.
 */
import type { StoreRecord } from "@quarvel/features/store-finder/names";
import { getShortAddress } from "@quarvel/features/store-finder/records";
import { Space } from "@quarvel/ui/design-system/tokens";
import { Words } from "@quarvel/ui/page-pieces";
import { View } from "react-native";

export const StoreInformation = ({
  storeName,
  storeLocation,
}: Pick<StoreRecord, "storeName" | "storeLocation">) => (
  <View style={{ gap: Space._3Xs }}>
    <Words isTitle styleName="headingLgBold" text={storeName} />
    <Words styleName="bodySmRegular" color="textBodySubtle" text={getShortAddress(storeLocation)} />
  </View>
);
