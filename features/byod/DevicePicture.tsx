import { getDeviceIconUrl } from "@quarvel/core/utils/urls";
import { DeviceImagePlaceholder } from "@quarvel/features/buying/pieces";
import { ImageOrSvg } from "@quarvel/ui/library/images/remote";
import { StyleSheet, View } from "react-native";
import { byodPdpTestIds as ids } from "./testIds";

const SIDE = 240;

/** The phone as the shop draws its model. */
export function DevicePicture({ uri }: { uri?: string }) {
  const source = getDeviceIconUrl(uri);
  return (
    <View testID={ids.ByodPdpImageCard} style={styles.place}>
      {source ? (
        <View testID={ids.ByodPdpImage}>
          <ImageOrSvg sourceUrl={source} width={SIDE} height={SIDE} resizeMode="contain" />
        </View>
      ) : (
        <DeviceImagePlaceholder />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ place: { alignItems: "center" } });
