/*
 * Stands in for a card with three texts above a picture, all drawn as GrayArea blocks, each with a
 * test id of its own.
 */
import { PanelContainer } from "@quarvel/ui/library/layout";
import { StyleSheet, View } from "react-native";
import { GrayArea } from "./GrayArea";

/** Three texts over a picture that are still to come. */
export function BlankTwoRowImage() {
  // Blocks and top margins add up to 265 (205 + 60); the card's bottom margin of 20 makes it 285.
  return (
    <PanelContainer>
      <View testID="safeAreaTestId" style={styles.card}>
        <GrayArea testID="eyebrowTestId" height={20} style={{ marginTop: 20 }} />
        <GrayArea testID="mainContentTestId" height={40} style={{ marginTop: 15 }} />
        <GrayArea testID="subContentTestId" height={25} style={{ marginTop: 10 }} />
        <GrayArea testID="imageTestId" height={120} style={{ marginTop: 15 }} />
      </View>
    </PanelContainer>
  );
}

const styles = StyleSheet.create({ card: { marginBottom: 20, marginHorizontal: 20 } });
