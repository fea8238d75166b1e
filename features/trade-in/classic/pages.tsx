/*
 * Holds the screens of the classic trade-in, from picking a brand to agreeing to the result. Each
 * page takes `routeParams`, and most of them pass these to a hook that returns labels, data and
 * handlers; the page lays these out with the parts from `./pieces`. Choices travel from page to
 * page in the route params, while labels and the way out come from `TradeInContext`, which has to
 * stand above them. Where a partner is asked for a price, `PartnersOffer` shows the outcome and
 * `GoOnWithout` offers a way on after an error.
 */
import { PageName } from "@quarvel/core/analytics";
import { BarcodeScannerSheet, DeviceIdField } from "@quarvel/features/buying/device-id";
import {
  ImeiLoaderPage,
  tradeInImeiTestIds as ids,
  imeiText,
  useTradeInIMEI,
} from "@quarvel/features/trade-in/imei";
import {
  formatTipText,
  getQuestionsAndTips,
  type HylaOffer,
  hasTips,
  isQuestionAnsweredYes,
  reportMissedOffer,
  TradeInContext,
  TradeInStack,
  type TradeInStepProps,
  tradeInDeviceSpecTestIds,
  tradeInText,
  useCheckYourDevice,
  useDeviceConditions,
  useOfferRetry,
  useQualifyingQuestions,
  useSelectBrandPage,
  useSelectCapacityPage,
  useSelectModelPage,
  useTradeInPageLoad,
} from "@quarvel/features/trade-in/offers";
import { Page } from "@quarvel/frame/pages/plain-page";
import { PageError } from "@quarvel/frame/pages/skeleton-page/page";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Spacing } from "@quarvel/ui/theme";
import { useContext } from "react";
import { StyleSheet, View } from "react-native";
import {
  CheckYourDeviceQuestions,
  FullWidthButton,
  LinkText,
  MyDevice,
  noLabel,
  QualifyingQuestion,
  TradeInInfoBlock,
  TradeInPrice,
  TradeInSpec,
  yesLabel,
} from "./pieces";

const Title = ({ text }: { text?: string }) => (
  <TextWithStyle accessibilityRole="header" styleName="headingXlBold" text={text} />
);

/**
 * Joins what is known of the phone: "Phone A" and "128 GB" give "Phone A, 128 GB". If one is
 * missing the other stands alone without a comma, and with neither the result is an empty string.
 */
const nameOfDevice = ({ modelDetails, capacityName }: TradeInStepProps["routeParams"]) =>
  [modelDetails?.name, capacityName].filter(Boolean).join(", ");

/** Stands in the footer where the partner didn't answer: the message about that would lie over it on a small phone. */
function GoOnWithout() {
  // Draws nothing where the context has no `onDecline`, so the link appears only if there is
  // something for it to do.
  const { onDecline } = useContext(TradeInContext);
  return onDecline && <LinkText text={tradeInText("tradeInSteps.goOnWithout")} onPress={onDecline} />;
}

/** Leads to how one finds out. */
function HelpSuggestions({ goToNextStep, ...flow }: TradeInStepProps["routeParams"]) {
  // Works out the questions for this model first and draws no link if none of them has tips, so
  // that it doesn't lead to a page without advice. The model goes along because `InfoPage` works
  // out the same questions from it.
  const { labels } = useContext(TradeInContext);
  if (!hasTips(getQuestionsAndTips(labels, flow.modelDetails))) return null;
  return (
    <LinkText
      testID="helpSuggestionsLinkID"
      text={labels?.deviceConditionsTipsLink}
      onPress={() => goToNextStep?.(TradeInStack.INFO_PAGE, { modelDetails: flow.modelDetails })}
    />
  );
}

/**
 * The hook decides which brands there are and where a press leads; the page only connects it to
 * the list. The model page is built the same way.
 */
export function SelectBrandPage(props: TradeInStepProps) {
  const { labels, brands, navigateToSelectAModel } = useSelectBrandPage(props);
  useTradeInPageLoad(PageName.SELECT_BRAND_PAGE, props.routeParams.flowCode);
  return (
    <Page>
      <TradeInSpec
        title={labels?.selectABrand}
        testID={tradeInDeviceSpecTestIds.brandSpecContainer}
        list={brands}
        onItemPress={navigateToSelectAModel}
        notEligibleText={labels?.notEligiblePhone}
      />
    </Page>
  );
}

export function SelectModelPage(props: TradeInStepProps) {
  const { labels, modelsList, navigateToNextScreen } = useSelectModelPage(props);
  useTradeInPageLoad(PageName.SELECT_MODEL_PAGE, props.routeParams.flowCode);
  return (
    <Page>
      <TradeInSpec
        title={labels?.selectAModel}
        testID={tradeInDeviceSpecTestIds.modelSpecContainer}
        list={modelsList}
        onItemPress={navigateToNextScreen}
        notEligibleText={labels?.notEligiblePhoneModel}
      />
    </Page>
  );
}

/**
 * Shows the model's name alone above the list, since the capacity is what is being picked here.
 */
export function SelectCapacityPage(props: TradeInStepProps) {
  // `asked` marks the row that gets the spinner. `TradeInSpec` finds it with `===`, so where
  // entries are objects it has to be the very one from `capacities`, not a copy with the same
  // name.
  const { labels, capacities, setTargetAndGetOffer, asked } = useSelectCapacityPage(props);
  useTradeInPageLoad(PageName.SELECT_CAPACITY_PAGE, props.routeParams.flowCode);
  return (
    <Page>
      <MyDevice deviceSpecification={props.routeParams.modelName} />
      <TradeInSpec
        title={labels?.selectCapacity}
        testID={tradeInDeviceSpecTestIds.capacitySpecContainer}
        list={capacities}
        busy={asked}
        onItemPress={setTargetAndGetOffer}
      />
    </Page>
  );
}

/**
 * Goes through three states in turn: a loader, an error with other ways on, and the form. The hook
 * holds the typed number, the device found for it, the scanner's state and the requests.
 */
export function TradeInIMEIPage(props: TradeInStepProps) {
  // This and the page load hook run before the early returns below, because React needs the same
  // hooks in the same order on each render. A new hook has to go above them too.
  const page = useTradeInIMEI(props);
  const { labels, id, device } = page;
  useTradeInPageLoad(PageName.CHECK_YOUR_DEVICE_PAGE, props.routeParams.flowCode);

  // Comes before the test for labels, so that labels which are still on their way don't show up as
  // a failed load.
  if (page.isLoading) return <ImeiLoaderPage />;
  // The form can't be worded without labels, but the customer isn't stuck: they can load again,
  // choose from the list or, where the context allows it, go on without a trade-in. Below this
  // point `labels` is known to be defined, so the form reads it without `?.`.
  if (!labels)
    return (
      <Page>
        <PageError title={tradeInText("tradeInSteps.imeiNotLoaded")} onRetry={page.reload} />
        <LinkText text={tradeInText("tradeInSteps.chooseFromList")} onPress={page.openRegularFlow} />
        <GoOnWithout />
      </Page>
    );
  // The button opens once there is a `device` and shows a spinner while the hook is asking. The
  // link to the scanner depends on the label for a missing camera permission, so without that text
  // there is no scanning from here. A scanned code goes through `id.change` and so lands in the
  // same `id` that the typed field works on.
  return (
    <Page
      footer={
        <FullWidthButton
          testID={ids.DeviceValidationNextButton}
          buttonText={tradeInText("tradeInSteps.next")}
          isEnable={!!device}
          isBusy={page.isAsking}
          onPress={() => void page.onNextCallHyla()}
        />
      }
    >
      <Title text={imeiText("tradeInImei.title")} />
      <DeviceIdField
        id={id}
        label={imeiText("tradeInImei.imei")}
        testID={ids.ImeiValidationInput}
        iconTestIds={ids}
        onPressToolTip={page.openHelp}
      />
      {device && <MyDevice deviceSpecification={[device.name, device.capacity].filter(Boolean).join(", ")} />}
      <View>
        {labels.missingCameraPermissionText && (
          <LinkText
            testID={ids.ScanImeiBarcodeButton}
            text={labels.scanIMEI}
            onPress={() => void page.showImeiScanModal()}
          />
        )}
        <LinkText
          testID={ids.regularFlowButton}
          text={tradeInText("tradeInSteps.chooseFromList")}
          onPress={page.openRegularFlow}
        />
        <LinkText text={imeiText("tradeInImei.whereIsIt")} onPress={page.openHelp} />
      </View>
      <BarcodeScannerSheet {...page.scan} onScanned={(_field, code) => id.change(code)} />
    </Page>
  );
}

interface PartnersOfferProps extends Pick<TradeInStepProps, "routeParams"> {
  /**
   * The offer whose discount is shown. Without it `TradeInPrice` gets no discount and counts it as
   * 0.
   */
  offer?: HylaOffer;
  /**
   * Decides only whether the block on how the phone is paid for is shown; its discount isn't
   * displayed.
   */
  lastOffer?: HylaOffer;
  error?: Error;
  isAsking: boolean;
}

/** What the partner pays for the phone, and how. */
function PartnersOffer({ offer, lastOffer, error, isAsking, routeParams }: PartnersOfferProps) {
  // Read before the return for an error, so that the hook runs on each render whether or not there
  // is one.
  const { labels } = useContext(TradeInContext);
  // After an error there is no price to speak of. Without this return a missing offer would come
  // out as a discount of 0, and the card would tell the customer that the phone is worth nothing.
  if (error) return null;
  // An offer's own promo type goes first; until there is one, the type from the route words the
  // block and the card.
  const promoType = offer?.promoType ?? routeParams.promoType;
  // True only for an offer that was made and came to nothing: a `lastOffer` with a discount of 0
  // or none hides the block, one with 150 keeps it. With no `lastOffer` at all the block stays,
  // since nothing has been said about the worth yet.
  const isWorthNothing = lastOffer && !lastOffer.discount;
  return (
    <>
      {!isWorthNothing && <TradeInInfoBlock promoType={promoType} />}
      <TradeInPrice
        labels={labels}
        promoType={promoType}
        currency={routeParams.currency}
        tradeInDiscount={offer?.discount}
        isAsking={isAsking}
      />
    </>
  );
}

/** Asks whether a phone is in good condition, which ends the trade-in, or not. */
export function DeviceConditionsPage({ routeParams }: TradeInStepProps) {
  // The whole result is spread into `PartnersOffer` further down, which takes its offer, error and
  // asking state from it. Renaming one of these in the hook changes what the price card gets.
  const page = useDeviceConditions(routeParams);
  const { labels } = page;
  useTradeInPageLoad(PageName.DEVICE_CONDITIONS_PAGE, routeParams.flowCode);
  // Gets the error together with the means to ask again. The footer reacts to the same error with
  // a link of its own, and both buttons stay open, so a failed price doesn't block an answer about
  // the condition.
  useOfferRetry(page.error, page.retry);
  return (
    <Page
      footer={
        <>
          <FullWidthButton buttonText={labels?.deviceConditionYesBtnText} onPress={page.clickOnYes} />
          <FullWidthButton
            isSecondary
            buttonText={labels?.deviceConditionNoBtnText}
            onPress={page.onPressCheckYourDevice}
          />
          {page.error && <GoOnWithout />}
        </>
      }
    >
      <Title text={tradeInText("tradeInSteps.conditionsTitle")} />
      <MyDevice deviceSpecification={nameOfDevice(routeParams)} />
      <View style={styles.conditions}>
        {page.conditions.map(({ condition }) => (
          <TextWithStyle key={condition} styleName="bodyMedium" text={`• ${condition}`} />
        ))}
      </View>
      <HelpSuggestions {...routeParams} />
      <PartnersOffer {...page} routeParams={routeParams} />
      <TextWithStyle styleName="headingSmMedium" text={tradeInText("tradeInSteps.conditionsQuestion")} />
    </Page>
  );
}

/** Asks about each condition by itself; the price follows every answer. */
export function HylaCheckYourDevicePage({ routeParams }: TradeInStepProps) {
  // What isn't named here stays in `page` and reaches `PartnersOffer` through the spread. Taking
  // `offer`, `lastOffer`, `error` or `isAsking` out by name would leave the price card without it.
  const { labels, questionsAndTips, answers, handleAnswerChange, ...page } = useCheckYourDevice(routeParams);
  useTradeInPageLoad(PageName.HYLA_CHECK_YOUR_DEVICE_PAGE, routeParams.flowCode);
  // Hands over `reportMissedOffer` as well, which the conditions page doesn't. The button in the
  // footer waits for `page.offer`; an offer with a discount of 0 is still an object, so it opens
  // the button too.
  useOfferRetry(page.error, page.retry, reportMissedOffer);
  return (
    <Page
      footer={
        <>
          <FullWidthButton buttonText={labels?.doneBtnText} isEnable={!!page.offer} onPress={page.finish} />
          {page.error && <GoOnWithout />}
        </>
      }
    >
      <Title text={tradeInText("tradeInSteps.checkTitle")} />
      <MyDevice deviceSpecification={nameOfDevice(routeParams)} />
      <TextWithStyle styleName="headingSmMedium" text={tradeInText("tradeInSteps.switchOff")} />
      <CheckYourDeviceQuestions
        questionsAndTips={questionsAndTips}
        answers={answers}
        handleToggleChange={handleAnswerChange}
      />
      <HelpSuggestions {...routeParams} />
      <PartnersOffer {...page} routeParams={routeParams} />
    </Page>
  );
}

/** Asks about a phone that the partner prices once it has seen it. */
export function QualifyingQuestionsPage({ routeParams }: TradeInStepProps) {
  // Keeps the answers while the customer goes through the questions. They leave the page only when
  // the button is pressed.
  const { questionsAndTips, answers, handleAnswerChange } = useQualifyingQuestions(routeParams);
  // Takes the function out of the params, so that what goes to the next step is the data alone.
  // The answers are added after the spread and so replace any `deviceConditionAnswers` that `flow`
  // already carries.
  const { goToNextStep, ...flow } = routeParams;
  return (
    <Page
      footer={
        <FullWidthButton
          buttonText={tradeInText("tradeInSteps.next")}
          onPress={() =>
            goToNextStep?.(TradeInStack.NON_HYLA_CHECK_YOUR_DEVICE_PAGE, {
              ...flow,
              deviceConditionAnswers: answers,
            })
          }
        />
      }
    >
      <Title text={tradeInText("tradeInSteps.checkTitle")} />
      <MyDevice deviceSpecification={nameOfDevice(routeParams)} />
      {Object.entries(questionsAndTips).map(([code, { question }], index) => {
        // `handleAnswerChange` gets the question's code but not the answer, so it may be called
        // only for a real change. If `isYes` is true, pressing yes compares true with true and
        // does nothing, while pressing no compares false with true and makes the call. Without the
        // comparison, a repeated press on the same answer would count as a change.
        const isYes = isQuestionAnsweredYes(code, answers);
        return (
          <QualifyingQuestion
            key={code}
            index={index + 1}
            question={question}
            isYes={isYes}
            onAnswer={(answer) => answer !== isYes && handleAnswerChange(code)}
          />
        );
      })}
      <HelpSuggestions {...routeParams} />
    </Page>
  );
}

/** What happens with such a phone, before the customer agrees. */
export function NonHylaCheckYourDevicePage({ routeParams }: TradeInStepProps) {
  // Calls the same hook as the questions page, this time with the answers in the params, and only
  // reads them back. An answer counts as yes when its `skuCode` is exactly "Y"; anything else is
  // shown as no.
  const { labels, questionsAndTips, answers, finish } = useQualifyingQuestions(routeParams);
  useTradeInPageLoad(PageName.NON_HYLA_CHECK_YOUR_DEVICE_PAGE, routeParams.flowCode);
  return (
    <Page footer={<FullWidthButton buttonText={labels?.doneBtnText} onPress={finish} />}>
      <Title text={tradeInText("tradeInSteps.pricedLater")} />
      <TextWithStyle styleName="bodyMedium" text={tradeInText("tradeInSteps.pricedLaterHint")} />
      <MyDevice deviceSpecification={nameOfDevice(routeParams)} />
      <View style={styles.conditions}>
        {answers.map(({ questionCode, skuCode }) => (
          <TextWithStyle
            key={questionCode}
            styleName="bodyMedium"
            text={`${questionsAndTips[questionCode]?.question} ${skuCode === "Y" ? yesLabel() : noLabel()}`}
          />
        ))}
      </View>
    </Page>
  );
}

/** How to find out how a phone stands. */
export function InfoPage({ routeParams }: TradeInStepProps) {
  // Takes the labels straight from the context and works out the questions itself, as there is
  // nothing to answer here. A question without tips falls back to an empty list and shows its
  // heading alone. Each tip's text is also its key, so the tips of one question have to differ.
  const { labels } = useContext(TradeInContext);
  useTradeInPageLoad(PageName.INSPECTION_TIPS, routeParams.flowCode);
  return (
    <Page>
      <View testID="infoPageID" style={styles.tips}>
        <Title text={tradeInText("tradeInSteps.tipsTitle")} />
        {Object.entries(getQuestionsAndTips(labels, routeParams.modelDetails)).map(
          ([code, { question, tips = [] }]) => (
            <View key={code} style={styles.conditions}>
              <TextWithStyle styleName="headingSmMedium" text={question} />
              {tips.map((tip) => (
                <TextWithStyle key={tip} styleName="bodyMedium" text={formatTipText(tip)} />
              ))}
            </View>
          ),
        )}
      </View>
    </Page>
  );
}

/**
 * `conditions` spaces the lines on three pages: the conditions, the answers read back and the tips
 * under a question. A change to it shows on all of them.
 */
const styles = StyleSheet.create({ conditions: { gap: Spacing.XS }, tips: { gap: Spacing.L } });
