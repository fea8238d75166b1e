import { getGeneratedTestID } from "@quarvel/core/utils/pure";
import { PREPAID_ZIDARUDU_CARD } from "@quarvel/features/services/names";
import { PageCard } from "@quarvel/frame/pages/card-factory/page-card";
import { Text } from "@quarvel/ui/design-system/text";
import { IconSize, useIsTextLarge } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons, MyQuarvelPictograms } from "@quarvel/ui/icons/ds";
import { View } from "react-native";
import { type FlagshipData, openFlagship, useFlagshipStyles } from "./flagship";

const idOf = (name: string) => getGeneratedTestID(name, PREPAID_ZIDARUDU_CARD);

export function PrepaidZidaruduCard(card: FlagshipData) {
  const styles = useFlagshipStyles();
  const numberOfLines = useIsTextLarge() ? undefined : 1;
  if (!card.title) return null;
  return (
    <PageCard
      testID={getGeneratedTestID(PREPAID_ZIDARUDU_CARD)}
      onPress={() => openFlagship(card)}
      style={styles.row}
    >
      <MyQuarvelPictograms.PhonePlans size={IconSize._3XL} testID={idOf("PhoneIcon")} />
      <View testID={idOf("TextContainer")} style={[styles.words, styles.beside]}>
        <Text
          styleName="headingXsMedium"
          text={card.title}
          numberOfLines={numberOfLines}
          testID={idOf("Title")}
          customStyle={styles.title}
        />
        <Text
          styleName="bodySmRegular"
          text={card.subtitle}
          numberOfLines={numberOfLines}
          testID={idOf("Subtitle")}
          customStyle={styles.subtitle}
        />
      </View>
      <MyQuarvelIcons.ChevronRight size={IconSize._MD} colorKey="iconLink" testID={idOf("Chevron")} />
    </PageCard>
  );
}
