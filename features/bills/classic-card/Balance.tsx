/*
 * Draws a service's balance as two rows, the amount with its icon and the payment message below,
 * either at rest or rolling over from another service. Both forms take their words from the same
 * two helpers, so what rolls in reads the same as what stands there afterwards. Colours are worked
 * out from the service or the message at render time. The rolling form owns the progress value
 * that drives both of its lines and tells the caller when it has ended.
 */
import { isEmpty } from "@quarvel/core/utils/pure";
import type { BillService, CardMessage } from "@quarvel/features/bills/model";
import { bareAmount, currencyOf, isCombinedUnlinked } from "@quarvel/features/bills/wording";
import { isCredit } from "@quarvel/features/payments/model";
import { BillAndPaymentImages } from "@quarvel/features/payments/parts";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { FontSize, LineHeight, Spacing, type ThemePalette, useColors } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";
import { Roll, useRoll } from "./Roll";
import { billAndPaymentTestIds } from "./testIds";

/**
 * Without an amount due the whole text is empty, so the currency never stands alone.
 */
const amountTextOf = ({ amount }: BillService): string =>
  isEmpty(amount?.amountDue) ? "" : currencyOf(amount) + bareAmount(amount?.amountDue);

/** An unlinked bill's message stands in the place of its status. */
const captionOf = (service: BillService) =>
  isCombinedUnlinked(service) ? undefined : service.paymentMessage;

/**
 * A message that names no colour falls back to medium emphasis; red and green are looked up in the
 * current palette.
 */
const extractStyle = ({ style }: CardMessage, colors: ThemePalette) => ({
  styleName: style?.isBold ? ("bodySmMedium" as const) : ("bodySmRegular" as const),
  customStyle: {
    color: style?.color ? { red: colors.RED, green: colors.GREEN }[style.color] : colors.MEDIUM_EMPHASIS,
  },
});

export function Message({ message }: { message: CardMessage | undefined }) {
  const colors = useColors();
  return message ? <TextWithStyle text={message.text} {...extractStyle(message, colors)} /> : null;
}

function Figures({ service, text }: { service: BillService; text: string }) {
  const { GREEN, RED, HIGH_EMPHASIS } = useColors();
  // The order settles conflicts: a credit is green even when the service is also marked past due.
  const color = (isCredit(service) && GREEN) || (service.isPastDue && RED) || HIGH_EMPHASIS;
  return (
    <TextWithStyle
      text={text}
      styleName="heading2XlBold"
      maxFontSizeMultiplier={1.5}
      customStyle={[styles.figures, { color }]}
    />
  );
}

export function Balance({ service }: { service: BillService }) {
  return (
    <View>
      <View style={styles.row}>
        <Figures service={service} text={amountTextOf(service)} />
        <BillAndPaymentImages icon={service.balanceIcon} />
      </View>
      <View style={styles.row}>
        <BillAndPaymentImages icon={service.paymentMessageIcon} size={Spacing.M} />
        <Message message={captionOf(service)} />
      </View>
    </View>
  );
}

interface RollingBalanceProps {
  previous: BillService;
  service: BillService;
  onEnd: () => void;
}

/** The way from one service's balance to another's: the amount rolls digit by digit, its message as a whole. */
export function RollingBalance({ previous, service, onEnd }: RollingBalanceProps) {
  // Both lines share this one progress, so they set off together and onEnd is called once, not
  // once per line.
  const progress = useRoll(onEnd);
  // Spreading the text gives one piece per character, signs and separators included: "$12.50"
  // becomes six pieces that Roll can stagger.
  const figures = (of: BillService) =>
    [...amountTextOf(of)].map((figure, index) => <Figures key={index} service={of} text={figure} />);
  // A line of one piece has the start 0, so the message moves as a whole.
  const message = (of: BillService) => [<Message key="message" message={captionOf(of)} />];
  return (
    <View>
      <Roll progress={progress} previous={figures(previous)} next={figures(service)} />
      <Roll
        progress={progress}
        previous={message(previous)}
        next={message(service)}
        testID={billAndPaymentTestIds.bPAnimatedPaymentMessage}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: Spacing["2XS"] },
  // Of one width, so that the figures stand where their rolling twins came to rest.
  figures: { fontSize: FontSize["4XL"], lineHeight: LineHeight.XL, fontVariant: ["tabular-nums"] },
});
