/*
 * Supplies the parts that the classic pages are put together from: buttons, links, lists,
 * questions and the price card. Most of them take what they show and what a press does as props
 * and keep no state; `TradeInInfoBlock` also reads the context to find out what has been said
 * before. Answers aren't stored here either: the two question parts report a press, and the page's
 * hook decides what becomes of it. The yes and no labels are shared with the pages, so an answer
 * reads the same wherever it is shown.
 */
import { translate } from "@quarvel/core/i18n";
import { getGeneratedTestID } from "@quarvel/core/utils/pure";
import {
  type ConditionAnswer,
  getIndexedItemTextCard,
  getPrice,
  isQuestionAnsweredYes,
  PromoType,
  type QuestionsAndTips,
  TradeInContext,
  type TradeInLabels,
  tradeInDeviceSpecTestIds,
  tradeInText,
} from "@quarvel/features/trade-in/offers";
import { LoadingIndicator } from "@quarvel/ui/design-system/animation";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { TextWideCard, WideCardListPicker } from "@quarvel/ui/library/choice/wide";
import { InfoBlock } from "@quarvel/ui/library/info-block";
import { Toggle } from "@quarvel/ui/library/inputs/toggle";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Touchable } from "@quarvel/ui/library/touchable";
import { BorderRadius, Spacing, useColors } from "@quarvel/ui/theme";
import { useContext } from "react";
import { Pressable, StyleSheet, View } from "react-native";

/**
 * Both labels are functions rather than constants, so that the text is looked up when something is
 * drawn and not once when the module loads.
 */
export const yesLabel = () => translate("genericTexts.yesLabel");
export const noLabel = () => translate("genericTexts.noLabel");

/** Names the phone that a step is about. */
export function MyDevice({ deviceSpecification }: { deviceSpecification?: string }) {
  const { GRAY_600 } = useColors();
  return (
    <View style={[styles.device, { borderColor: GRAY_600 }]}>
      <TextWithStyle
        styleName="headingSmMedium"
        text={deviceSpecification}
        customStyle={[styles.centred, { color: GRAY_600 }]}
      />
    </View>
  );
}

interface FullWidthButtonProps {
  buttonText?: string;
  onPress: () => void;
  /**
   * True when left out. False turns the button grey and blocks presses.
   */
  isEnable?: boolean;
  /**
   * Blocks presses as well and puts a spinner in place of the words. The accessibility label keeps
   * the text, so the button still has a name while it waits.
   */
  isBusy?: boolean;
  /** The other way on. */
  isSecondary?: boolean;
  testID?: string;
}

export function FullWidthButton({
  buttonText,
  onPress,
  isEnable = true,
  isBusy = false,
  isSecondary = false,
  testID = getGeneratedTestID("full_width_button_id", "common"),
}: FullWidthButtonProps) {
  const { BLUE, GRAY_600, WHITE } = useColors();
  // Follows `isEnable` alone, so a busy button keeps its blue although it can't be pressed. For a
  // secondary button this colour goes to the border and the words, and the background is left out;
  // otherwise the words are white on it.
  const fill = isEnable ? BLUE : GRAY_600;
  return (
    <Touchable
      testID={testID}
      accessibilityRole="button"
      accessibilityLabel={buttonText}
      disabled={!isEnable || isBusy}
      onPress={onPress}
      style={[styles.button, { borderColor: fill }, !isSecondary && { backgroundColor: fill }]}
    >
      {isBusy ? (
        <LoadingIndicator variation="spinner" />
      ) : (
        <TextWithStyle
          testID={getGeneratedTestID("full_width_button_text_id", "common")}
          styleName="bodyMedium"
          text={buttonText}
          customStyle={{ color: isSecondary ? fill : WHITE }}
        />
      )}
    </Touchable>
  );
}

export function LinkText({ text, onPress, testID }: { text?: string; onPress: () => void; testID?: string }) {
  // Marks the text as something to press; the link role says the same to a screen reader.
  const { BLUE } = useColors();
  return (
    <TextWithStyle
      testID={testID}
      accessibilityRole="link"
      accessibilityLabel={text}
      styleName="bodySmMedium"
      text={text}
      onPress={onPress}
      customStyle={[styles.link, { color: BLUE }]}
    />
  );
}

/**
 * An entry is either a plain string or an object with a `name`. The type parameter ties `list`,
 * `onItemPress` and `busy` together, so a list of models can't be paired with a handler for
 * brands.
 */
interface TradeInSpecProps<Entry> {
  title?: string;
  testID: string;
  /**
   * When empty, a notice takes the place of the rows; the title and `notEligibleText` stay around
   * it.
   */
  list: Entry[];
  /**
   * Gets the entry as it stands in `list`, not just its name, so the caller needn't look it up
   * again.
   */
  onItemPress: (entry: Entry) => void;
  notEligibleText?: string;
  /** The entry that is being asked about. */
  busy?: Entry;
}

/** A list of brands, models or capacities. */
export function TradeInSpec<Entry extends string | { name: string }>({
  title,
  testID,
  list,
  onItemPress,
  notEligibleText,
  busy,
}: TradeInSpecProps<Entry>) {
  const { GRAY_300, FLOATING_CARD } = useColors();
  return (
    <View testID={testID} style={styles.list}>
      <TextWithStyle accessibilityRole="header" styleName="headingXlBold" text={title} />
      {list.length === 0 && (
        <InfoBlock
          withAnimation={false}
          title={tradeInText("tradeInSteps.noPhones")}
          text={tradeInText("tradeInSteps.noPhonesHint")}
        />
      )}
      {list.map((entry, index) => {
        // What the row shows and also its key, so the names within one list have to differ. The
        // spinner goes by the entry itself: with `busy` undefined no row has one. It is only a
        // sign and disables no row.
        const name = typeof entry === "string" ? entry : entry.name;
        return (
          <Pressable
            key={name}
            testID={getIndexedItemTextCard(index)}
            accessibilityRole="button"
            onPress={() => onItemPress(entry)}
            style={[styles.entry, { borderColor: GRAY_300, backgroundColor: FLOATING_CARD }]}
          >
            <TextWithStyle styleName="bodyMedium" text={name} />
            {entry === busy && <LoadingIndicator variation="spinner" />}
          </Pressable>
        );
      })}
      <TextWithStyle
        testID={tradeInDeviceSpecTestIds.notEligibleItemText}
        styleName="bodySmRegular"
        text={notEligibleText}
      />
    </View>
  );
}

interface CheckYourDeviceQuestionsProps {
  questionsAndTips: QuestionsAndTips;
  answers: ConditionAnswer[];
  /**
   * Learns which question was touched but not where the switch now stands, so the handler has to
   * derive the new answer from the present one.
   */
  handleToggleChange: (questionCode: string) => void;
}

export const CheckYourDeviceQuestions = ({
  questionsAndTips,
  answers,
  handleToggleChange,
}: CheckYourDeviceQuestionsProps) => (
  <View style={styles.list}>
    {Object.entries(questionsAndTips).map(([code, { question }]) => {
      // The switch and its label both come from `answers`, so they change only once the handler's
      // result comes back through the props.
      const isYes = isQuestionAnsweredYes(code, answers);
      return (
        <View key={code} style={styles.question}>
          <TextWithStyle styleName="bodyMedium" text={question} customStyle={styles.words} />
          <Toggle
            testID={tradeInDeviceSpecTestIds.questionToggle}
            accessibilityLabel={question}
            label={isYes ? yesLabel() : noLabel()}
            isSwitchOn={isYes}
            onValueChange={() => handleToggleChange(code)}
          />
        </View>
      );
    })}
  </View>
);

interface QualifyingQuestionProps {
  question?: string;
  /** Its number. */
  index: number;
  /**
   * Sets the picker's first selection; it isn't passed on as a current value.
   */
  isYes: boolean;
  /**
   * Gets the chosen answer, which isn't a promise that it differs from the one before. The
   * questions page compares the two before it acts.
   */
  onAnswer: (isYes: boolean) => void;
}

/**
 * The order of the two cards carries the meaning: 0 is yes and 1 is no, both in `initialSelection`
 * and in `onChildSelection`. Swapping the cards means changing both, or each answer would be taken
 * for its opposite.
 */
export const QualifyingQuestion = ({ question, index, isYes, onAnswer }: QualifyingQuestionProps) => (
  <View>
    <TextWithStyle styleName="bodyMedium" text={`${index}. ${question}`} customStyle={styles.numbered} />
    <WideCardListPicker
      initialSelection={isYes ? 0 : 1}
      onChildSelection={(chosen) => onAnswer(chosen === 0)}
      listPickerCustomStyle={styles.answers}
    >
      <TextWideCard text={yesLabel()} customStyle={styles.words} textContainerCustomStyle={styles.answer} />
      <TextWideCard text={noLabel()} customStyle={styles.words} textContainerCustomStyle={styles.answer} />
    </WideCardListPicker>
  </View>
);

/** How the phone is paid for, unless the page before has said so already. */
export function TradeInInfoBlock({ promoType }: { promoType?: PromoType }) {
  const { labels, tradeInInitialDeviceData } = useContext(TradeInContext);
  const { BLUE, FLOATING_CARD, GRAY_200 } = useColors();
  const told = tradeInInitialDeviceData?.promoType;
  // Both types have to be known and equal for the block to go. If neither is known they are equal
  // too, and the test for `told` keeps the block in that case. If the type has changed since the
  // page before, the block appears with the new terms.
  if (told && told === promoType) return null;
  // Any other type, and none at all, gets the text for bill credit without the legal text.
  const isRewardCard = promoType === PromoType.REWARD_CARD;
  return (
    <InfoBlock
      withAnimation={false}
      icon={<MyQuarvelIcons.InformationCircle size={24} color={BLUE} />}
      text={isRewardCard ? labels?.infoBlockPromotional : labels?.infoBlockCreditBill}
      withLegalText={isRewardCard}
      legalText={labels?.infoBlockPromotionalDescription}
      customStyle={{ backgroundColor: FLOATING_CARD, borderWidth: 1, borderColor: GRAY_200 }}
    />
  );
}

interface TradeInPriceProps {
  labels?: TradeInLabels;
  promoType?: PromoType;
  /**
   * Put straight before the amount without a space; when left out, the amount stands alone.
   */
  currency?: string;
  tradeInDiscount?: number;
  isAsking: boolean;
}

/**
 * Shows one of three things. While asking, there is a title and a spinner. With a discount of 150,
 * there is the title and the currency followed by `getPrice(150)`. With 0 or no discount, a
 * sentence says that the phone is worth nothing, and no amount follows.
 */
export function TradeInPrice({
  labels,
  promoType,
  currency = "",
  tradeInDiscount = 0,
  isAsking,
}: TradeInPriceProps) {
  const { BLUE, UTILITY_BLUE } = useColors();
  // Only a reward card has its own title; an unknown type gets the one for an ordinary trade-in
  // value.
  const title =
    promoType === PromoType.REWARD_CARD
      ? labels?.deviceConditionsEstimatedGiftCardInValue
      : labels?.deviceConditionsEstimatedTradeInValue;
  // Holds off while an offer is being asked for. The discount is 0 by default, so without that
  // part the card would call the phone worthless each time it waits for a first price.
  const isWorthNothing = !isAsking && !tradeInDiscount;
  // The polite live region lets a screen reader announce a new price without cutting off what it
  // is saying, which matters where the price follows each answer.
  return (
    <View
      testID={tradeInDeviceSpecTestIds.priceCard}
      accessibilityLiveRegion="polite"
      style={[styles.price, { backgroundColor: UTILITY_BLUE }]}
    >
      <TextWithStyle
        styleName="bodySmMedium"
        text={isWorthNothing ? tradeInText("tradeInSteps.worthNothing") : title}
      />
      {isAsking ? (
        <View style={styles.amount}>
          <LoadingIndicator variation="spinner" />
        </View>
      ) : (
        !isWorthNothing && (
          <TextWithStyle
            styleName="heading2XlBold"
            text={`${currency}${getPrice(tradeInDiscount)}`}
            customStyle={[styles.amount, { color: BLUE }]}
          />
        )
      )}
    </View>
  );
}

/**
 * Given to both the spinner and the amount as their least height, so the card doesn't jump when
 * one takes the other's place.
 */
const AMOUNT_HEIGHT = 40;

/**
 * The border in `button` is there for both kinds of button, so a primary and a secondary one come
 * out the same size.
 */
const styles = StyleSheet.create({
  device: {
    paddingTop: Spacing.L,
    paddingBottom: Spacing.M,
    borderTopWidth: 1,
    borderBottomWidth: 1,
  },
  centred: { textAlign: "center" },
  button: {
    minHeight: 50,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 3,
    borderWidth: 1,
  },
  link: { paddingVertical: Spacing.XS, alignSelf: "flex-start" },
  list: { gap: Spacing.M },
  entry: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    minHeight: 56,
    padding: Spacing.M,
    borderWidth: 1,
    borderRadius: BorderRadius.M,
  },
  question: { flexDirection: "row", alignItems: "center", gap: Spacing.M },
  words: { flex: 1 },
  numbered: { marginBottom: Spacing.XS },
  answers: { flexDirection: "row", gap: Spacing.S },
  answer: { marginHorizontal: 0 },
  price: { padding: Spacing.M, borderRadius: BorderRadius.M },
  amount: { minHeight: AMOUNT_HEIGHT, alignItems: "flex-start", justifyContent: "center" },
});
