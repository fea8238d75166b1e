/*
 * Stands in for a card with one text on top and, below it, a picture with two texts at its side.
 * The blocks are GrayAreas, each with its own test id.
 */
import { PanelContainer } from "@quarvel/ui/library/layout";
import { StyleSheet, View } from "react-native";
import { GrayArea } from "./GrayArea";

/** Texts beside a picture that are still to come. */
export function BlankTwoRowSideImage() {
  return (
    <PanelContainer>
      <View testID="safeAreaTestId" style={styles.card}>
        <GrayArea testID="eyebrowTestId" height={20} width="100%" style={{ marginTop: 20 }} />
        <View style={styles.row}>
          <GrayArea testID="imageTestId" height={60} width={60} style={{ marginRight: 20 }} />
          <View style={styles.column}>
            <GrayArea testID="mainContentTestId" height={40} width="100%" />
            <GrayArea testID="subContentTestId" height={25} width="100%" style={{ marginTop: 10 }} />
          </View>
        </View>
      </View>
    </PanelContainer>
  );
}

/**
 * The column takes the width that the picture (60) and its margin (20) leave. Its texts are 40 +
 * 10 + 25 = 75 high, so "flex-start" keeps the shorter picture level with their top.
 */
const styles = StyleSheet.create({
  card: { marginBottom: 20, marginHorizontal: 20 },
  row: { flexDirection: "row", alignItems: "flex-start", marginTop: 15 },
  column: { flex: 1 },
});
