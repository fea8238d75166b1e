import { LinkPosition, PageName, PageUrl } from "@quarvel/core/analytics";
import { sendAnalyticsLinkClick } from "@quarvel/features/payments/analytics";
import { LegalTermsModalTray } from "@quarvel/features/payments/card-on-file";
import type { PaymentMethodsData } from "@quarvel/features/payments/model";
import {
  LegalAgreement,
  ManagePaymentMethodIconMapper,
  saveCardOnFileTestID,
} from "@quarvel/features/payments/parts";
import { cancelGoingBack } from "@quarvel/frame/navigation/headers/builders";
import { useRibbonHeight } from "@quarvel/frame/navigation/headers/ribbon";
import { useHeaderSave } from "@quarvel/frame/navigation/headers/save";
import { useOwnPage } from "@quarvel/frame/navigation/own-page";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { PageError } from "@quarvel/frame/pages/skeleton-page/page";
import { Button } from "@quarvel/ui/design-system/button";
import { CheckBox } from "@quarvel/ui/design-system/check-box";
import { KeyboardAvoider } from "@quarvel/ui/design-system/modal";
import { HeldWhileSent, useUnlessHeld } from "@quarvel/ui/design-system/press";
import { FormattedText, Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { useNavigation } from "@react-navigation/native";
import { useLayoutEffect, useState } from "react";
import { Pressable, ScrollView, View } from "react-native";
import { STORED_METHODS_URL } from "../analytics";
import { PaymentMethodLoaders } from "../list/PaymentMethodLoaders";
import { type StoredMethod, useStoredMethods } from "../storedMethods";
import { editFormTestIds as ids } from "../testIds";
import { BankAccountFields, CardFields } from "./fields";
import { type EditForm, useEditMethod } from "./useEditMethod";

export default function EditPaymentMethodScreen({ route }: ScreenProps<"editPaymentMethod">) {
  const styles = useStyles();
  return (
    <KeyboardAvoider style={[styles.page, { paddingTop: useRibbonHeight() }]}>
      <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        <Method {...route.params} />
      </ScrollView>
    </KeyboardAvoider>
  );
}

function Method({ accountNumber = "", paymentMethodId = "" }) {
  const { data, methods, label, hasFailed, load } = useStoredMethods(accountNumber);
  const method = methods.find((each) => each.paymentMethodId === paymentMethodId);

  if (!data && hasFailed) return <PageError title={label("notLoaded")} onRetry={load} />;
  if (!data) return <PaymentMethodLoaders />;
  if (!method) return <PageError title={label("methodGone")} />;
  return <Form key={paymentMethodId} data={data} method={method} />;
}

function Form({ data, method }: { data: PaymentMethodsData; method: StoredMethod }) {
  const styles = useStyles();
  const navigation = useNavigation();
  const { close } = useOwnPage();
  const form = useEditMethod(data, method, close);
  const { label, isCard, isNewerLook, isSending } = form;
  const Fields = isCard ? CardFields : BankAccountFields;

  useHeaderSave({
    saveButtonLabel: label("editPaymentMethodSaveHeaderLabel"),
    saveButtonPressed: form.save,
    showSpinner: isSending,
  });
  const linkName = label("editPaymentMethodCancelHeaderLabel");
  useLayoutEffect(() => {
    const click = { linkDestinationUrl: STORED_METHODS_URL, linkName, linkPosition: LinkPosition.BODY };
    if (!isNewerLook) navigation.setOptions({ headerLeft: cancelGoingBack(click) });
  }, [navigation, isNewerLook, linkName]);

  return (
    <>
      <View style={styles.row}>
        <ManagePaymentMethodIconMapper icon={method.methodIcon} size={IconSize._XL} />
        <Text
          accessibilityRole="header"
          styleName="headingLgBold"
          text={method.methodName}
          customStyle={styles.words}
        />
      </View>
      <View testID={isCard ? ids.editCreditCardForm : ids.editBankAccountForm} style={styles.fields}>
        <Fields form={form} method={method} />
        <HeldWhileSent isSending={isSending}>
          {form.autopay && (
            <Choice
              {...form.autopay}
              text={label("addToAutopayLabel")}
              testID={isCard ? ids.editCreditCheckbox : ids.editBankCheckbox}
            />
          )}
          {form.cardOnFile && (
            <Choice {...form.cardOnFile} text={label("keepOnFileLabel")} testID={saveCardOnFileTestID} />
          )}
        </HeldWhileSent>
      </View>
      <Legal form={form} />
      <Button
        testID="deletePaymentBtn"
        variant="secondary"
        label={label("editPaymentMethodDeleteMethodBtn")}
        disabled={isSending}
        onPress={form.remove}
        style={styles.footer}
      />
    </>
  );
}

interface ChoiceProps {
  text: string;
  isOn: boolean;
  onChange: (isOn: boolean) => void;
  testID: string;
}

function Choice({ text, isOn, onChange, testID }: ChoiceProps) {
  const styles = useStyles();
  const toggle = useUnlessHeld(() => onChange(!isOn));
  return (
    <View style={styles.row}>
      <CheckBox testID={testID} selected={isOn} accessibilityLabel={text} onPress={toggle} />
      <Pressable aria-hidden tabIndex={-1} onPress={toggle} style={styles.words}>
        <Text styleName="bodyBaseRegular" text={text} />
      </Pressable>
    </View>
  );
}

function Legal({ form: { label, legalContent, isNewerLook } }: { form: EditForm }) {
  const styles = useStyles();
  const [isTrayOpen, setIsTrayOpen] = useState(false);
  const legalText = label("storePaymentMethodLegalText");
  const title = label("termsAndConditionsModalText");
  const reportTerms = () => sendAnalyticsLinkClick(PageUrl[PageName.EDIT_PAYMENT_PAGE], title);
  const closeTray = () => setIsTrayOpen(false);
  if (!legalContent) return null;

  if (isNewerLook) {
    return (
      <LegalAgreement
        legalText={legalText}
        longLegalContent={legalContent}
        longLegalModalText={title}
        longLegalModalCtaText={label("termsAndConditionsGotItModalText")}
        onLegalLinkClick={reportTerms}
      />
    );
  }
  return (
    <View>
      <FormattedText
        text={legalText}
        textStyleKey="legalRegular"
        textCustomStyle={styles.legal}
        onLinkClick={() => {
          reportTerms();
          setIsTrayOpen(true);
        }}
      />
      <LegalTermsModalTray
        isVisible={isTrayOpen}
        content={legalContent}
        onCancelClick={closeTray}
        swipeToCloseModalRequest={closeTray}
      />
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  page: { flex: 1, backgroundColor: colors.uiRibbonBackgroundWhite },
  content: { flexGrow: 1, gap: Space.md, padding: Space.lg },
  row: { flexDirection: "row", alignItems: "center", gap: Space.sm, minHeight: 44 },
  words: { flexShrink: 1 },
  fields: { gap: Space.sm },
  legal: { color: colors.textBodySubtle },
  footer: { marginTop: "auto" },
}));
