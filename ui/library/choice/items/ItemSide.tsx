import { Checkbox, CheckMark, RadioButton } from "@quarvel/ui/library/choice/marks";
import { AnimatedChevron } from "@quarvel/ui/library/collapsible";
import { ImageOrSvg } from "@quarvel/ui/library/images/remote";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Spacing, useColors } from "@quarvel/ui/theme";
import type { ComponentType } from "react";
import { StyleSheet, View } from "react-native";
import { type InfoContent, type InputContent, Side, type SideContent, SideContentType } from "./itemRecord";

type ItemSideProps = { side: Side; content?: SideContent; isSelected?: boolean; onPress?: () => void };

/** An end of a row; nothing for content of a kind we do not know. */
export function ItemSide({ side, content, isSelected, onPress }: ItemSideProps) {
  if (!content?.data) return null;
  switch (content.type) {
    case SideContentType.InfoType:
      return <ItemInfo side={side} content={content.data} />;
    case SideContentType.InputType:
      return <ItemInput side={side} content={content.data} isSelected={isSelected} onPress={onPress} />;
    default:
      return null;
  }
}

const MARKS = new Map<string, ComponentType<Record<string, unknown>>>(
  Object.entries({ Checkbox, RadioButton, CheckMark, AnimatedChevron }),
);

type ItemInputProps = Omit<ItemSideProps, "content"> & { content: InputContent };

/** The mark of a choice. The row takes the presses; of what it says, each mark uses what it knows. */
export function ItemInput({ side, content, isSelected = false, onPress }: ItemInputProps) {
  const Mark = MARKS.get(content.type);
  if (!Mark) return null;
  return (
    <View
      style={[
        side === Side.Left ? styles.leftMark : styles.rightMark,
        // A check mark comes and goes; the words beside it stay where they are.
        content.type === "CheckMark" && { minWidth: content.props?.width ?? 16 },
      ]}
    >
      <Mark
        {...content.props}
        isSelected={isSelected}
        isClickable={false}
        isVisible={isSelected}
        isOpen={!isSelected}
        callback={onPress}
      />
    </View>
  );
}

/** A picture, or a text such as a price. */
export function ItemInfo({ side, content: { texts, image } }: { side: Side; content: InfoContent }) {
  const { HIGH_EMPHASIS, MEDIUM_EMPHASIS } = useColors();
  const isLeft = side === Side.Left;
  const textAlign = isLeft ? "left" : "right";
  return (
    <View style={isLeft ? styles.leftMark : styles.rightMark}>
      {image?.url && (
        <ImageOrSvg sourceUrl={image.url} width={image.width ?? 48} height={image.height ?? 48} />
      )}
      <TextWithStyle
        text={texts?.title}
        styleName="bodyMedium"
        numberOfLines={texts?.titleNumberOfLines}
        customStyle={[{ textAlign, color: HIGH_EMPHASIS }, texts?.customStyle?.title]}
      />
      <TextWithStyle
        text={texts?.subtitle}
        styleName="bodySmRegular"
        customStyle={[{ textAlign, color: MEDIUM_EMPHASIS }, texts?.customStyle?.subtitle]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  leftMark: { flexShrink: 1, marginRight: Spacing.M },
  rightMark: { flexShrink: 1, marginLeft: Spacing.M },
});
