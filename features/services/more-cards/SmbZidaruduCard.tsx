import { getGeneratedTestID } from "@quarvel/core/utils/pure";
import { SMB_ZIDARUDU_CARD } from "@quarvel/features/services/names";
import { PageCard } from "@quarvel/frame/pages/card-factory/page-card";
import { Button } from "@quarvel/ui/design-system/button";
import { Text } from "@quarvel/ui/design-system/text";
import { IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { View } from "react-native";
import { type FlagshipData, openFlagship, useFlagshipStyles } from "./flagship";

const QUARVEL_BUSINESS_TEXT = "Quarvel Business";

const idOf = (suffix = "") => getGeneratedTestID(`${SMB_ZIDARUDU_CARD}${suffix}`);

export function SmbZidaruduCard(card: FlagshipData) {
  const styles = useFlagshipStyles();
  if (!card.title) return null;
  return (
    <PageCard testID={idOf()} style={{ gap: Space.sm }}>
      <View
        accessible
        role="img"
        accessibilityLabel={QUARVEL_BUSINESS_TEXT}
        style={{ alignSelf: "flex-start" }}
      >
        <MyQuarvelIcons.QuarvelBusinessGlobe size={IconSize._XL} colorKey="iconLink" />
      </View>
      <View testID={idOf("_TextContainer")} style={[styles.words, { marginBottom: Space.sm }]}>
        <Text
          styleName="headingXsMedium"
          text={card.title}
          testID={idOf("_Title")}
          customStyle={styles.title}
        />
        <Text
          styleName="bodySmRegular"
          text={card.subtitle}
          testID={idOf("_Subtitle")}
          customStyle={styles.subtitle}
        />
      </View>
      {!!card.btnText && (
        <Button label={card.btnText} testID={idOf("_Button")} onPress={() => openFlagship(card)} />
      )}
    </PageCard>
  );
}
