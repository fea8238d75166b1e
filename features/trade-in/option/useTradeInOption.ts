import {
  type HylaBrand,
  type HylaOffer,
  type HylaOfferDetails,
  type OnTradeInSubmit,
  TradeInCard,
  type TradeInFlowParams,
  TradeInFlowRoot,
  type TradeInInitialRoute,
  type TradeInLabels,
  type TradeInLegalDetails,
  TradeInStack,
  type TradeInStepParams,
  tradeInLabelsOver,
} from "@quarvel/features/trade-in/offers";
import {
  createSkeletonSelector,
  useSkeletonSelector,
  useUpdateSkeletonState,
} from "@quarvel/frame/pages/skeleton-page/context";
import { useLayoutEffect, useMemo } from "react";
import { text } from "./texts";
import {
  getDeviceConditionNavigationFSParams,
  getTradeInDisplay,
  type PhoneInTrade,
  type SelectedTradeIn,
  TradeInInitialValue,
  type TradeInPageValues,
  tradeInChoiceOf,
} from "./tradeInOption";
import { useValuation } from "./useValuation";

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
  /** What the line goes on paying for the phone that it has now, unless that one is handed in. */
  stillToPay?: string;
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
}

interface NoteFacts {
  isValued: boolean;
  hasFailed: boolean;
  hylaOfferCode: string;
}

const selectTradeInChoice = createSkeletonSelector((state) => tradeInChoiceOf(state));
const selectPhoneInTrade = createSkeletonSelector((state) => (state as TradeInPageValues).phoneInTrade);

/** The choice whether a phone is handed in for the new one, for every card that offers it. */
export function useTradeInOption(settings: TradeInOptionSettings) {
  const { card = {}, currentDeviceMake, newSkuId = "", newProductId, isNewLine = false } = settings;
  const { hylaOfferDetails, hylaBrands } = card;
  const labels = useMemo(() => tradeInLabelsOver(card.labels), [card.labels]);
  const { price, months } = settings;
  const share: (values: TradeInPageValues) => void = useUpdateSkeletonState();
  const choice = useSkeletonSelector(selectTradeInChoice);
  const phone = useSkeletonSelector(selectPhoneInTrade);
  const setChoice = (tradeInChoice: TradeInPageValues["tradeInChoice"]) => share({ tradeInChoice });

  const offered = isNewLine || price === undefined ? undefined : hylaOfferDetails?.promotions?.[0];
  const isPreFilled = !phone && !!offered;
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
  const valuation = useValuation(phone, shared, (phoneInTrade) => share({ phoneInTrade }));
  const { isValued, hasFailed } = valuation;

  const display = useMemo(() => {
    if (phone) {
      const { brandName: make, finalDiscount: discount, hylaOfferCode } = phone.info;
      const { modelName: model, promoType } = phone;
      const note = noteOn({ isValued, hasFailed, hylaOfferCode });
      return getTradeInDisplay(labels, { make, model, promoType, discount, note }, { months, price });
    }
    if (!offered) return TradeInInitialValue;
    const { promoType, discount } = offered;
    const model = hylaOfferDetails?.productFamily?.name;
    const note = discount === undefined ? text("tradeInOption.pricedLater") : undefined;
    const value = { make: currentDeviceMake, model, promoType, discount, note };
    return getTradeInDisplay(labels, value, { months, price });
  }, [phone, isValued, hasFailed, offered, hylaOfferDetails, currentDeviceMake, labels, months, price]);

  const selectedTradeIn = useMemo((): SelectedTradeIn | undefined => {
    if (choice !== "tradeIn" || !phone || !isValued) return undefined;
    return {
      tradeInPrice: phone.info.finalDiscount,
      totalDiscount: display.totalDiscount,
      hylaTradeInInfo: { ...phone.info, productSKU: newSkuId || phone.info.productSKU },
    };
  }, [choice, phone, isValued, display.totalDiscount, newSkuId]);
  useLayoutEffect(
    () => share({ selectedTradeIn, isAnyTradeInOptionSelected: !!choice }),
    [selectedTradeIn, choice, share],
  );
  useLayoutEffect(() => {
    share({ isTradeInOffered: true });
    // Nothing is ordered at a value that nobody looks after.
    return () => share({ isTradeInOffered: false, selectedTradeIn: undefined });
  }, [share]);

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
    share({
      phoneInTrade: {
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
        valuedFor: newProductId,
      },
      tradeInChoice: "tradeIn",
    });
  };

  function open({ routeName, navigationArgs }: Exclude<TradeInInitialRoute, string>) {
    settings.openFlow({
      initialRoute: { routeName, navigationArgs: { ...navigationArgs, ...shared } },
      propsFromParent: {
        labels,
        tradeInInitialDeviceData: { promoType: phone?.promoType ?? offered?.promoType },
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
  function reopen({ info, promoType }: PhoneInTrade) {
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
    if (hasFailed) valuation.retry();
    if (phone && (choice !== "tradeIn" || hasFailed)) return setChoice("tradeIn");
    if (phone && settings.keepsAnswers) return reopen(phone);
    if (offered && phone?.isFromCurrentDevice !== false) return tradeInCurrentDevice(offered);
    tradeInDifferentDevice();
  }

  const isOwnPhone = phone?.modelName === hylaOfferDetails?.productFamily?.name;
  const endsPayments = isOwnPhone && !!phone?.info.hylaOfferCode && phone.info.finalDiscount > 0;

  return {
    labels,
    display,
    stillToPay: card.stillToPay,
    /** The same where another phone is handed in, or this one brings nothing. */
    stillToPayWithTradeIn: phone && isValued && !endsPayments ? card.stillToPay : undefined,
    choice,
    /** The row names a phone and its value. */
    isFilled: !!phone || isPreFilled,
    /** Its offer came with the card: no answer was given yet. */
    isPreFilled,
    hylaTradeInInfo: selectedTradeIn?.hylaTradeInInfo,
    legalDetails: phone ? phone.legalDetails : card.legalDetails,
    isNewLine,
    chooseTradeIn,
    chooseNoThanks: () => setChoice("noThanks"),
    tradeInDifferentDevice,
    onSubmit,
  };
}

/** What the row says in the place of a value. */
function noteOn({ isValued, hasFailed, hylaOfferCode }: NoteFacts): string | undefined {
  if (!isValued) return text(hasFailed ? "tradeInOption.notValued" : "tradeInOption.valuing");
  return hylaOfferCode ? undefined : text("tradeInOption.pricedLater");
}

export type TradeInOption = ReturnType<typeof useTradeInOption>;
