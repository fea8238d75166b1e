/*
 * Turns a line's settings and the server's words into what the settings sheet shows. The options
 * are made first, then given words and sorted as radio buttons, while the state of the sheet is
 * decided separately. The words arrive as JSON texts, and their ids and actions are matched to the
 * known ones whatever their case. Whether voicemail is offered depends on the store's content at
 * the moment of the call.
 */
import { getAppSelector } from "@quarvel/core/store";
import { sameWord } from "@quarvel/core/utils/pure";
import {
  type RingmoatSettingsStatus,
  RingmoatSettingsToggleAction,
  RingmoatSettingsToggleId,
  type RingmoatToggle,
} from "@quarvel/features/security/names";
import {
  type RedesignLabels,
  type RingmoatSettingsContent,
  selectMsdbSettingsContent,
} from "@quarvel/features/security/state";
import {
  getToggleById,
  isRingmoatSettingsStatus,
  ModalStates,
  type RingmoatRadioEntry,
  type RingmoatToggleOption,
} from "./ringmoat";

/** The words of one choice, as the server sends them in a text. */
interface ChoiceLabel {
  id?: string;
  action?: string;
  buttonText?: string;
  descriptionText?: string;
}

export const convertToggleId = (id: string | undefined) => sameWord(RingmoatSettingsToggleId, id);
export const convertToggleAction = (action: string | undefined) =>
  sameWord(RingmoatSettingsToggleAction, action);

/**
 * One unreadable text becomes an empty label, so the other choices keep their words. The text
 * `null` parses without an error but could not be destructured, hence the second fallback.
 */
function choiceLabelOf(text: string): ChoiceLabel {
  try {
    return JSON.parse(text) ?? {};
  } catch {
    return {};
  }
}

const choiceLabels = ({ settingToggles = [] }: RingmoatSettingsContent = {}) =>
  settingToggles.map(choiceLabelOf);

/** Where the server has words for it. */
export const isSendToVoiceOptionEnabled = (): boolean =>
  choiceLabels(getAppSelector(selectMsdbSettingsContent)).some(
    ({ action }) => convertToggleAction(action) === RingmoatSettingsToggleAction.VOICEMAIL,
  );

export const generateRingmoatSettingsToggle = (
  current: RingmoatToggle | undefined,
  actions: readonly RingmoatSettingsToggleAction[],
  usual: Partial<RingmoatToggle>,
): RingmoatToggleOption[] => {
  // Taken as a whole, not field by field: a current setting without a description does not borrow
  // the usual one. Without a current setting no option is selected.
  const { id, description, display } = current ?? usual;
  return actions
    .filter((action) => action !== RingmoatSettingsToggleAction.VOICEMAIL || isSendToVoiceOptionEnabled())
    .map((action) => ({ id, action, description, display, selected: action === current?.action }));
};

const SUBTEXTS: Record<string, keyof RedesignLabels> = {
  "Allow Fraud": "allowOptionSubtext",
  "Block Fraud": "blockOptionSubtext",
  "Allow Spam": "spamAllowOptionSubtext",
  "Block Spam": "spamBlockOptionSubtext",
  "Voicemail Spam": "sendToVoicemailSubtext",
};

/**
 * The key is both words joined, as in "Block Spam". A pair without an entry, such as "Voicemail
 * Fraud", gives undefined, and `createRadioButtons` turns to its next source.
 */
export function getRedesignToggleLabel(action?: string, id?: string, labels: RedesignLabels = {}) {
  const key = SUBTEXTS[`${action} ${id}`];
  return key && labels[key];
}

/** The strictest first. */
const ORDER: Record<RingmoatSettingsToggleAction, number> = { Block: 1, Voicemail: 2, Allow: 3 };

export const createRadioButtons = (
  options: readonly RingmoatToggleOption[] = [],
  ctn: string,
  content?: RingmoatSettingsContent,
  redesignLabels?: RedesignLabels,
): RingmoatRadioEntry[] => {
  // Parsed once here, since the list is searched again for each option.
  const labels = choiceLabels(content);
  return options
    .map((option): RingmoatRadioEntry => {
      // Id and action must both match, as the same action has different words for spam and for
      // fraud. Without a match the title is the bare action and the label is the option's own
      // description.
      const found = labels.find(
        ({ id, action }) =>
          convertToggleId(id) === option.id && convertToggleAction(action) === option.action,
      );
      // An empty text counts as missing here, so it too gives way to the next source.
      return {
        radioButton: {
          title: found?.buttonText || option.action,
          label:
            getRedesignToggleLabel(found?.action, found?.id, redesignLabels) ||
            found?.descriptionText ||
            option.description,
          selected: option.selected,
        },
        option,
        ctn,
        children: [],
        order: ORDER[option.action],
      };
    })
    .sort((a, b) => a.order - b.order);
};

export function determineModalState(
  isOptIn: boolean | undefined,
  given: {
    ringmoatSettingsStatus?: RingmoatSettingsStatus;
    ringmoatSettingsToggleId?: RingmoatSettingsToggleId;
  },
): ModalStates {
  const { ringmoatSettingsStatus: status, ringmoatSettingsToggleId: id } = given;
  // Comes before the look at the settings: a line that is not enrolled yet has none to read and
  // would otherwise show as an error.
  if (isOptIn) return ModalStates.OPT_IN;
  return isRingmoatSettingsStatus(status) && getToggleById(id, status)
    ? ModalStates.ENABLED
    : ModalStates.ERROR;
}
