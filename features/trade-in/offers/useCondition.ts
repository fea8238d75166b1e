/*
 * Settles a phone's condition and hands the trade-in to the context's onSubmit.
 * useDeviceConditions looks up the price of a phone without faults, and either submits it or
 * passes it on as step parameters to the page of single questions. There useCheckYourDevice prices
 * the answers as they change, while useQualifyingQuestions asks for no price. All three submit
 * through useResult, and an offer counts just for the condition that it was asked for.
 */
import { PageName } from "@quarvel/core/analytics";
import { TimeInMs } from "@quarvel/core/utils/pure";
import { PopupModalContext } from "@quarvel/ui/library/popup";
import { useContext, useEffect, useRef, useState } from "react";
import { beginAnswers, conditionOf, DEFAULT_ANSWERS, flipAnswer, getQuestionsAndTips } from "./answers";
import { TradeInCard, TradeInDeviceCondition, TradeInStack } from "./names";
import {
  analyticDeviceConditionsPageUrl,
  analyticHylaCheckYourDevicePageUrl,
  destinationOf,
  linkClickOnContinue,
  linkClickOnLink,
} from "./reports";
import { TradeInContext } from "./TradeInContext";
import { OFFER_TIMEOUT_MS } from "./target";
import { text } from "./texts";
import type { ConditionAnswer, HylaOffer, TradeInStepProps } from "./types";
import { useHylaOffer } from "./useHylaOffer";

type RouteParams = TradeInStepProps["routeParams"];

/** Hands the phone, its condition and its price over to the card that began the trade-in. */
function useResult(params: RouteParams) {
  const { onSubmit } = useContext(TradeInContext);
  const { modelDetails = {} } = params;
  // The arguments go by position, so their order has to match onSubmit's. Without an offer the
  // discount is 0 and the code is empty, while promoType stays undefined.
  return (offer: HylaOffer | undefined, answers: ConditionAnswer[]) =>
    onSubmit?.(
      params.isFromCurrentDeviceFlow ?? false,
      params.submittedCard ?? TradeInCard.DIFFERENT_DEVICE,
      params.brandName ?? "",
      modelDetails.name ?? "",
      params.capacityName ?? "",
      conditionOf(answers),
      offer?.promoType,
      offer?.discount ?? 0,
      answers,
      offer?.hylaOfferCode ?? "",
      modelDetails,
      params.newSkuId ?? "",
      params.legalDetails,
    );
}

/** An offer that came along, if it is for a phone without faults. */
const wholeOffer = ({ offerCode, tradeInDiscount, promoType, deviceConditionAnswers }: RouteParams) =>
  offerCode && !deviceConditionAnswers?.length
    ? { hylaOfferCode: offerCode, discount: tradeInDiscount, promoType }
    : undefined;

/** The page that asks whether a phone is in good condition. */
export function useDeviceConditions(params: RouteParams) {
  const { labels } = useContext(TradeInContext);
  const [selectedItem, setSelectedItem] = useState<string>();
  const submit = useResult(params);
  // Answers given earlier rule out the offer that came along, since its price may be that of a
  // phone with faults; the partner is then asked.
  const known = wholeOffer(params);
  const { offer, ...lookUp } = useHylaOffer(params, { condition: "whole", known, timeOut: OFFER_TIMEOUT_MS });
  const { isAsking, retry } = lookUp;
  /** The customer has said yes before the price was there. */
  const isWaiting = useRef(false);

  // biome-ignore lint/correctness/useExhaustiveDependencies: once the partner has answered
  useEffect(() => {
    // Acts when a look-up ends while a yes is waiting. The flag is cleared first, so that one yes
    // submits once. After an error there is no offer, and the selection is cleared instead.
    if (isAsking || !isWaiting.current) return;
    isWaiting.current = false;
    if (offer) submit(offer, DEFAULT_ANSWERS);
    else setSelectedItem(undefined);
  }, [isAsking]);

  const report = (label: string | undefined, destinationUrl: string) =>
    linkClickOnLink(label, destinationUrl, analyticDeviceConditionsPageUrl, PageName.DEVICE_CONDITIONS_PAGE);

  function clickOnYes() {
    const label = labels?.deviceConditionYesBtnText;
    setSelectedItem(label);
    report(label, destinationOf(params.flowCode));
    if (offer) return submit(offer, DEFAULT_ANSWERS);
    // Set before retry(), so that the effect finds the yes when the look-up ends. One that is
    // already running is left to finish.
    isWaiting.current = true;
    if (!isAsking) retry();
  }

  function onPressCheckYourDevice() {
    const label = labels?.deviceConditionNoBtnText;
    // Takes back an earlier yes: a price that arrives later must not submit the phone as
    // faultless.
    isWaiting.current = false;
    setSelectedItem(label);
    report(label, analyticHylaCheckYourDevicePageUrl);
    const { goToNextStep, ...rest } = params;
    // While the price is unknown, undefined replaces tradeInDiscount and offerCode, so the next
    // page's wholeOffer finds nothing and that page asks for itself.
    goToNextStep?.(TradeInStack.HYLA_CHECK_YOUR_DEVICE_PAGE, {
      ...rest,
      modelName: params.modelDetails?.name,
      promoType: offer?.promoType ?? params.promoType,
      tradeInDiscount: offer?.discount,
      offerCode: offer?.hylaOfferCode,
    });
  }

  const questions = Object.values(getQuestionsAndTips(labels, params.modelDetails));
  return {
    labels,
    /** The next page asks about each of them by itself. */
    conditions: questions.flatMap(({ question }) => (question ? [{ condition: question }] : [])),
    offer,
    ...lookUp,
    selectedItem,
    clickOnYes,
    onPressCheckYourDevice,
  };
}

function useAnswers({ modelDetails, deviceConditionAnswers }: RouteParams) {
  const { labels } = useContext(TradeInContext);
  const questionsAndTips = getQuestionsAndTips(labels, modelDetails);
  // Begun once, on the first render. The state keeps the same array until an answer changes, and
  // useHylaOffer relies on that: it compares conditions by identity.
  const [answers, setAnswers] = useState(() => beginAnswers(questionsAndTips, deviceConditionAnswers));
  const handleAnswerChange = (code: string) => setAnswers((before) => flipAnswer(before, code));
  return { labels, questionsAndTips, answers, handleAnswerChange };
}

const GET_HYLA_OFFER_DETAILS_TIMEOUT = 10 * TimeInMs.SECOND;

/** The page that asks about each condition, and shows what the phone is worth after every answer. */
export function useCheckYourDevice(params: RouteParams) {
  const questions = useAnswers(params);
  const { labels, answers } = questions;
  const submit = useResult(params);
  const { toggleWarningModal } = useContext(PopupModalContext);
  // An offer that came along belongs to the answers of the first render and shows without a
  // request. A changed answer makes it stale and starts a half-second timer, which the next change
  // starts over.
  const { offer, ...lookUp } = useHylaOffer(params, {
    condition: answers,
    known: wholeOffer(params),
    timeOut: GET_HYLA_OFFER_DETAILS_TIMEOUT,
    delayMs: TimeInMs.HALF_SECOND,
  });

  /** Whoever comes here has said that not all of it is true. */
  function finish() {
    // There is no offer while the partner is being asked or after it has failed, and nothing may
    // be submitted then.
    if (!offer) return;
    if (conditionOf(answers) === TradeInDeviceCondition.BAD_CONDITION) return handOver(offer);
    toggleWarningModal({
      titleText: text("tradeInSteps.allTrue"),
      descriptionText: text("tradeInSteps.allTrueHint"),
      btnText: text("tradeInSteps.allTrueYes"),
      secondBtnText: text("tradeInSteps.allTrueNo"),
      // Submits the offer and the answers as they stood when the modal was opened.
      onBtnPress: () => handOver(offer),
    });
  }

  function handOver(offer: HylaOffer) {
    linkClickOnContinue(
      labels?.doneBtnText,
      destinationOf(params.flowCode),
      analyticHylaCheckYourDevicePageUrl,
      PageName.HYLA_CHECK_YOUR_DEVICE_PAGE,
    );
    submit(offer, answers);
  }

  return { ...questions, offer, ...lookUp, finish };
}

/** The questions about a phone that the partner prices once it has seen it. */
export function useQualifyingQuestions(params: RouteParams) {
  const questions = useAnswers(params);
  const { labels, answers } = questions;
  const submit = useResult(params);

  function finish() {
    linkClickOnContinue(
      labels?.doneBtnText,
      destinationOf(params.flowCode),
      analyticHylaCheckYourDevicePageUrl,
      PageName.NON_HYLA_CHECK_YOUR_DEVICE_PAGE,
    );
    // With no offer, useResult passes a discount of 0 and an empty code beside the answers.
    submit(undefined, answers);
  }

  return { ...questions, finish };
}
