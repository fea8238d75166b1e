import { textStyles, useColors } from "@quarvel/ui/theme";
import { StyleSheet, Text } from "react-native";

export function SectionTitle({ text }: { text: string }) {
  const { HIGH_EMPHASIS } = useColors();
  return <Text style={[styles.title, { color: HIGH_EMPHASIS }]}>{text}</Text>;
}

const styles = StyleSheet.create({ title: { ...textStyles.bodyXxsMedium, textAlign: "center" } });
