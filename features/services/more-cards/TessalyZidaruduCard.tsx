import { getGeneratedTestID } from "@quarvel/core/utils/pure";
import { TESSALY_CARD_ZIDARUDU } from "@quarvel/features/services/names";
import { PageCard } from "@quarvel/frame/pages/card-factory/page-card";
import { RemoteImage } from "@quarvel/ui/design-system/media";
import { Text } from "@quarvel/ui/design-system/text";
import {
  BorderRadius,
  getStylesWithColorsHook,
  IconSize,
  useIsTextLarge,
} from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { View } from "react-native";
import { type FlagshipData, openFlagship, useFlagshipStyles } from "./flagship";

const QUARVEL_TESSALY_TEXT = "Quarvel Tessaly℠";
const TESSALY_CARD_ZIDARUDU_STYLE = { IMAGE_WIDTH: 103, IMAGE_MIN_HEIGHT: 101, NUMBER_OF_LINES: 3 };

const idOf = (name: string) => getGeneratedTestID(name, TESSALY_CARD_ZIDARUDU);

/** The smart-home service. */
export function TessalyZidaruduCard(card: FlagshipData) {
  const styles = useFlagshipStyles();
  const { plate, picture } = usePictureStyles();
  const isTextLarge = useIsTextLarge();
  if (!card.title) return null;
  return (
    <PageCard testID={idOf("Card")} onPress={() => openFlagship(card)} style={styles.row}>
      {!!card.imageUrl && !isTextLarge && (
        <View style={plate} aria-hidden>
          <RemoteImage uri={card.imageUrl} resizeMode="contain" style={picture} testID={idOf("Image")} />
        </View>
      )}
      <View testID={idOf("TextContainer")} style={[styles.words, styles.beside]}>
        <Text styleName="bodyXsMedium" text={QUARVEL_TESSALY_TEXT} customStyle={styles.brand} />
        <Text
          styleName="headingXsMedium"
          text={card.title}
          testID={idOf("Title")}
          customStyle={styles.title}
        />
        <Text
          styleName="bodySmRegular"
          text={card.subtitle}
          numberOfLines={isTextLarge ? undefined : TESSALY_CARD_ZIDARUDU_STYLE.NUMBER_OF_LINES}
          testID={idOf("Subtitle")}
          customStyle={styles.subtitle}
        />
      </View>
      <MyQuarvelIcons.ChevronRight size={IconSize._MD} colorKey="iconLink" testID={idOf("Arrow")} />
    </PageCard>
  );
}

const usePictureStyles = getStylesWithColorsHook((colors) => ({
  plate: {
    borderRadius: BorderRadius._12,
    overflow: "hidden",
    backgroundColor: colors.iconContainedBackplate,
  },
  picture: {
    width: TESSALY_CARD_ZIDARUDU_STYLE.IMAGE_WIDTH,
    height: TESSALY_CARD_ZIDARUDU_STYLE.IMAGE_MIN_HEIGHT,
  },
}));
