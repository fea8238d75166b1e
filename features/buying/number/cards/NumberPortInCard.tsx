import { NumberPortInSelectionEnum } from "@quarvel/features/buying/names";
import { DefaultItemTemplate } from "@quarvel/ui/library/choice/items";
import { SheetManager } from "@quarvel/ui/library/sheet";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { getStylesWithColorsHook, Spacing } from "@quarvel/ui/theme";
import { View } from "react-native";
import { PortInNewNumberModal } from "../fresh/PortInNewNumberModal";
import { PortInKeepMyNumberModal } from "../keep/PortInKeepMyNumberModal";
import { NumberPortInShortLegal } from "../legal/NumberPortInShortLegal";
import { NumberPortInModals, portInNumberTestIds } from "../names";
import type { NumberPortInCardProps } from "../numberCard";
import { useNumberCard } from "../useNumberCard";
import { ChooseDifferentOption } from "./ChooseDifferentOption";

/** Which number the new line gets, in the older kit. */
export function NumberPortInCard(card: NumberPortInCardProps) {
  const styles = useStyles();
  const { options, modal } = useNumberCard(card, (id) => void SheetManager.show(id));
  const { title, subtitle, legal } = card.data ?? {};
  return (
    <View testID={portInNumberTestIds.NumberPortInCard} style={styles.card}>
      <TextWithStyle
        accessibilityRole="header"
        styleName="headingMdBold"
        text={title}
        customStyle={styles.title}
      />
      <TextWithStyle styleName="bodyRegular" text={subtitle} customStyle={styles.subtitle} />
      {options.map(({ id, isSelected, menuItemData, chooseDifferentText, differentLinkClick, choose }) => (
        <View key={id}>
          <DefaultItemTemplate
            cardType={menuItemData}
            isSelected={isSelected}
            fillWithColor
            onPress={choose}
            containerTestId={`${portInNumberTestIds.MenuItem}_${id}`}
          />
          {isSelected && (
            <ChooseDifferentOption
              text={chooseDifferentText}
              selection={
                id === NumberPortInModals.KEEP
                  ? NumberPortInSelectionEnum.KEEP_MY_NUMBER
                  : NumberPortInSelectionEnum.NEW_NUMBER
              }
              linkClickAnalytics={differentLinkClick}
            />
          )}
          {id === NumberPortInModals.KEEP && legal && (
            <NumberPortInShortLegal isSelected={isSelected} legal={legal} />
          )}
        </View>
      ))}
      <PortInKeepMyNumberModal {...modal} />
      <PortInNewNumberModal {...modal} />
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  card: { gap: Spacing.S, padding: Spacing.M },
  title: { color: colors.HIGH_EMPHASIS },
  subtitle: { color: colors.MEDIUM_EMPHASIS },
}));
