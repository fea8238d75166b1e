/*
 * Puts a single pressable row with a tinted icon into a card; the caller supplies the words and
 * what a press does.
 */
import { PageCard } from "@quarvel/frame/pages/card-factory/page-card";
import { Space } from "@quarvel/ui/design-system/tokens";
import { Row } from "@quarvel/ui/page-pieces";
import { StyleSheet } from "react-native";
import { IconTile } from "./IconTile";

interface PageRowProps {
  icon: string;
  title: string;
  subtitle?: string;
  onPress: () => void;
}

/** A card of one row that leads on. */
export const PageRow = ({ icon, title, subtitle, onPress }: PageRowProps) => (
  <PageCard style={styles.card}>
    <Row icon={<IconTile name={icon} />} title={title} description={subtitle} onPress={onPress} />
  </PageCard>
);

/**
 * Without vertical padding on the card, the row alone sets the height.
 */
const styles = StyleSheet.create({ card: { paddingVertical: 0, paddingHorizontal: Space.md } });
