import { AnalyticsManager, ContentSystem, LinkPosition, PageName, PageUrl } from "@quarvel/core/analytics";
import { labelsOver } from "@quarvel/core/i18n";
import { NotMade } from "@quarvel/core/network";
import { useSend } from "@quarvel/core/sending";
import { useAppSelector } from "@quarvel/core/store";
import { LinkName, sendAnalyticsLinkClick } from "@quarvel/features/payments/analytics";
import {
  type OneClickPaymentData,
  PaymentEventTypes,
  type PaymentProfile,
  type Terms,
  termsOfOffer,
} from "@quarvel/features/payments/model";
import { orangeWarningIcon, showNetworkErrorToast } from "@quarvel/features/payments/parts";
import { addUpdateCardOnFile } from "@quarvel/features/payments/service";
import { billAndPaymentOneClickPaymentDataSelector } from "@quarvel/features/payments/state";
import { failureWords } from "@quarvel/frame/failure-words";
import { Button } from "@quarvel/ui/design-system/button";
import { CardContainer } from "@quarvel/ui/design-system/card";
import { Text } from "@quarvel/ui/design-system/text";
import { IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { LegalText } from "@quarvel/ui/library/legal";
import { showToast } from "@quarvel/ui/library/toast";
import { Spoken } from "@quarvel/ui/page-pieces";
import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { LegalTermsModalTray } from "./LegalTermsModalTray";
import { text } from "./texts";
import type { en } from "./texts.en";
import { useAsksForCardOnFile } from "./useAsksForCardOnFile";

/** Any of its texts may be given in place of the built-in one. */
export interface CardOnFileProps extends Partial<typeof en.cardOnFile> {
  accountNumber: string;
  isDravielBan?: boolean;
  /** What the payment was made with. */
  balanceSummaryPaymentMethod?: Partial<Pick<PaymentProfile, "methodType" | "methodName">>;
  /** Of a card that was typed and not stored. */
  userCardInfo?: object;
}

const IMPRESSION = {
  slotOrder: 1,
  componentOrder: 1,
  contentSystem: ContentSystem.STATIC,
  contentFriendlyName: "MissingCardOnFile",
  componentName: "CardOnFile",
};

/** After a payment by card, offers to keep that card on file where the account has none. */
export function CardOnFile(props: CardOnFileProps) {
  const data = useDataOf(props.accountNumber);
  const isAsked = useAsksForCardOnFile({
    isDravielBan: props.isDravielBan,
    methodType: props.balanceSummaryPaymentMethod?.methodType,
    securityCardOnFileData: data?.securityCardOnFileData,
  });
  const terms = termsOfOffer(
    data?.termsAndConditions,
    PaymentEventTypes.PAYMENT_UPON_CANCELLATION_AGREEMENT_AUTHORIZATION,
  );
  return isAsked ? <Notice {...props} terms={terms} /> : null;
}

/** A payment page that lies over this one puts its own data into the store, and takes them along when it closes. */
function useDataOf(accountNumber: string) {
  const stored = useAppSelector(billAndPaymentOneClickPaymentDataSelector);
  const [data, setData] = useState<OneClickPaymentData>();
  const isOther = stored?.service && stored.service.accountNumber !== accountNumber;
  if (stored && !isOther && stored !== data) setData(stored);
  return data;
}

function Notice({ terms, ...props }: CardOnFileProps & { terms?: Terms }) {
  const { accountNumber, userCardInfo, balanceSummaryPaymentMethod: method } = props;
  const label = labelsOver(text, "cardOnFile", props);
  const [isKept, setIsKept] = useState(false);
  const { send, isSending } = useSend(
    async () => {
      // What the last try said no longer holds, and the success stands in the card.
      showToast({ show: false });
      if (!terms) return [new NotMade("no terms"), undefined];
      return addUpdateCardOnFile(
        accountNumber,
        terms.tncId,
        terms.customerAgreement,
        userCardInfo,
        method?.methodName,
      );
    },
    {
      isFinal: true,
      onSent: () => setIsKept(true),
      tellFailure: (error) =>
        showNetworkErrorToast(error, {
          errorTitle: label("cardOnFileErrorToastTitle"),
          errorText: label("cardOnFileErrorToastMessage"),
          warningTitle: label("cardOnFileWarningToastTitle"),
          // Without terms another press right away helps nobody.
          warningText: terms ? failureWords("notMade").text : label("cardOnFileWarningToastMessage"),
          openTitle: label("openTitle"),
          openText: label("openText"),
        }),
    },
  );
  useEffect(() => {
    AnalyticsManager.sendRNImpression(IMPRESSION);
  }, []);

  return (
    <CardContainer testID="CardOnFileId">
      {isKept ? (
        <Spoken words={label("cardOnFileSuccessText")} style={[styles.content, styles.kept]}>
          <MyQuarvelIcons.CheckCircleFilled size={IconSize._MD} colorKey="iconSuccess" />
          <Text styleName="bodyBaseMedium" text={label("cardOnFileSuccessText")} customStyle={styles.words} />
        </Spoken>
      ) : (
        <View style={styles.content}>
          <View style={styles.notice}>
            {orangeWarningIcon()}
            <View style={styles.words}>
              <Text styleName="headingXsBold" text={label("cardOnFileTitleText")} />
              <Text styleName="bodySmRegular" text={label("cardOnFileContentText")} />
            </View>
          </View>
          <Legal
            text={label("cardOnFileLegalText")}
            linkText={label("cardOnFileLegalLinkText")}
            terms={terms}
          />
          <Button
            variant="secondary"
            label={label("cardOnFileButtonText")}
            showSpinner={isSending}
            onPress={() => send()}
          />
        </View>
      )}
    </CardContainer>
  );
}

function Legal({ text, linkText, terms }: { text: string; linkText: string; terms?: Terms }) {
  const [isOpen, setIsOpen] = useState(false);
  const open = () => {
    AnalyticsManager.sendRNImpressionClick({
      ...IMPRESSION,
      linkDestinationUrl: PageUrl[PageName.CARD_ON_FILE_TNC_MODAL],
      linkName: linkText,
      linkPosition: LinkPosition.HEADER,
    });
    setIsOpen(true);
  };
  const closeBy = (linkName: string) => () => {
    sendAnalyticsLinkClick(PageUrl[PageName.PAYMENT_CONFIRMATION_PAGE], linkName);
    setIsOpen(false);
  };
  return (
    <View>
      <LegalText legalText={text} linkText={linkText} onPressLink={open} />
      <LegalTermsModalTray
        isVisible={isOpen}
        content={terms?.content}
        onCancelClick={closeBy(LinkName.BACK_ARROW)}
        swipeToCloseModalRequest={closeBy(LinkName.CLOSE_DRAWER)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: Space.md, padding: Space.md },
  notice: { flexDirection: "row", gap: Space.sm },
  words: { flexShrink: 1, gap: Space._2Xs },
  kept: { flexDirection: "row", alignItems: "center", justifyContent: "center", gap: Space.xs },
});
