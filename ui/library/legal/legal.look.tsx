/*
 * Shows the legal components that can be drawn at once from fixed sample values, without an answer
 * from the back end. The long text behind the card's link stays in its closed sheet and is
 * requested when that sheet opens.
 */
import { greyBoxPlaceholder } from "@quarvel/ui/library/images/packaged";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { View } from "react-native";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { CommonShortLegalCard } from "./CommonShortLegalCard";
import { LegalText } from "./LegalText";
import { PayloadType } from "./legalTexts";
import { PageLogoAndText } from "./PageLogoAndText";
import { RenderLongLegalMessage } from "./RenderLongLegalMessage";

/**
 * Keeps the sample link pressable without leading anywhere.
 */
const noop = () => {};

/**
 * The plain text goes straight to `RenderLongLegalMessage`, so the check for tags and the decoding
 * of entities in `LongLegalText` play no part here. The logo gets its 48 by 48 from the style.
 */
export default function LegalSheet() {
  const { FULL_WIDTH_CARD, HIGH_EMPHASIS } = useColors();
  return (
    <SafeAreaProvider>
      <View style={{ padding: Spacing.L, gap: Spacing.L, backgroundColor: FULL_WIDTH_CARD }}>
        <PageLogoAndText
          imageSource={greyBoxPlaceholder}
          headerText="Terms of the trial"
          headerImageStyle={{ width: 48, height: 48 }}
          subHeaderTextStyle={{ fontSize: 20, color: HIGH_EMPHASIS }}
        />
        <LegalText
          legalText="By saving this card you agree to the"
          linkText="card terms"
          onPressLink={noop}
        />
        <CommonShortLegalCard
          legalText="Credits start within three bills and end with the line."
          seeMoreDetailsLabel="See price details"
          longLegalQueryParams={{ legalPath: "/offers/case" }}
          actionSheetId="legalLook"
        />
        <RenderLongLegalMessage type={PayloadType.TEXT} payload="A long text without marks." />
      </View>
    </SafeAreaProvider>
  );
}
