import type { ReactNode } from "react";
import { ScrollView, StyleSheet } from "react-native";

/** Fills its page. With large text it is higher, and scrolls: the button at its end has to be within reach. */
export const Filling = ({ children, testID }: { children: ReactNode; testID?: string }) => (
  <ScrollView testID={testID} style={styles.fill} contentContainerStyle={styles.content}>
    {children}
  </ScrollView>
);

const styles = StyleSheet.create({ fill: { flex: 1 }, content: { flexGrow: 1 } });
