/*
 * Draws a still-loading card from GrayArea blocks in a PanelContainer. It takes no props and holds
 * no state, as each block runs its own pulse.
 */
import { PanelContainer } from "@quarvel/ui/library/layout";
import { Spacing } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";
import { GrayArea } from "./GrayArea";

/**
 * Shared by the lines and the button, so they change height together.
 */
const LINE = 15;

/** Four lines and a button that are still to come. */
export function BlankCardImage() {
  return (
    <PanelContainer>
      <View style={styles.card}>
        <GrayArea height={LINE} style={styles.close} />
        <GrayArea height={LINE} style={styles.close} />
        <GrayArea height={LINE} style={styles.apart} />
        <GrayArea height={LINE} style={styles.close} />
        <View style={styles.centred}>
          <GrayArea height={LINE} width="70%" style={styles.apart} />
        </View>
      </View>
    </PanelContainer>
  );
}

/**
 * The wrapper with "centred" exists for the button alone: it puts the 70% block in the middle.
 */
const styles = StyleSheet.create({
  card: { marginBottom: Spacing.L, marginHorizontal: Spacing.XS },
  close: { marginTop: Spacing.XS },
  apart: { marginTop: Spacing.M },
  centred: { alignItems: "center" },
});
