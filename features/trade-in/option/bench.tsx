import { rootNavigation } from "@quarvel/frame/navigation/root";
import { type Bench, renderInApp } from "@quarvel/testing/screens";
import { useState } from "react";
import { ScrollView, Text } from "react-native";
import { TradeInOptionRows } from "./TradeInOptionRows";
import { type TradeInCardData, type TradeInPageValues, useTradeInOption } from "./useTradeInOption";

interface Situation {
  generation?: "full screen" | "classic";
  /** The phone that the line has now. */
  inHand?: { name: string; storageGb: number };
  partner?: { answers?: "never" };
}

const FLOWS = { "full screen": "AgnosticTradeInFlowFS", classic: "AgnosticTradeInFlow" } as const;

/** A page that offers a trade-in for a phone at $35.10 a month, and tells what its other cards are told. */
export async function openPage({
  generation = "full screen",
  inHand,
  partner,
}: Situation = {}): Promise<Bench> {
  let card: TradeInCardData = {};

  function Page() {
    const [told, setTold] = useState<Partial<TradeInPageValues>>({});
    const { selectedTradeIn, isAnyTradeInOptionSelected } = told;
    const option = useTradeInOption({
      card,
      currentDeviceMake: inHand && "Lumo",
      newSkuId: "6712A",
      newProductId: "lumo-12",
      price: 35.1,
      months: 36,
      isNewLine: !inHand,
      keepsAnswers: generation === "full screen",
      openFlow: (params) => rootNavigation.navigate(FLOWS[generation], params),
      updateContext: setTold,
    });
    return (
      <ScrollView>
        <TradeInOptionRows option={option} />
        <Text testID="told">
          {JSON.stringify({
            isAnyTradeInOptionSelected,
            price: selectedTradeIn?.tradeInPrice,
            credit: selectedTradeIn?.totalDiscount,
            code: selectedTradeIn?.hylaTradeInInfo.hylaOfferCode,
            condition: selectedTradeIn?.hylaTradeInInfo.tradeInDeviceCondition,
          })}
        </Text>
      </ScrollView>
    );
  }

  return renderInApp(<Page />, {
    customer: "jane",
    async prepare(world) {
      card = (await world.control("trade-in", { inHand, ...partner })) as TradeInCardData;
    },
  });
}
