import { deviceImagePlaceholder } from "@quarvel/ui/library/images/packaged";
import { Image, StyleSheet, View } from "react-native";
import { placeholderImageTestId } from "./testIds";

/** For a variant without pictures. */
export const DeviceImagePlaceholder = () => (
  <View style={styles.box}>
    <Image
      testID={placeholderImageTestId}
      source={deviceImagePlaceholder}
      resizeMode="contain"
      style={styles.image}
    />
  </View>
);

const styles = StyleSheet.create({ box: { alignItems: "center" }, image: { width: 240, height: 240 } });
