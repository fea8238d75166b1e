import { FlatList, View } from "react-native";
import { wirelessDevicesCardTestIds } from "./testIds";
import { WirelessDeviceRenderItem } from "./WirelessDeviceRenderItem";
import type { WirelessDevice } from "./wirelessDevice";

/** Two screens of rows at once; a business with a hundred lines gets the rest in small batches. */
const ROWS_PER_BATCH = 10;

const keyOf = ({ id }: WirelessDevice) => id;
const renderItem = ({ item }: { item: WirelessDevice }) => <WirelessDeviceRenderItem item={item} />;

export function WirelessDevicesCard({ devices }: { devices?: WirelessDevice[] }) {
  return (
    <View testID={wirelessDevicesCardTestIds.container}>
      <FlatList
        data={devices}
        keyExtractor={keyOf}
        renderItem={renderItem}
        scrollEnabled={false}
        initialNumToRender={ROWS_PER_BATCH}
        maxToRenderPerBatch={ROWS_PER_BATCH}
      />
    </View>
  );
}
