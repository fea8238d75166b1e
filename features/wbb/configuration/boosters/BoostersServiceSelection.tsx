import { setTestID } from "@quarvel/core/utils/pure";
import { useWbbAnalytics } from "@quarvel/features/wbb/analytics";
import {
  type BoosterLabels,
  boosterOf,
  getCoverageProductOfferingTotalPrice,
  getWbbPayment,
  getWbbPriceText,
  useTolerantWbbFeed,
} from "@quarvel/features/wbb/feed";
import { PriceKind } from "@quarvel/features/wbb/names";
import { RemoteImage } from "@quarvel/ui/design-system/media";
import { Space } from "@quarvel/ui/design-system/tokens";
import { ChoiceCard, Words } from "@quarvel/ui/page-pieces";
import { StyleSheet, View } from "react-native";
import {
  createAddBoosterServiceLinkClickAnalyticIDs,
  createNoBoosterServiceLinkClickAnalyticIDs,
} from "../analyticsIds";
import { text } from "../texts";

export interface BoostersServiceSelectionProps {
  labels: BoosterLabels;
  /** Nothing before anything is chosen. */
  isBoosterSelected?: boolean;
  onSelect: (isWithBooster: boolean) => void;
}

export function BoostersServiceSelection({
  labels,
  isBoosterSelected,
  onSelect,
}: BoostersServiceSelectionProps) {
  const { linkClick } = useWbbAnalytics();
  return (
    <View accessibilityRole="radiogroup" accessibilityLabel={labels.title} style={styles.list}>
      <BoostersSelectionCard
        labels={labels}
        isSelected={isBoosterSelected === true}
        onPress={() => {
          linkClick(createAddBoosterServiceLinkClickAnalyticIDs());
          onSelect(true);
        }}
      />
      {isBoosterSelected && <Words styleName="legalRegular" color="textBodySubtle" text={labels.terms} />}
      <ChoiceCard
        testID={boostersEmptyCardTestID}
        isChosen={isBoosterSelected === false}
        onPress={() => {
          linkClick(createNoBoosterServiceLinkClickAnalyticIDs());
          onSelect(false);
        }}
      >
        <Words styleName="headingXsMedium" text={labels.noBooster || text("wbbConfiguration.noBooster")} />
      </ChoiceCard>
    </View>
  );
}

const boostersEmptyCardTestID = setTestID("", "BoostersEmptyCard", "View");

interface BoostersSelectionCardProps {
  labels: BoosterLabels;
  isSelected: boolean;
  onPress: () => void;
}

function BoostersSelectionCard({ labels, isSelected, onPress }: BoostersSelectionCardProps) {
  const offer = useTolerantWbbFeed()?.productsAndOffers;
  const { monthlyPrice } = getWbbPayment(PriceKind.FINAL, getCoverageProductOfferingTotalPrice(offer));
  return (
    <ChoiceCard testID="boostersSelectionCardTestID" isChosen={isSelected} onPress={onPress}>
      <View style={styles.booster}>
        {!!labels.imageUrl && <RemoteImage aria-hidden uri={labels.imageUrl} style={styles.picture} />}
        <View style={styles.words}>
          <Words styleName="headingXsMedium" text={boosterOf(offer)?.name} />
          {monthlyPrice !== undefined && (
            <Words
              styleName="bodySmMedium"
              text={text("wbbConfiguration.monthly", { price: getWbbPriceText(monthlyPrice) })}
            />
          )}
          <Words styleName="bodySmRegular" color="textBodySubtle" text={labels.description} />
        </View>
      </View>
    </ChoiceCard>
  );
}

const styles = StyleSheet.create({
  list: { gap: Space.sm },
  booster: { flexDirection: "row", alignItems: "center", gap: Space.md },
  picture: { width: 56, height: 72 },
  words: { flex: 1, gap: Space._3Xs },
});
