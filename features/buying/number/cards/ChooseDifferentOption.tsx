import type { LinkClick } from "@quarvel/core/analytics";
import { NumberPortInSelectionEnum } from "@quarvel/features/buying/names";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { Button } from "@quarvel/ui/design-system/button";
import { useUnlessHeld } from "@quarvel/ui/design-system/press";
import { Space, useColors as useDesignColors } from "@quarvel/ui/design-system/tokens";
import { ChevronActionButton } from "@quarvel/ui/icons/chevrons";
import { SheetManager } from "@quarvel/ui/library/sheet";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Touchable } from "@quarvel/ui/library/touchable";
import { useColors } from "@quarvel/ui/theme";
import { StyleSheet } from "react-native";
import { NumberPortInModals, numberPortInTestIds } from "../names";

interface ChooseDifferentOptionProps {
  text?: string;
  selection: NumberPortInSelectionEnum;
  linkClickAnalytics?: LinkClick;
}

/** Under a chosen option: opens its sheet again. */
export function ChooseDifferentOption({ text, selection, linkClickAnalytics }: ChooseDifferentOptionProps) {
  const { BLUE } = useColors();
  const open = useUnlessHeld(() => {
    reportClick(linkClickAnalytics);
    const isKept = selection === NumberPortInSelectionEnum.KEEP_MY_NUMBER;
    void SheetManager.show(isKept ? NumberPortInModals.KEEP : NumberPortInModals.NEW_NUMBER);
  });
  if (!text) return null;
  return (
    <Touchable onPress={open} style={styles.link}>
      <TextWithStyle styleName="bodySmMedium" text={text} customStyle={{ color: BLUE }} />
      <ChevronActionButton customFillColor={BLUE} />
    </Touchable>
  );
}

interface ChooseDifferentOptionFSProps extends Omit<ChooseDifferentOptionProps, "selection"> {
  setModalVisible: (isVisible: boolean) => void;
}

export function ChooseDifferentOptionFS({
  text,
  linkClickAnalytics,
  setModalVisible,
}: ChooseDifferentOptionFSProps) {
  const color = useDesignColors("uiButtonsLinkText");
  const open = useUnlessHeld(() => {
    reportClick(linkClickAnalytics);
    setModalVisible(true);
  });
  if (!text) return null;
  return (
    <Button
      size="small"
      variant="frameless"
      showChevron
      label={text}
      textStyle={{ color, textAlign: "left" }}
      style={styles.flush}
      testID={numberPortInTestIds.differentOptionLink()}
      onPress={open}
    />
  );
}

const styles = StyleSheet.create({
  // The label stands where the option's row begins.
  flush: { alignSelf: "flex-start", marginLeft: -Space.lg, marginTop: Space.xs },
  link: { flexDirection: "row", alignItems: "center", alignSelf: "flex-start", minHeight: 44 },
});
