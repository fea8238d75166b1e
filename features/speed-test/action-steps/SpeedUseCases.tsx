import type { SpeedUseCase } from "@quarvel/features/speed-test/names";
import { Text } from "@quarvel/ui/design-system/text";
import { IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { StyleSheet, View } from "react-native";
import { getPossibleUseCases } from "./useCases";

interface SpeedUseCasesProps {
  header?: string;
  speedUseCases?: SpeedUseCase[];
  /** Kilobits a second. */
  speed?: number;
}

/** What a measured speed is good for. */
export function SpeedUseCases({ header, speedUseCases, speed }: SpeedUseCasesProps) {
  const messages = getPossibleUseCases(speedUseCases, speed);
  if (messages.length === 0) return null;
  return (
    <View style={styles.list}>
      <Text styleName="bodyBaseMedium" text={header} />
      {messages.map((title) => (
        <SpeedUseCaseItem key={title} title={title} />
      ))}
    </View>
  );
}

const SpeedUseCaseItem = ({ title }: { title: string }) => (
  <View style={styles.item}>
    <MyQuarvelIcons.CheckCircleFilled size={IconSize._MD} colorKey="iconSuccess" />
    <Text styleName="bodyBaseRegular" text={title} customStyle={styles.title} />
  </View>
);

const styles = StyleSheet.create({
  list: { gap: Space.xs },
  item: { flexDirection: "row", alignItems: "center", gap: Space.sm },
  title: { flex: 1 },
});
