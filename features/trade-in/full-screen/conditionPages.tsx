/*
 * Draws the pages that ask about a phone's condition: as a whole, point by point, or point by
 * point without a price. Each page hands its route params to a hook from the offers module, which
 * supplies the answers and the actions; the pages lay these out in a TradeInPage and pass presses
 * back. Where there is an offer, it flows into HylaOfferCards, and its own promo type goes before
 * that of the route.
 */
import { PageName } from "@quarvel/core/analytics";
import {
  getQuestionsAndTips,
  hasTips,
  inspectionTipsLoad,
  TradeInContext,
  type TradeInLabels,
  TradeInStack,
  type TradeInStepProps,
  tradeInText,
  useCheckYourDevice,
  useDeviceConditions,
  useQualifyingQuestions,
  useTradeInPageLoad,
} from "@quarvel/features/trade-in/offers";
import { Button } from "@quarvel/ui/design-system/button";
import { InlineMessage } from "@quarvel/ui/design-system/message";
import { Space } from "@quarvel/ui/design-system/tokens";
import { ChoiceCard, Words } from "@quarvel/ui/page-pieces";
import { useContext } from "react";
import { StyleSheet, View } from "react-native";
import { HylaOfferCards } from "./offerCards";
import { TradeInPage, tradeInV2TestIds } from "./parts";
import { CheckYourDeviceQuestionsFS } from "./questions";
import { TipsWithLink } from "./tips";

/** "Lumo 10, 128GB" */
const nameOfDevice = ({ modelDetails, capacityName }: TradeInStepProps["routeParams"]) =>
  [modelDetails?.name, capacityName].filter(Boolean).join(", ");

/**
 * Offers the link only if the labels hold tips for the route's model. The sheet behind the link
 * takes its model from the store instead, so the two must stand for the same phone.
 */
function Tips({ modelDetails, flowCode }: TradeInStepProps["routeParams"]) {
  // Read before the early return, since React needs the same hooks in the same order on every
  // render.
  const { labels } = useContext(TradeInContext);
  if (!hasTips(getQuestionsAndTips(labels, modelDetails))) return null;
  return (
    <TipsWithLink
      tipsText={tradeInText("tradeInSteps.tipsText")}
      linkText={labels?.deviceConditionsTipsLink}
      title={tradeInText("tradeInSteps.tipsTitle")}
      pageLoad={inspectionTipsLoad(flowCode)}
    />
  );
}

/** Asks whether a phone is in good condition, which ends the trade-in, or not. */
export function DeviceConditionsFSPage({ routeParams }: TradeInStepProps) {
  // The offer, the chosen answer and the actions all live in this hook; the page keeps no state of
  // its own.
  const page = useDeviceConditions(routeParams);
  const { labels, offer } = page;
  useTradeInPageLoad(PageName.DEVICE_CONDITIONS_PAGE, routeParams.flowCode);
  return (
    <TradeInPage
      step={TradeInStack.DEVICE_CONDITIONS_PAGE}
      title={tradeInText("tradeInSteps.conditionsTitle")}
      device={nameOfDevice(routeParams)}
    >
      <HylaOfferCards
        errorMessage={page.error}
        finalPromo={offer?.promoType ?? routeParams.promoType}
        finalDiscount={offer?.discount}
        currency={routeParams.currency}
        onRetry={page.retry}
        loading={page.isAsking}
      />
      <ConditionList items={page.conditions} />
      <Tips {...routeParams} />
      <Words isTitle styleName="headingSmMedium" text={tradeInText("tradeInSteps.conditionsQuestion")} />
      <DeviceConditionButtons
        labels={labels}
        selectedItem={page.selectedItem}
        onYesPress={page.clickOnYes}
        onNoPress={page.onPressCheckYourDevice}
      />
    </TradeInPage>
  );
}

/**
 * Numbers start at 1, so the item at index 0 reads "1. " and then its text. The text is the key
 * too, so no condition may occur twice.
 */
export const ConditionList = ({ items }: { items: { condition: string }[] }) => (
  <View style={styles.conditions}>
    {items.map(({ condition }, index) => (
      <Words
        key={condition}
        styleName="bodyBaseRegular"
        color="textBody"
        text={`${index + 1}. ${condition}`}
      />
    ))}
  </View>
);

interface DeviceConditionButtonsProps {
  labels?: TradeInLabels;
  /** The text of the one that was pressed. */
  selectedItem?: string;
  onYesPress: () => void;
  onNoPress: () => void;
}

/**
 * The chosen card is found by its text and not by an id, so the two labels must differ, or one
 * press would mark both cards.
 */
export function DeviceConditionButtons({
  labels,
  selectedItem,
  onYesPress,
  onNoPress,
}: DeviceConditionButtonsProps) {
  const choices = [
    { id: "deviceConditionYesBtnId", label: labels?.deviceConditionYesBtnText, onPress: onYesPress },
    { id: "deviceConditionNoBtnId", label: labels?.deviceConditionNoBtnText, onPress: onNoPress },
  ];
  // The check for a label matters before the labels are there: a missing label and a missing
  // selectedItem would otherwise match as undefined === undefined, and both cards would look
  // chosen with nothing pressed.
  return (
    <View accessibilityRole="radiogroup" style={styles.buttons}>
      {choices.map(({ id, label, onPress }) => (
        <ChoiceCard key={id} testID={id} isChosen={!!label && label === selectedItem} onPress={onPress}>
          <Words styleName="headingSmMedium" text={label} />
        </ChoiceCard>
      ))}
    </View>
  );
}

/** Asks about each condition by itself; the price follows every answer. */
export function CheckYourDeviceFSPage({ routeParams }: TradeInStepProps) {
  // The rest pattern leaves the offer and its error, retry, isAsking and finish in page.
  const { labels, questionsAndTips, answers, handleAnswerChange, ...page } = useCheckYourDevice(routeParams);
  const { offer } = page;
  useTradeInPageLoad(PageName.HYLA_CHECK_YOUR_DEVICE_PAGE, routeParams.flowCode);
  // The footer's button stays disabled as long as the hook has no offer, so finish cannot be
  // pressed without one. The cards need not wait for it: with no offer yet and REWARD_CARD in the
  // route params, they already use the reward card's wording.
  return (
    <TradeInPage
      step={TradeInStack.HYLA_CHECK_YOUR_DEVICE_PAGE}
      title={tradeInText("tradeInSteps.checkTitle")}
      device={nameOfDevice(routeParams)}
      subtitle={tradeInText("tradeInSteps.answerQuestions")}
      footer={
        <TradeInContinueButton doneLabel={labels?.doneBtnText} loading={!offer} onContinue={page.finish} />
      }
    >
      <Words styleName="headingSmMedium" text={tradeInText("tradeInSteps.switchOff")} />
      <CheckYourDeviceQuestionsFS
        questionsAndTips={questionsAndTips}
        answers={answers}
        handleAnswerChange={handleAnswerChange}
      />
      <Tips {...routeParams} />
      <HylaOfferCards
        errorMessage={page.error}
        finalPromo={offer?.promoType ?? routeParams.promoType}
        finalDiscount={offer?.discount}
        currency={routeParams.currency}
        onRetry={page.retry}
        loading={page.isAsking}
      />
    </TradeInPage>
  );
}

/** The same for a phone that the partner prices once it has seen it. */
export function QualifyingQuestionsFSPage({ routeParams }: TradeInStepProps) {
  // This hook is asked for no offer, error or retry. Hence the page has no offer cards, and its
  // continue button gets no loading and can be pressed from the start.
  const { labels, questionsAndTips, answers, handleAnswerChange, finish } =
    useQualifyingQuestions(routeParams);
  // The page name for the report differs from the step's key below: this one goes to analytics,
  // the other sets the progress bar.
  useTradeInPageLoad(PageName.NON_HYLA_CHECK_YOUR_DEVICE_PAGE, routeParams.flowCode);
  return (
    <TradeInPage
      step={TradeInStack.QUALIFYING_QUESTIONS_PAGE}
      title={tradeInText("tradeInSteps.checkTitle")}
      device={nameOfDevice(routeParams)}
      subtitle={tradeInText("tradeInSteps.answerQuestions")}
      footer={<TradeInContinueButton doneLabel={labels?.doneBtnText} onContinue={finish} />}
    >
      <InlineMessage
        showBackplate
        preset="informative"
        header={tradeInText("tradeInSteps.pricedLater")}
        message={tradeInText("tradeInSteps.pricedLaterHint")}
      />
      <CheckYourDeviceQuestionsFS
        questionsAndTips={questionsAndTips}
        answers={answers}
        handleAnswerChange={handleAnswerChange}
      />
      <Tips {...routeParams} />
    </TradeInPage>
  );
}

interface TradeInContinueButtonProps {
  doneLabel?: string;
  /** Nothing can be agreed on before there is a price. */
  loading?: boolean;
  onContinue: () => void;
}

/**
 * Here loading does no more than disable the button; no spinner is drawn. Left out, it is
 * undefined and the button stays enabled.
 */
export const TradeInContinueButton = ({ doneLabel, loading, onContinue }: TradeInContinueButtonProps) => (
  <Button
    testID={tradeInV2TestIds.continueButton}
    label={doneLabel}
    disabled={loading}
    onPress={onContinue}
  />
);

const styles = StyleSheet.create({
  conditions: { gap: Space.xs },
  buttons: { gap: Space.xs },
});
