import { Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelPictograms } from "@quarvel/ui/icons/ds";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Words } from "./Words";

interface NoticeProps {
  pictogram: keyof typeof MyQuarvelPictograms;
  title?: string;
  description?: string;
  children?: ReactNode;
}

/** Says that something is done, or that there is nothing. */
export function Notice({ pictogram, title, description, children }: NoticeProps) {
  const Pictogram = MyQuarvelPictograms[pictogram];
  return (
    <View style={styles.notice}>
      <Pictogram size={96} />
      <Words isTitle isCentered styleName="headingLgBold" text={title} />
      <Words isCentered styleName="bodyBaseRegular" color="textBodySubtle" text={description} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ notice: { alignItems: "center", gap: Space.sm, paddingTop: Space.md } });
