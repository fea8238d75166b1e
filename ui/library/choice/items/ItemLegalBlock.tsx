import { BorderWrapper } from "@quarvel/ui/library/layout";
import { Spacing, useColors } from "@quarvel/ui/theme";
import type { ReactNode } from "react";
import { StyleSheet } from "react-native";

/** Legal text under a row, apart from it by a line if need be. */
export function ItemLegalBlock({
  showBorder = false,
  children,
}: {
  showBorder?: boolean;
  children?: ReactNode;
}) {
  const { OUTLINE } = useColors();
  if (!children) return null;
  return (
    <>
      {showBorder && (
        <BorderWrapper hideTop borderColor={OUTLINE} borderWidth={1} customStyle={styles.line} />
      )}
      {children}
    </>
  );
}

const styles = StyleSheet.create({ line: { marginVertical: Spacing.M } });
