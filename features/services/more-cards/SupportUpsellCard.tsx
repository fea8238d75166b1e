import { getGeneratedTestID } from "@quarvel/core/utils/pure";
import { PageCard } from "@quarvel/frame/pages/card-factory/page-card";
import { Button } from "@quarvel/ui/design-system/button";
import { Modal } from "@quarvel/ui/design-system/modal";
import { Text } from "@quarvel/ui/design-system/text";
import { IconSize, Space, useIsTextLarge } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelPictogramByName } from "@quarvel/ui/icons/ds";
import { useState } from "react";
import { View } from "react-native";
import { type FlagshipData, openFlagship, useFlagshipStyles } from "./flagship";
import { SupportUpsellLegalText } from "./SupportUpsellLegalText";

export interface SupportUpsellData extends FlagshipData {
  pictogram?: string;
  legalText?: string;
  linkText?: string;
  /** What the small print's link shows. */
  terms?: { title?: string; paragraphs?: string[] };
}

/** Offers a service that the customer does not have, with its small print. */
export function SupportUpsellCard(card: SupportUpsellData) {
  const { title, subtitle, btnText, legalText, linkText, terms } = card;
  const styles = useFlagshipStyles();
  const isTextLarge = useIsTextLarge();
  const [showsTerms, setShowsTerms] = useState(false);
  const paragraphs = terms?.paragraphs ?? [];
  if (!title) return null;
  return (
    <PageCard testID={getGeneratedTestID("support_upsell_card")} style={{ gap: Space.md }}>
      <View style={styles.row}>
        <View style={[styles.words, styles.beside]}>
          <Text
            styleName="headingSmMedium"
            text={title}
            testID={getGeneratedTestID("support_upsell_title")}
            customStyle={styles.title}
          />
          <Text
            styleName="bodySmRegular"
            text={subtitle}
            testID={getGeneratedTestID("support_upsell_description")}
            customStyle={styles.subtitle}
          />
        </View>
        {!isTextLarge && <MyQuarvelPictogramByName name={card.pictogram} size={IconSize._4XL} />}
      </View>
      {!!btnText && <Button label={btnText} onPress={() => openFlagship(card)} />}
      {!!legalText && (
        <SupportUpsellLegalText
          {...{ legalText, linkText }}
          showButtonLink={paragraphs.length > 0}
          onPressLink={() => setShowsTerms(true)}
        />
      )}
      {paragraphs.length > 0 && (
        <Modal
          variation="bottomSheet"
          isVisible={showsTerms}
          headerText={terms?.title}
          onCloseModal={() => setShowsTerms(false)}
        >
          {paragraphs.map((paragraph) => (
            <Text
              key={paragraph}
              styleName="bodyBaseRegular"
              text={paragraph}
              customStyle={{ marginBottom: Space.md, marginHorizontal: Space.lg }}
            />
          ))}
        </Modal>
      )}
    </PageCard>
  );
}
