/*
 * Draws a heading and below it a row for each item, with an icon, up to three texts and, where the
 * row can be pressed, a chevron. The list keeps no state and knows nothing of what it lists: the
 * press, the report of being shown and the content below the texts all come in with the item.
 */
import { getGeneratedTestID } from "@quarvel/core/utils/pure";
import { Text } from "@quarvel/ui/design-system/text";
import { BorderWidth, getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { Touchable } from "@quarvel/ui/library/touchable";
import { type ComponentType, type ReactNode, useEffect } from "react";
import { type StyleProp, type TextStyle, View, type ViewStyle } from "react-native";

export interface RowItem {
  /**
   * It is the row's key, part of its test id and the test for the line above it, so it must be
   * unique in the list and 0 for the first row.
   */
  index: number;
  Icon: ComponentType;
  titleText?: string;
  subText1?: string;
  subText2?: string;
  /**
   * Without it the row is a plain View with no chevron and no spoken label.
   */
  onPress?: () => void;
  /** Reports that the row was shown. */
  sendAnalytics?: () => void;
  accessibilityLabels?: {
    accessiblityTitleText?: string;
    accessiblitySubText1?: string;
    accessiblitySubText2?: string;
  };
  customStyles?: { buttonCustomStyle?: StyleProp<ViewStyle> };
  /** Below the texts; it may hold a button of its own. */
  subContent?: ReactNode;
}

interface ListProps {
  cardsList: RowItem[];
  eyeBrowText?: string;
  eyeBrowCustomStyle?: StyleProp<TextStyle>;
  accessibilityId: string;
}

export function ImageLeftButtonCardList({
  cardsList,
  eyeBrowText,
  eyeBrowCustomStyle,
  accessibilityId,
}: ListProps) {
  const styles = useStyles();
  return (
    <View>
      <Text
        role="heading"
        styleName="headingSmMedium"
        text={eyeBrowText}
        customStyle={[styles.eyebrow, eyeBrowCustomStyle]}
        testID={getGeneratedTestID("ImageLeftButtonCardList", accessibilityId, "eyeBrowText")}
      />
      {cardsList.map((item) => (
        <ImageLeftButtonCard key={item.index} accessibilityId={accessibilityId} {...item} />
      ))}
    </View>
  );
}

/**
 * The report below is sent on mounting alone. Rows are keyed by index, so an item that takes over
 * the index of another is not reported again.
 */
function ImageLeftButtonCard({ Icon, onPress, ...item }: RowItem & { accessibilityId: string }) {
  const styles = useStyles();
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the row appears
  useEffect(() => item.sendAnalytics?.(), []);

  const { accessiblityTitleText, accessiblitySubText1, accessiblitySubText2 } =
    item.accessibilityLabels ?? {};
  // Shared by the pressable and the plain form of the row, so that both look the same and have the
  // same test id.
  const row = {
    style: [styles.row, item.customStyles?.buttonCustomStyle],
    testID: getGeneratedTestID("ImageLeftButtonCard", item.accessibilityId, item.index),
    children: (
      <>
        <Icon />
        <View style={styles.texts}>
          <Text styleName="headingXsMedium" text={item.titleText} customStyle={styles.title} />
          <Text styleName="bodySmRegular" text={item.subText1} customStyle={styles.subText} />
          <Text styleName="bodySmRegular" text={item.subText2} customStyle={styles.subText} />
        </View>
        {onPress && <MyQuarvelIcons.ChevronRight colorKey="iconLink" size={24} />}
      </>
    ),
  };
  // Missing parts go before the join, so a row without the second label is read as "title,
  // address" with no stray comma.
  const label = [accessiblityTitleText, accessiblitySubText1, accessiblitySubText2]
    .filter(Boolean)
    .join(", ");
  // subContent sits beside the pressable row and not inside it, so a button of its own is not
  // nested in another. The line is drawn above each row but the first: three rows have two lines.
  return (
    <View style={[styles.item, item.index > 0 && styles.line]}>
      {onPress ? <Touchable {...row} aria-label={label || undefined} onPress={onPress} /> : <View {...row} />}
      {item.subContent}
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  eyebrow: { marginTop: Space.md, color: colors.textHeading },
  item: { paddingVertical: Space.md, gap: Space.sm },
  line: { borderTopWidth: BorderWidth.md, borderTopColor: colors.uiContainersStroke },
  row: { flexDirection: "row", alignItems: "center", gap: Space.sm },
  texts: { flex: 1, gap: Space._3Xs },
  title: { color: colors.textHeading },
  subText: { color: colors.textBodySubtle },
}));
