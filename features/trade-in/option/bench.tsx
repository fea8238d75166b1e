/*
 * Builds a small page around the real trade-in rows for the tests and the scenes. Two buttons
 * change the new phone, Card runs useTradeInOption, and WayOn prints what the page's state says
 * about the trade-in. The card's data is fetched in prepare and read from a shared variable when
 * Card renders, so it has to be there by then.
 */
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { SkeletonPageProvider, useSkeletonSelector } from "@quarvel/frame/pages/skeleton-page/context";
import { type Bench, renderInApp } from "@quarvel/testing/screens";
import { Button } from "@quarvel/ui/design-system/button";
import { useState } from "react";
import { ScrollView, Text } from "react-native";
import { TradeInOptionRows } from "./TradeInOptionRows";
import type { TradeInPageValues } from "./tradeInOption";
import { type TradeInCardData, useTradeInOption } from "./useTradeInOption";
import { useTradeInSettled } from "./useTradeInSettled";

interface Situation {
  /**
   * Decides both which flow opens and whether earlier answers are kept.
   */
  generation?: "full screen" | "classic";
  /** The phone that the line has now. */
  inHand?: { name: string; storageGb: number };
  partner?: { answers?: "never" };
  /** The card comes with no words for a trade-in. */
  isWordless?: boolean;
}

const FLOWS = { "full screen": "AgnosticTradeInFlowFS", classic: "AgnosticTradeInFlow" } as const;

/**
 * The prices are monthly. Over 36 months the Lumo 9 costs 36 × 6 = $216, less than the $240 that a
 * Lumo 10 with one fault brings, so it shows the credit stopping at the phone's price. The Lumo 12
 * comes to $1263.60, above the trade-in values in the tests.
 */
const PHONES = {
  "Lumo 12": { newSkuId: "6712A", newProductId: "lumo-12", price: 35.1 },
  "Lumo 9": { newSkuId: "5909A", newProductId: "lumo-9", price: 6 },
};

/** A page that offers a trade-in for one of two phones, and tells what its other cards are told. */
export async function openPage({
  generation = "full screen",
  inHand,
  partner,
  isWordless,
}: Situation = {}): Promise<Bench> {
  // Belongs to one call of openPage, so pages opened by different tests don't share a card.
  let card: TradeInCardData = {};

  function Page() {
    const [name, setName] = useState<keyof typeof PHONES>("Lumo 12");
    return (
      <SkeletonPageProvider id="page">
        {Object.keys(PHONES).map((phone) => (
          <Button key={phone} label={phone} onPress={() => setName(phone as typeof name)} />
        ))}
        {/* As a page of cards does, which asks for their data anew. */}
        <Card key={name} {...PHONES[name]} />
        <WayOn />
      </SkeletonPageProvider>
    );
  }

  function Card(phone: (typeof PHONES)["Lumo 12"]) {
    const option = useTradeInOption({
      card,
      currentDeviceMake: inHand && "Lumo",
      ...phone,
      months: 36,
      isNewLine: !inHand,
      keepsAnswers: generation === "full screen",
      openFlow: (params) => rootNavigation.navigate(FLOWS[generation], params),
    });
    return (
      <ScrollView>
        <TradeInOptionRows option={option} />
      </ScrollView>
    );
  }

  function WayOn() {
    const [isOrdered, setIsOrdered] = useState(false);
    const page = useSkeletonSelector((state) => state as TradeInPageValues);
    // JSON.stringify leaves out undefined values: without a selected trade-in the text holds no
    // price, credit, code or condition, and tests can compare the whole object.
    const { selectedTradeIn, isAnyTradeInOptionSelected } = page;
    return (
      <>
        <Text testID="told">
          {JSON.stringify({
            isAnyTradeInOptionSelected,
            price: selectedTradeIn?.tradeInPrice,
            credit: selectedTradeIn?.totalDiscount,
            code: selectedTradeIn?.hylaTradeInInfo.hylaOfferCode,
            condition: selectedTradeIn?.hylaTradeInInfo.tradeInDeviceCondition,
          })}
        </Text>
        <Button
          label={isOrdered ? "Ordered" : "Continue"}
          {...useTradeInSettled({ onPress: () => setIsOrdered(true) })}
        />
      </>
    );
  }

  return renderInApp(<Page />, {
    customer: "jane",
    async prepare(world) {
      card = (await world.control("trade-in", { inHand, ...partner })) as TradeInCardData;
      // Replaces all of the card's labels, not just the questions, so the texts have to come from
      // elsewhere.
      if (isWordless) card.labels = { checkDeviceQuestionsAndTips: {} };
    },
  });
}
