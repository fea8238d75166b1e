import {
  type HylaBrand,
  type HylaOffer,
  type HylaOfferDetails,
  type OnTradeInSubmit,
  type PromoType,
  TradeInCard,
  type TradeInFlowParams,
  TradeInFlowRoot,
  type TradeInInitialRoute,
  type TradeInLabels,
  type TradeInLegalDetails,
  TradeInStack,
  type TradeInStepParams,
} from "@quarvel/features/trade-in/offers";
import { useLayoutEffect, useMemo, useRef, useState } from "react";
import {
  getDeviceConditionNavigationFSParams,
  getTradeInDisplay,
  type HylaTradeInInfo,
  type SelectedTradeIn,
  TradeInInitialValue,
} from "./tradeInOption";

/** What the server sends with a card that offers a trade-in. */
export interface TradeInCardData {
  labels?: TradeInLabels;
  /** For the phone that the line has now. */
  hylaOfferDetails?: HylaOfferDetails;
  /** What the partner takes. */
  hylaBrands?: HylaBrand[];
  /** Of the phone that is bought. */
  promotions?: HylaOffer[];
  legalDetails?: TradeInLegalDetails;
}

interface TradeInOptionSettings {
  card: TradeInCardData | undefined;
  /** The maker of the line's phone. */
  currentDeviceMake?: string;
  newSkuId?: string;
  newProductId?: string;
  /** Of the chosen color and capacity under the chosen payment, in dollars; see `getPriceDetails`. */
  price?: number;
  /** Of the installments. */
  months?: number;
  /** The phone is for a new line, which has none to hand in. */
  isNewLine?: boolean;
  /** A press on the chosen phone leads back to the answers about it. */
  keepsAnswers?: boolean;
  /** Opens the page's screen that hosts the steps. They close it themselves. */
  openFlow: (params: TradeInFlowParams) => void;
  /** Tells the page's other cards: `updateContextWithCardData` of the card. */
  updateContext?: (values: TradeInPageValues) => void;
}

/** What the page's other cards read. */
export interface TradeInPageValues extends Record<string, unknown> {
  selectedTradeIn: SelectedTradeIn | undefined;
  /** Either row was picked. */
  isAnyTradeInOptionSelected: boolean;
}

const NO_LABELS: TradeInLabels = {};

interface FlowResult {
  info: HylaTradeInInfo;
  modelName: string;
  promoType?: PromoType;
  isFromCurrentDevice: boolean;
  legalDetails?: TradeInLegalDetails;
}

/** The choice whether a phone is handed in for the new one, for every card that offers it. */
export function useTradeInOption(settings: TradeInOptionSettings) {
  const { card = {}, currentDeviceMake, newSkuId = "", newProductId, isNewLine = false } = settings;
  const { labels = NO_LABELS, hylaOfferDetails, hylaBrands } = card;
  const { price, months } = settings;
  const [choice, setChoice] = useState<"tradeIn" | "noThanks">();
  const [result, setResult] = useState<FlowResult>();
  const latest = useRef(settings);
  latest.current = settings;

  const offered = isNewLine || price === undefined ? undefined : hylaOfferDetails?.promotions?.[0];
  const isPreFilled = !result && !!offered;
  const display = useMemo(() => {
    if (result) {
      const { brandName: make, finalDiscount: discount, hylaOfferCode } = result.info;
      const { modelName: model, promoType } = result;
      const value = { make, model, promoType, discount, isPriced: !!hylaOfferCode };
      return getTradeInDisplay(labels, value, { months, price });
    }
    if (!offered) return TradeInInitialValue;
    const { promoType, discount } = offered;
    const model = hylaOfferDetails?.productFamily?.name;
    const value = { make: currentDeviceMake, model, promoType, discount, isPriced: discount !== undefined };
    return getTradeInDisplay(labels, value, { months, price });
  }, [result, offered, hylaOfferDetails, currentDeviceMake, labels, months, price]);

  const selectedTradeIn = useMemo((): SelectedTradeIn | undefined => {
    if (choice !== "tradeIn" || !result) return undefined;
    return {
      tradeInPrice: result.info.finalDiscount,
      totalDiscount: display.totalDiscount,
      hylaTradeInInfo: { ...result.info, productSKU: newSkuId || result.info.productSKU },
    };
  }, [choice, result, display.totalDiscount, newSkuId]);
  useLayoutEffect(() => {
    latest.current.updateContext?.({ selectedTradeIn, isAnyTradeInOptionSelected: !!choice });
  }, [selectedTradeIn, choice]);

  const onSubmit: OnTradeInSubmit = (
    isFromCurrentDevice,
    _submittedCard,
    brandName,
    modelName,
    capacity,
    tradeInDeviceCondition,
    promoType,
    finalDiscount,
    questions,
    hylaOfferCode,
    modelDetails,
    productSKU,
    legalDetails,
  ) => {
    setResult({
      info: {
        capacity,
        tradeInDeviceCondition,
        questions,
        modelDetails,
        brandName,
        productSKU,
        hylaOfferCode,
        finalDiscount,
      },
      modelName,
      promoType,
      isFromCurrentDevice,
      legalDetails,
    });
    setChoice("tradeIn");
  };

  const shared: TradeInStepParams = {
    newSkuId,
    newProductId,
    promotions: card.promotions,
    flowCode: isNewLine ? TradeInFlowRoot.AAL : TradeInFlowRoot.UpgradeDevice,
    hylaBrands,
    hylaBrandsNames: hylaBrands?.map(({ brandName }) => brandName),
    currency: labels.currency,
    legalDetails: card.legalDetails,
  };

  function open({ routeName, navigationArgs }: Exclude<TradeInInitialRoute, string>) {
    settings.openFlow({
      initialRoute: { routeName, navigationArgs: { ...navigationArgs, ...shared } },
      propsFromParent: {
        labels,
        tradeInInitialDeviceData: { promoType: result?.promoType ?? offered?.promoType },
        onSubmit,
        onDecline: () => setChoice("noThanks"),
      },
    });
  }

  /** Any phone, by its IMEI or from the partner's list. */
  const tradeInDifferentDevice = () =>
    open({
      routeName: TradeInStack.IMEI_PAGE,
      navigationArgs: { submittedCard: TradeInCard.DIFFERENT_DEVICE, isFromCurrentDeviceFlow: false },
    });

  /** The phone that the partner has already made an offer for. */
  function tradeInCurrentDevice({ discount, promoType, hylaOfferCode = "" }: HylaOffer) {
    const modelDetails = hylaOfferDetails?.productFamily ?? {};
    open(
      getDeviceConditionNavigationFSParams(
        labels.currency,
        newSkuId,
        newProductId,
        discount,
        promoType,
        modelDetails,
        currentDeviceMake ?? "",
        hylaOfferCode,
        [],
      ),
    );
  }

  /** The phone in trade, with the answers about it. */
  function reopen({ info, promoType }: FlowResult) {
    const { finalDiscount, modelDetails, brandName, hylaOfferCode, questions } = info;
    const conditions = getDeviceConditionNavigationFSParams(
      labels.currency,
      newSkuId,
      newProductId,
      finalDiscount,
      promoType,
      modelDetails,
      brandName,
      hylaOfferCode,
      questions,
    );
    // A phone that the partner prices later has other questions.
    open(hylaOfferCode ? conditions : { ...conditions, routeName: TradeInStack.QUALIFYING_QUESTIONS_PAGE });
  }

  function chooseTradeIn() {
    if (result && choice !== "tradeIn") return setChoice("tradeIn");
    if (result && settings.keepsAnswers) return reopen(result);
    if (offered && result?.isFromCurrentDevice !== false) return tradeInCurrentDevice(offered);
    tradeInDifferentDevice();
  }

  return {
    labels,
    display,
    choice,
    /** The row names a phone and its value. */
    isFilled: !!result || isPreFilled,
    /** Its offer came with the card: no answer was given yet. */
    isPreFilled,
    hylaTradeInInfo: selectedTradeIn?.hylaTradeInInfo,
    legalDetails: result ? result.legalDetails : card.legalDetails,
    isNewLine,
    chooseTradeIn,
    chooseNoThanks: () => setChoice("noThanks"),
    tradeInDifferentDevice,
    onSubmit,
  };
}

export type TradeInOption = ReturnType<typeof useTradeInOption>;
