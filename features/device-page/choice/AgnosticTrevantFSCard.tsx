import { formatMoney } from "@quarvel/core/utils/pure";
import { SelectedInstallment, SelectedTrevant } from "@quarvel/features/buying/names";
import { OptionRow } from "@quarvel/features/buying/pieces";
import { getVariantPriceDetails } from "@quarvel/features/buying/price";
import { useSkeletonSelector, useUpdateSkeletonState } from "@quarvel/frame/pages/skeleton-page/context";
import { Accordion } from "@quarvel/ui/design-system/accordion";
import { Button } from "@quarvel/ui/design-system/button";
import { IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { Sheet, Words } from "@quarvel/ui/page-pieces";
import { useLayoutEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import {
  selectInstallment,
  selectSku,
  selectTrevant,
  type TrevantCardData,
  TrevantOffersIconsTypes,
} from "../devicePage";
import { trevantAnytimeFSCardTestIds as ids } from "../testIds";

/** The programme by which the phone can be handed back early. It belongs to monthly payments. */
export function AgnosticTrevantFSCard({
  data: { variants, labels = {}, offers = [] },
}: {
  data: TrevantCardData;
}) {
  const share = useUpdateSkeletonState();
  const skuId = useSkeletonSelector(selectSku);
  const chosen = useSkeletonSelector(selectTrevant);
  const isMonthly = useSkeletonSelector(selectInstallment) === SelectedInstallment.MONTHLY;
  const [isOpen, setIsOpen] = useState(false);
  const priceWith = (trevant: string) =>
    getVariantPriceDetails(variants, skuId, SelectedInstallment.MONTHLY, trevant)?.price;
  const price = priceWith(SelectedTrevant.TREVANT);
  // Chosen for another phone: nobody could take back here what this one isn't sold with.
  const isNotOffered = chosen === SelectedTrevant.TREVANT && !!variants?.[skuId ?? ""] && price === undefined;
  useLayoutEffect(() => {
    if (isNotOffered) share({ selectedTrevant: SelectedTrevant.BASEPRICE });
  }, [isNotOffered, share]);
  if (!isMonthly || price === undefined) return null;
  return (
    <View testID={ids.container} style={styles.card}>
      <Words isTitle testID={ids.title} styleName="uiHeadingSection" text={labels.title} />
      <Words testID={ids.bodyText} styleName="bodyBaseRegular" color="textBody" text={labels.bodyText} />
      <View role="radiogroup" style={styles.rows}>
        <OptionRow
          testID={ids.confirmBtn}
          title={labels.confirm ?? ""}
          price={formatMoney(price)}
          priceNote={labels.perMonth}
          isChosen={chosen === SelectedTrevant.TREVANT}
          onPress={() => share({ selectedTrevant: SelectedTrevant.TREVANT })}
        />
        <OptionRow
          testID={ids.noThanksBtn}
          title={labels.noThanks ?? ""}
          price={formatMoney(priceWith(SelectedTrevant.BASEPRICE))}
          priceNote={labels.perMonth}
          isChosen={chosen !== SelectedTrevant.TREVANT}
          onPress={() => share({ selectedTrevant: SelectedTrevant.BASEPRICE })}
        />
      </View>
      {offers.length > 0 && (
        <Button
          variant="frameless"
          size="small"
          showChevron
          testID={ids.linkDescriptionModal}
          label={labels.seeDescription}
          style={styles.link}
          onPress={() => setIsOpen(true)}
        />
      )}
      <Sheet isVisible={isOpen} onCloseModal={() => setIsOpen(false)}>
        <View testID={ids.whatsNewModalActionSheet} style={styles.sheet}>
          <Words isTitle styleName="headingLgBold" text={labels.whatsNew} />
          {offers.map(({ icon, title, description }) => (
            <Accordion
              key={title}
              variation="custom"
              testID={ids.whatsNewModalOpenCloseBtn}
              headerComponent={({ ChevronIcon }) => (
                <>
                  <OfferIcon name={icon} />
                  <View style={styles.offer}>
                    <Words testID={ids.whatsNewModalSectionTitle} styleName="headingXsMedium" text={title} />
                  </View>
                  {ChevronIcon}
                </>
              )}
            >
              <Words testID={ids.subText} styleName="bodySmRegular" color="textBody" text={description} />
            </Accordion>
          ))}
        </View>
      </Sheet>
    </View>
  );
}

const ICONS = {
  [TrevantOffersIconsTypes.DEVICE]: "Smartphone",
  [TrevantOffersIconsTypes.DOLLAR]: "Offer",
  [TrevantOffersIconsTypes.GRAPH]: "HighMeter",
  [TrevantOffersIconsTypes.CHECK]: "Check",
} as const satisfies Record<TrevantOffersIconsTypes, keyof typeof MyQuarvelIcons>;

function OfferIcon({ name = "" }: { name?: string }) {
  const Icon = MyQuarvelIcons[ICONS[name as TrevantOffersIconsTypes] ?? "Check"];
  return <Icon size={IconSize._MD} colorKey="iconActive" />;
}

const styles = StyleSheet.create({
  card: { gap: Space.sm, paddingHorizontal: Space.lg, paddingVertical: Space.md },
  rows: { gap: Space.sm },
  // The label stands where the rows begin.
  link: { alignSelf: "flex-start", marginLeft: -Space.lg },
  sheet: { gap: Space.xs, paddingBottom: Space.lg },
  offer: { flex: 1, marginLeft: Space.sm },
});
