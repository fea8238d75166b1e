import { CardIcon } from "@quarvel/frame/pages/card-factory/images";
import { cardFactoryTestIds } from "@quarvel/frame/pages/card-factory/links";
import type { CmsCard } from "@quarvel/frame/pages/card-factory/names";
import { PageCard } from "@quarvel/frame/pages/card-factory/page-card";
import { Text } from "@quarvel/ui/design-system/text";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { isValidElement, type ReactElement, type ReactNode } from "react";
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from "react-native";

/** The record that a generator spreads into the card may hold anything else too. */
export interface SlimCardProps extends Partial<CmsCard> {
  /** Drawn in place of the subtitle. */
  SubtitleElement?: ReactElement;
  descriptionIconStyle?: StyleProp<ViewStyle>;
  btnText?: string;
  btnCustomStyle?: StyleProp<TextStyle>;
  /** 0 lets the title grow. */
  cardTitleNumberOfLines?: number;
  /** The card's picture, in place of the one that its record names. */
  icon?: ReactNode;
  isLeftImage?: boolean;
}

/** A card of one row: a picture, up to three lines of text and, when it leads somewhere, a chevron. */
export function SlimCard(props: SlimCardProps) {
  const { title, btnText, isLeftImage = true, name, onPress, testID } = props;
  const picture = <SlimCardPicture {...props} />;
  // A page may list a card that this version of the app does not know: without words there is nothing to show.
  if (!title && !props.SubtitleElement) return null;
  const hasChevron = Boolean(onPress) && !btnText && isLeftImage;
  return (
    <PageCard testID={testID} onPress={onPress} style={styles.row}>
      {isLeftImage && picture}
      <View style={styles.texts}>
        <SlimCardTexts {...props} />
      </View>
      {!isLeftImage && picture}
      {hasChevron && (
        <View testID={cardFactoryTestIds.cardBtn(undefined, name)}>
          <MyQuarvelIcons.ChevronRight colorKey="iconLink" size={24} />
        </View>
      )}
    </PageCard>
  );
}

function SlimCardPicture({ icon, iconUrl, name }: SlimCardProps) {
  // The server may name a picture in the same field.
  if (isValidElement(icon)) return <View>{icon}</View>;
  return <CardIcon iconUrl={iconUrl} cardName={name} testID={cardFactoryTestIds.cardImage()} />;
}

function SlimCardTexts(props: SlimCardProps) {
  const { textHeading, textBodySubtle, textLink } = useColors();
  const { SubtitleElement, descriptionIcon } = props;
  return (
    <>
      <Text
        styleName="headingXsMedium"
        text={props.title}
        numberOfLines={props.cardTitleNumberOfLines}
        customStyle={[{ color: textHeading }, props.titleStyle]}
        testID={cardFactoryTestIds.cardTitle()}
      />
      {SubtitleElement ?? (
        <Text
          styleName="bodySmRegular"
          text={props.subtitle}
          customStyle={[{ color: textBodySubtle }, props.subtitleStyle]}
          testID={cardFactoryTestIds.cardSubTitle()}
        />
      )}
      {!!props.description && (
        <View style={styles.description}>
          {isValidElement(descriptionIcon) && (
            <View style={props.descriptionIconStyle} testID={cardFactoryTestIds.cardDescriptionIcon()}>
              {descriptionIcon}
            </View>
          )}
          <Text
            styleName="bodySmRegular"
            text={props.description}
            customStyle={[styles.descriptionText, props.descriptionStyle]}
            testID={cardFactoryTestIds.cardDescription()}
          />
        </View>
      )}
      <Text
        styleName="bodyBaseMedium"
        text={props.btnText}
        customStyle={[styles.button, { color: textLink }, props.btnCustomStyle]}
        testID={cardFactoryTestIds.cardTextBtn()}
      />
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: Space.sm },
  texts: { flex: 1, gap: Space._3Xs },
  description: { flexDirection: "row", alignItems: "center", gap: Space._2Xs },
  descriptionText: { flexShrink: 1 },
  button: { paddingTop: Space._2Xs },
});
