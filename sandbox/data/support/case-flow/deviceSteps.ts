/*
 * Supplies the device branch of the support case: choose a device, say what is wrong, then give
 * the details. The list of devices is built from the customer's accounts and served as a dynamic
 * step, while the steps after it are the same for every device. Steps point to each other by name,
 * so a renamed key has to change in the step that leads to it too.
 */
import { formatCtn } from "@quarvel/core/utils/pure";
import { CaseCreationRowId, type Facts, type Step } from "@quarvel/features/support/case-names";
import { type Localized, speaking } from "../../../frame/language";
import type { Call } from "../../../frame/routes";
import { householdOf, isHome } from "../../household/households";
import { linesOf } from "../../wireless/lines";
import {
  answer,
  CONTACT_NUMBERS,
  caseAccount,
  languageField,
  TO_SUMMARY,
  toDecoratedForm,
  toOptions,
} from "./steps";

/**
 * The keys are the answer values and the texts are their titles. Options appear in the order
 * written here.
 */
export const DEVICE_ISSUES: Record<string, Localized> = {
  NO_POWER: { en: "It doesn't turn on or charge", es: "No enciende o no carga" },
  DROPS: { en: "The connection keeps dropping", es: "La conexión se corta" },
  DAMAGED: { en: "It is damaged", es: "Está dañado" },
};

/** Without `device` its name stands in the review. */
interface Device extends Pick<Facts, "account" | "device"> {
  /**
   * The phone number for a line and the serial number for a gateway or extender. It becomes the
   * value of the answer.
   */
  id: string;
  name: string;
  model: string;
  icon: string;
}

/** The phones of the customer's lines, and the gateways and extenders of their homes. */
export const devicesOf = (call: Call): Device[] =>
  call.customer.accounts.flatMap((owner): Device[] => {
    const account = caseAccount(owner);
    // An account counts either as wireless or as a home, never both: without internet its lines
    // are listed, otherwise only the equipment in the home.
    if (!owner.internet) {
      return linesOf(call, owner).map(({ ctn, name, device }) => ({
        id: ctn,
        name,
        icon: "phone_uri",
        model: device.name,
        account,
        device: {
          make: device.maker,
          model: device.name,
          formattedCtn: formatCtn(ctn),
        },
      }));
    }
    const home = householdOf(call, owner);
    // A household that isn't a home adds no devices. In a home the gateway comes first, then its
    // extenders.
    const units = isHome(home) ? [home.gateway, ...home.extenders] : [];
    // These entries carry no `device`, so their name is what the review shows.
    return units.map(({ serialNo, name, model }) => ({
      id: serialNo,
      name,
      icon: "gateway_uri",
      model,
      account,
    }));
  });

/**
 * The key is the name that the topic step asks for with `toDynamic("device")`, so the two have to
 * match.
 */
export const dynamicDeviceSteps: Record<string, (call: Call) => Step> = {
  // A phone's subtitle joins its model and number, while a gateway has no number and shows the
  // model alone, as `filter(Boolean)` drops the gap. Each answer also brings along the account as
  // a fact, which is why the device branch never asks for it.
  device: (call) => ({
    title: speaking(call)("Which device is it?", "¿De qué dispositivo se trata?"),
    progress: 30,
    options: devicesOf(call).map(({ id, name, model, icon, account, device }) =>
      answer(CaseCreationRowId.REPORTED_DEVICE, id, name, toOptions("deviceIssue"), {
        templateID: "Option_Complex",
        subtitle: [model, device?.formattedCtn].filter(Boolean).join(", "),
        icon,
        facts: { account, device },
      }),
    ),
  }),
};

export function deviceSteps(call: Call): Record<string, Step> {
  const say = speaking(call);
  // Progress rises from 30 at the device to 55 and 80 here, ahead of 95 in the summary. The ids of
  // the issue, the date and the error message come back in the review rows and the case paths of
  // the flow, so they have to be renamed together.
  return {
    deviceIssue: {
      title: say("What is wrong with it?", "¿Qué le pasa?"),
      progress: 55,
      options: Object.entries(DEVICE_ISSUES).map(([value, title]) =>
        answer("deviceIssue", value, title[call.language], toDecoratedForm("deviceDetails")),
      ),
      footerMessage: {
        text: say("Is it lost or stolen? Call us now.", "¿Lo perdiste o te lo robaron? Llámanos ya."),
      },
      ...CONTACT_NUMBERS,
    },
    deviceDetails: {
      title: say("When did it start?", "¿Cuándo empezó?"),
      progress: 80,
      fields: [
        { id: "startDate", label: say("First noticed on", "Lo notaste el"), maskType: "datetime" },
        languageField(call),
        {
          id: "errorMessage",
          label: say("Error message or light", "Mensaje de error o luz"),
          isOptional: true,
        },
      ],
      destination: TO_SUMMARY,
    },
  };
}
