import { rootNavigation } from "@quarvel/frame/navigation/root";
import { Button } from "@quarvel/ui/design-system/button";
import { Text } from "@quarvel/ui/design-system/text";
import { Space } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";
import { TessalyStackScreenName as Name } from "../names";
import { zonesOf } from "../smartHome";
import { text } from "../texts";
import { useSmartHome } from "../useSmartHome";
import { ZoneCard } from "./ZoneCard";

export function Zones() {
  const zones = zonesOf(useSmartHome().home);
  return (
    <View style={styles.cards}>
      {zones.map((device) => (
        <ZoneCard key={device.macId} device={device} />
      ))}
      {zones.length === 0 && <Text styleName="bodyBaseRegular" text={text("tessaly.zones.none")} />}
      <Button
        variant="secondary"
        label={text("tessaly.zones.choose")}
        onPress={() => rootNavigation.navigate(Name.SELECT_DEVICES)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ cards: { gap: Space.sm } });
