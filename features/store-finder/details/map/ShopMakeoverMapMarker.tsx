import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";
import Svg, { Path } from "react-native-svg";

export const ShopMakeoverMapMarker = () => (
  <View>
    {/* In a layer of its own: browsers' maps raise each drawing over whatever lies beside it. */}
    <View>
      <MapMarkerFillIcon />
    </View>
    <View style={styles.inner}>
      <ShapeIcon />
    </View>
  </View>
);

/** A round head that narrows to the place. */
function MapMarkerFillIcon() {
  const { ALWAYS_QUARVEL_BLUE } = useColors();
  return (
    <Svg width={24} height={34} viewBox="0 0 24 34">
      <Path d="M12 34C9 26 0 21 0 12A12 12 0 0 1 24 12C24 21 15 26 12 34Z" fill={ALWAYS_QUARVEL_BLUE} />
    </Svg>
  );
}

const ShapeIcon = () => <MyQuarvelIcons.RetailStore size={16} colorKey="fixedGraysWhite" />;

const styles = StyleSheet.create({
  inner: { position: "absolute", top: Spacing["2XS"], left: Spacing["2XS"], right: Spacing["2XS"] },
});
