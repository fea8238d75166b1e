import { ConnectionSpeedCardsWrapper } from "@quarvel/features/speed-test/tiles";
import { Text } from "@quarvel/ui/design-system/text";
import { IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { StyleSheet, View } from "react-native";

interface EntryCardContentProps {
  /** In megabits a second; nothing for what was not measured. */
  downloadValue?: number;
  uploadValue?: number;
  dateText?: string;
}

/** The most recent speed test, for cards outside of the speed test's own screens. */
export const EntryCardContent = ({ dateText = "", ...speeds }: EntryCardContentProps) => (
  <View>
    <ConnectionSpeedCardsWrapper {...speeds} />
    <View style={styles.date}>
      <MyQuarvelIcons.Calendar2 size={IconSize._SM} colorKey="iconNeutralSubtle" />
      <Text styleName="bodyXsMedium" text={dateText} customStyle={styles.dateText} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  date: { flexDirection: "row", alignItems: "center", gap: Space.xs, marginTop: Space.sm },
  dateText: { flex: 1 },
});
