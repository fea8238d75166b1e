import { DeviceImagesCarouselItem } from "@quarvel/features/buying/pieces";
import { View } from "react-native";
import { byodPdpTestIds as ids } from "./testIds";

/** The phone as the shop draws its model; of one that it doesn't know there is a placeholder. */
export const DevicePicture = ({ uri = "" }: { uri?: string }) => (
  <View testID={ids.ByodPdpImageCard}>
    <View testID={ids.ByodPdpImage}>
      <DeviceImagesCarouselItem image={uri} />
    </View>
  </View>
);
