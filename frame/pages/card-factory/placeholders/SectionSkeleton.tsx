import { Space } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";
import { SlimCardSkeleton } from "./SlimCardSkeleton";
import { Block } from "./shapes";

/** Stands in for a page that begins with a title over a few cards. */
export const SectionSkeleton = () => (
  <View>
    <Block width="30%" height={Space.md} colorKey="GRAY_300" radius="S" style={styles.title} />
    <SlimCardSkeleton />
    <SlimCardSkeleton />
    <SlimCardSkeleton />
  </View>
);

const styles = StyleSheet.create({
  title: {
    marginHorizontal: Space.lg,
    marginTop: Space.xl + Space._2Xs,
    marginBottom: Space.md - Space._3Xs,
  },
});
