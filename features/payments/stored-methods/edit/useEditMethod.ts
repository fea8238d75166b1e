import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { useSend } from "@quarvel/core/sending";
import { useAppSelector } from "@quarvel/core/store";
import { asPostalCode, Tempo } from "@quarvel/core/utils/pure";
import { useAsksForCardOnFile } from "@quarvel/features/payments/card-on-file";
import {
  PaymentEventTypes,
  type PaymentMethodsData,
  PaymentMethodType,
  termsFor,
  termsOfOffer,
} from "@quarvel/features/payments/model";
import { formatExpiry, showPaymentToast } from "@quarvel/features/payments/parts";
import { isDravielBan } from "@quarvel/features/payments/service";
import { autopayOffersSelector } from "@quarvel/features/payments/state";
import { useStayDuring } from "@quarvel/frame/navigation/stack";
import { useState } from "react";
import { deleteMethod } from "../deleteMethod";
import { labelsOf, type StoredMethod } from "../storedMethods";
import { bankAccountProblems, cardProblems, type MethodValues } from "./editRules";
import { saveMethod } from "./saveMethod";

export type EditForm = ReturnType<typeof useEditMethod>;

/** What the edit page remembers. Typed values stay here: they reach neither the store nor the route. */
export function useEditMethod(data: PaymentMethodsData, method: StoredMethod, close: () => void) {
  const { accountNumber, termsAndConditions, securityCardOnFileData } = data;
  const { methodName, methodType, paymentMethodId } = method;
  const label = labelsOf(data);
  const isNewerLook = useFeatureFlagEnabled("SVC_ENABLE_ACCOUNT_LANDER");
  const isCard = methodType === PaymentMethodType.CARD;

  const { expires, zipCode } = method.paymentMethodInfo?.ccInfo ?? {};
  const [typed, setTyped] = useState<MethodValues>({
    expires: formatExpiry(expires ?? ""),
    securityCode: "",
    zipCode: asPostalCode(zipCode ?? ""),
    paymentMethodName: methodName,
  });
  // Keyboards leave a blank after a word.
  const values = {
    ...typed,
    zipCode: typed.zipCode.trim(),
    paymentMethodName: typed.paymentMethodName.trim(),
  };
  const [wantsAutopay, setWantsAutopay] = useState(false);
  const [keepsOnFile, setKeepsOnFile] = useState(false);
  const [wasTried, setWasTried] = useState(false);

  const autopay = useAppSelector(autopayOffersSelector(accountNumber));
  const autopayTerms = termsOfOffer(
    termsAndConditions,
    PaymentEventTypes.AUTOPAY_AND_STORAGE_OF_PAYMENT_METHOD_AUTHORIZATIONS,
  );
  const offersAutopay =
    Boolean(autopayTerms) && autopay.isEligible !== false && autopay.autoPayMethodId !== paymentMethodId;
  // Whether the account can have it may be told after the box was ticked, which then goes.
  const addToAutopay = offersAutopay && wantsAutopay;
  const asksForCardOnFile = useAsksForCardOnFile({
    isDravielBan: isDravielBan(accountNumber),
    methodType,
    securityCardOnFileData,
  });

  const terms = addToAutopay
    ? autopayTerms
    : termsFor(termsAndConditions, PaymentEventTypes.STORAGE_OF_PAYMENT_METHOD_AUTHORIZATION);
  // Without its terms there is nothing to agree to.
  const offeredCardOnFile = asksForCardOnFile
    ? termsOfOffer(termsAndConditions, PaymentEventTypes.PAYMENT_UPON_CANCELLATION_AGREEMENT_AUTHORIZATION)
    : undefined;
  const cardOnFileTerms = keepsOnFile ? offeredCardOnFile : undefined;

  // The classic form lets two methods have one name.
  const names = isNewerLook ? data.paymentMethods.map((each) => each.methodName) : [];
  const takenNames = names.filter((name) => name !== methodName);
  const problems = (isCard ? cardProblems : bankAccountProblems)(values, takenNames, Tempo.today());
  // The carrier may have named it by other rules.
  if (values.paymentMethodName === methodName.trim()) problems.paymentMethodName = undefined;

  const stayDuring = useStayDuring();
  const edit = { accountNumber, method, values, addToAutopay, terms, cardOnFileTerms, label, isNewerLook };
  const { send, isSending } = useSend(() => stayDuring(saveMethod(edit)), { isFinal: true, onSent: close });

  function save() {
    setWasTried(true);
    if (Object.values(problems).some(Boolean))
      showPaymentToast("error", { title: label("invalidFormToastTitle") });
    else void send();
  }

  function remove() {
    close();
    void deleteMethod({ accountNumber, paymentMethodId, label });
  }

  return {
    label,
    isNewerLook,
    isCard,
    typed,
    change: (field: keyof MethodValues, value: string) => setTyped((all) => ({ ...all, [field]: value })),
    problems,
    wasTried,
    autopay: offersAutopay && { isOn: addToAutopay, onChange: setWantsAutopay },
    cardOnFile: offeredCardOnFile && { isOn: keepsOnFile, onChange: setKeepsOnFile },
    legalContent: (terms?.content ?? "") + (cardOnFileTerms?.content ?? ""),
    isSending,
    save,
    remove,
  };
}
