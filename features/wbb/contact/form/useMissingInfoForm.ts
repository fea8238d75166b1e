import { PageName } from "@quarvel/core/analytics";
import { mayHaveArrived } from "@quarvel/core/network";
import { sendOrLook, useSend } from "@quarvel/core/sending";
import { getAppDispatch } from "@quarvel/core/store";
import { type ServiceResult, until } from "@quarvel/core/utils/pure";
import { sendWbbPageAnalytics, useWbbAnalytics } from "@quarvel/features/wbb/analytics";
import {
  type RegisterIdentityAnswer,
  type SearchIdentityAnswer,
  setCustomerId,
  setIndividualId,
  setWbbEmail,
  useRegisterIdentityMutation,
  useSearchIdentityMutation,
} from "@quarvel/features/wbb/feed";
import { showToast, ToastIconType } from "@quarvel/ui/library/toast";
import { useEffect, useState } from "react";
import { useForm } from "react-hook-form";
import { createSaveMissingInfoSubmitEventAnalyticIDs } from "../analyticsIds";
import {
  buildRegisterIdentityReqBody,
  type ContactForm,
  getMissingAttribute,
  isEmailMissing,
  isOnRecord,
  isPhoneMissing,
  missingIn,
} from "../contactDetails";
import { type MissingInfoScreenProps, useMissingInfoStep } from "../step";
import { type ContactLabel, text, useContactLabels } from "../texts";
import { useSendCode } from "../useSendCode";

const { ERROR_ALERT_ICON: iconType } = ToastIconType;

/** An e-mail address is registered only once its code has come back; whatever was typed since then needs a new one. */
export function useMissingInfoForm({ route, navigation }: MissingInfoScreenProps<"MissingInfo">) {
  const { identity, onSaved } = useMissingInfoStep();
  const label = useContactLabels();
  const { submitEvent } = useWbbAnalytics();
  const { control, handleSubmit, getValues } = useForm<ContactForm>({
    defaultValues: { email: "", phoneNumber: "" },
  });
  const [pickedNumber, setPickedNumber] = useState<string>();
  const [isNumberTyped, setIsNumberTyped] = useState(!identity.phoneNumbers?.length);
  const [isConsentGiven, setIsConsentGiven] = useState(false);
  const [isAlerted, setIsAlerted] = useState(false);

  const missing = missingIn(identity);
  const asksForEmail = isEmailMissing(missing);
  const asksForPhone = isPhoneMissing(missing);
  const { pinCodeVerified, emailAddress: provenEmail } = route.params;

  const warn = (title: ContactLabel, message: ContactLabel, ownMessage?: string) =>
    showToast({ title: label(title), text: label(message, ownMessage), iconType });
  const tellUnsure = (what: "wbbContactUnsure" | "wbbCodeUnsure") =>
    showToast({ title: text(`${what}.title`), text: text(`${what}.message`), iconType });
  const report = (isDone: boolean) =>
    submitEvent(createSaveMissingInfoSubmitEventAnalyticIDs(isDone, isDone, missing));

  const registration = useSend(useRegister(), {
    // The drawer slides away.
    isFinal: true,
    onSent() {
      // With an e-mail address, the code that was sent has told of this save.
      if (!asksForEmail) report(true);
      onSaved(getMissingAttribute(asksForEmail, asksForPhone));
    },
    onFailed(error) {
      report(false);
      if (mayHaveArrived(error)) tellUnsure("wbbContactUnsure");
      else warn("warningToastTitle", "warningToastMessage");
    },
  });

  const register = (email: string) =>
    registration.send(
      buildRegisterIdentityReqBody(
        identity,
        { email, phoneNumber: isNumberTyped ? getValues("phoneNumber") : "" },
        isNumberTyped ? undefined : pickedNumber,
      ),
    );

  const code = useSend(useSendCode(), {
    onSent({ emailAddress }) {
      report(true);
      navigation.navigate("PinVerification", { emailAddress });
      sendWbbPageAnalytics(PageName.WBB_EMAIL_VERIFICATION);
    },
    onFailed(reason) {
      report(false);
      if (reason === "maybeSent") tellUnsure("wbbCodeUnsure");
      else warn("warningToastTitle", "warningToastMessage");
    },
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each code that was right
  useEffect(() => {
    if (pinCodeVerified && provenEmail) void register(provenEmail);
  }, [pinCodeVerified, provenEmail]);

  const save = handleSubmit(({ email }) => {
    const isNumberChosen = !asksForPhone || isNumberTyped || pickedNumber;
    if (!isConsentGiven || !isNumberChosen) {
      setIsAlerted(true);
      const only = isConsentGiven ? "number" : isNumberChosen && "consent";
      return warn(
        "forgotSomethingToastTitle",
        "feelRequiredFieldsToastMessage",
        only ? text(`wbbContactMissing.${only}`) : undefined,
      );
    }
    const typed = email.trim();
    if (asksForEmail && typed !== provenEmail) return code.send(typed);
    return register(typed);
  });

  return {
    control,
    asksForEmail,
    asksForPhone,
    phone: {
      phoneNumbers: identity.phoneNumbers ?? [],
      pickedNumber,
      isNumberTyped,
      onPick: setPickedNumber,
      onTypeNumber: () => setIsNumberTyped(true),
    },
    consent: {
      isChecked: isConsentGiven,
      validationAlert: isAlerted,
      checkBoxSelectionCB: setIsConsentGiven,
    },
    isSaving: code.isSending || registration.isSending,
    save: () => void save(),
  };
}

/** Who the customer is has to be known to the order, whatever becomes of the drawer. */
function useRegister() {
  const [registerIdentity] = useRegisterIdentityMutation();
  const [searchIdentity] = useSearchIdentityMutation();
  return async (details: SearchIdentityAnswer): Promise<ServiceResult<RegisterIdentityAnswer, unknown>> => {
    const [error, identity] = await sendOrLook({
      name: { thing: `contact of ${details.individualId}`, wish: details },
      send: () => until<RegisterIdentityAnswer | undefined, unknown>(registerIdentity(details).unwrap()),
      look: () => until(searchIdentity({}).unwrap()),
      isMade: (seen) => isOnRecord(details, seen),
      // Somebody new would be registered twice.
      once: !details.individualId,
    });
    if (error) return [error, undefined];
    const { individualId, customerId } = identity ?? {};
    const dispatch = getAppDispatch();
    if (individualId) dispatch(setIndividualId(individualId));
    if (customerId) dispatch(setCustomerId(customerId));
    dispatch(setWbbEmail(details.emailAddress));
    return [undefined, { individualId, customerId }];
  };
}
