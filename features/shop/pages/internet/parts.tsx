import { formatMoney } from "@quarvel/core/utils/pure";
import { ShopPicture } from "@quarvel/features/shop/pieces";
import { Button } from "@quarvel/ui/design-system/button";
import { Text } from "@quarvel/ui/design-system/text";
import { BorderRadius, Space, useColors } from "@quarvel/ui/design-system/tokens";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useCardStyles } from "../cardStyles";
import { OfferLegal } from "../legal/OfferLegal";
import { ShopDefaultEmptyCard } from "../ShopDefaultEmptyCard";
import type { ActionButton, InternetActionCard, InternetBenefitsData, InternetTopData } from "../shopCards";
import { text } from "../texts";
import { getBenefitSvg } from "./getBenefitSvg";
import { ButtonLogicLinkType, onPressButtonLogic } from "./onPressButtonLogic";

interface TopProps {
  data: InternetTopData;
  onCheckAvailability: () => void;
  /** Stands above the picture. */
  children?: ReactNode;
}

/** What is on offer: in general, or at the address that was checked. */
export function ShopInternetLottieCard({ data, onCheckAvailability, children }: TopProps) {
  const { heading, centred } = useCardStyles();
  const { button, price } = data;
  return (
    <View style={styles.top}>
      <View style={styles.bar}>{children}</View>
      <View style={styles.picture}>
        <ShopDefaultEmptyCard>
          <ShopPicture url={data.image} height={180} />
        </ShopDefaultEmptyCard>
      </View>
      <Text
        styleName="headingXlBold"
        text={data.title}
        accessibilityRole="header"
        customStyle={[heading, centred]}
      />
      <Text styleName="bodyBaseRegular" text={data.subTitle} customStyle={centred} />
      {price !== undefined && (
        <Text
          styleName="heading2XlMedium"
          maxFontSizeMultiplier={1.5}
          text={text("shopPages.perMonth", { price: formatMoney(price) })}
          customStyle={[heading, centred]}
        />
      )}
      <View style={styles.buttons}>
        {button && (
          <Button
            label={button.title || text("shopPages.seeDetails")}
            onPress={() => onPressButtonLogic(button.type, button.value)}
          />
        )}
        <Button
          variant={button ? "secondary" : "primary"}
          label={data.checkAvailabilityLabel || text("shopPages.checkAvailability")}
          onPress={onCheckAvailability}
        />
        {!!data.legalContainerUrl && <OfferLegal containerUrl={data.legalContainerUrl} />}
      </View>
    </View>
  );
}

export function ShopInternetHoverCard({ data }: { data: InternetBenefitsData }) {
  const card = useCardStyles();
  const iconColor = useColors("iconLink");
  return (
    <View style={[card.surface, card.inset, styles.benefits]}>
      <Text
        styleName="headingSmBold"
        text={data.title}
        accessibilityRole="header"
        customStyle={card.heading}
      />
      {data.benefits?.map((benefit) => (
        <View key={benefit.title} style={styles.benefit}>
          <View style={styles.icon}>{getBenefitSvg(benefit.iconId, iconColor)}</View>
          <View style={styles.words}>
            <Text styleName="headingXsMedium" text={benefit.title} customStyle={card.heading} />
            <Text styleName="bodySmRegular" text={benefit.text} customStyle={card.subtle} />
          </View>
        </View>
      ))}
    </View>
  );
}

export function ShopInternetActionCards({ data = [] }: { data?: InternetActionCard[] }) {
  const card = useCardStyles();
  return data.map(({ title, text: words, button, ...ofCard }) => (
    <View key={title} style={[card.surface, card.inset, styles.action]}>
      <Text styleName="headingSmMedium" text={title} accessibilityRole="header" customStyle={card.heading} />
      <Text styleName="bodySmRegular" text={words} customStyle={card.subtle} />
      <ActionCardButton {...ofCard} {...button} />
    </View>
  ));
}

const OWN_WORDS: Record<string, "shopPages.call" | "shopPages.enterAddress"> = {
  [ButtonLogicLinkType.PHONE_CALL]: "shopPages.call",
  [ButtonLogicLinkType.SHEET_MANAGER]: "shopPages.enterAddress",
};

function ActionCardButton({ title, type, value }: Partial<ActionButton>) {
  const isInert = !value && type !== ButtonLogicLinkType.SHEET_MANAGER;
  if (!type || isInert) return null;
  return (
    <Button
      variant="secondary"
      label={title || text(OWN_WORDS[type] ?? "shopPages.seeDetails")}
      onPress={() => onPressButtonLogic(type, value)}
      style={styles.actionButton}
    />
  );
}

const styles = StyleSheet.create({
  top: { gap: Space.xs, padding: Space.lg, paddingTop: Space.md, paddingBottom: Space.sm },
  bar: { overflow: "hidden", borderRadius: BorderRadius._12 },
  picture: { alignSelf: "center", width: 220, height: 220 },
  buttons: { gap: Space._2Xs, marginTop: Space.xs },
  benefits: { gap: Space.md, padding: Space.md },
  benefit: { flexDirection: "row", gap: Space.sm },
  icon: { width: 28, alignItems: "center" },
  words: { flex: 1, gap: Space._3Xs },
  action: { gap: Space._3Xs, padding: Space.md },
  actionButton: { marginTop: Space.sm },
});
