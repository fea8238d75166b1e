/*
 * Puts together the texts of the device group screens in the language of the call. A fixed table
 * of English and Spanish pairs is the base, and the state of the home's service can add an offline
 * title and description to it. The texts stay in pairs until groupLabels picks one of each at the
 * end and adds the connection names and picture URLs. Markers such as [[X]] pass through unfilled.
 */
import {
  type GroupLabelKey,
  type GroupLabels,
  MAX_DEVICE_GROUPS_TO_SHOW,
  MAX_DEVICES_IN_GROUP,
} from "@quarvel/features/device-groups/names";
import { type Language, speaking } from "../../frame/language";
import type { Call } from "../../frame/routes";
import type { Home, Outage } from "../household/model";
import { serviceStateOf } from "../household/status";
import { momentOf } from "../services/moments";
import { groupPictureUrls } from "./pictures";

/** The other words of these screens are the app's own. */
const WORDS: Partial<Record<GroupLabelKey, [en: string, es: string]>> = {
  pausedLabel: ["Paused", "En pausa"],
  downtimeEnabled: ["Downtime on", "En descanso"],
  a11YPauseDevice: ["Pause device", "Pausar dispositivo"],
  a11YResumeDevice: ["Resume device", "Reanudar dispositivo"],
  deviceGroupPauseSuccess: ["[[X]] is paused", "[[X]] está en pausa"],
  deviceGroupResumeSuccess: ["[[X]] is no longer paused", "[[X]] ya no está en pausa"],
  deviceGroupChangesSaved: ["Changes to [[X]] saved", "Se guardaron los cambios de [[X]]"],
  deleteDeviceGroupTitle: ["Delete [[X]]?", "¿Eliminar [[X]]?"],
  deleteDeviceGroupDesc: [
    "Its pause and its downtimes end. The devices stay on your network.",
    "Su pausa y sus descansos terminan. Los dispositivos siguen en tu red.",
  ],
  deleteGroupLabel: ["Delete group", "Eliminar grupo"],
  keepThisGroupLabel: ["Keep this group", "Conservar este grupo"],
  selectDevicesHeader: ["Select devices", "Elige los dispositivos"],
  selectDeviceDesc: [
    "A device can be in one group at a time.",
    "Cada dispositivo puede estar en un solo grupo.",
  ],
  saveChanges: ["Save changes", "Guardar cambios"],
  missingRequiredItems: ["Name and devices are missing", "Faltan el nombre y los dispositivos"],
  missingRequiredItemsDesc: [
    "Name the group and select at least one device.",
    "Ponle un nombre al grupo y elige al menos un dispositivo.",
  ],
  completeRequiredField: ["The name is missing", "Falta el nombre"],
  completeRequiredFieldDesc: ["Enter a name for this group.", "Escribe un nombre para este grupo."],
  duplicateDGNameError: ["Another group has this name.", "Otro grupo ya tiene este nombre."],
  selectDevicesToastTitle: ["No devices selected", "No hay dispositivos elegidos"],
  selectDevicesToastDesc: [
    "A group needs at least one device.",
    "Un grupo necesita al menos un dispositivo.",
  ],
  toastMaxDeviceGroupDevicesTitle: ["Too many devices", "Demasiados dispositivos"],
  toastMaxDeviceGroupDevicesDesc: [
    `A group holds up to ${MAX_DEVICES_IN_GROUP} devices.`,
    `Un grupo admite hasta ${MAX_DEVICES_IN_GROUP} dispositivos.`,
  ],
  toastMaxDeviceGroupTitle: ["Group limit reached", "Llegaste al límite de grupos"],
  toastMaxDeviceGroupDesc: [
    `You can have up to ${MAX_DEVICE_GROUPS_TO_SHOW} groups. Delete one to create another.`,
    `Puedes tener hasta ${MAX_DEVICE_GROUPS_TO_SHOW} grupos. Elimina uno para crear otro.`,
  ],
  noDeviceToAddTitle: ["No devices to add", "No hay dispositivos para agregar"],
  noDeviceToAddDesc: [
    "All your devices are already in a group.",
    "Todos tus dispositivos ya están en un grupo.",
  ],
  undo: ["Undo", "Deshacer"],
  setDowntime: ["Set downtime", "Descansos"],
  createNewDowntimeSchedule: ["Create a downtime schedule", "Programar un descanso"],
  createDowntimeLabel: ["Create downtime", "Crear descanso"],
  saveDowntimeLabel: ["Save downtime", "Guardar descanso"],
  deleteDowntimeLabel: ["Delete downtime", "Eliminar descanso"],
  datePicketConfirmText: ["OK", "Aceptar"],
  datePicketCancelText: ["Cancel", "Cancelar"],
  downtimeSheduled: ["Downtime scheduled for [[X]]", "Descanso programado para [[X]]"],
  downtimeUpdated: ["[[X]] was updated", "Se actualizó [[X]]"],
  downtimeDeleted: ["[[X]] was deleted", "Se eliminó [[X]]"],
  unNamedDowntimeUpdated: ["Downtime updated", "Se actualizó el descanso"],
  unNamedDowntimeDeleted: ["Downtime deleted", "Se eliminó el descanso"],
  downtimesUpdated: ["Downtimes updated", "Se actualizaron los descansos"],
};

/** A home that awaits its installation has no gateway that could be offline. */
const WORDS_BEFORE_INSTALLATION: Partial<typeof WORDS> = {
  rgOfflineTitle: ["Your internet isn’t installed yet", "Tu internet aún no está instalado"],
  rgOfflineDesc: [
    "You can group your devices once it is.",
    "Podrás agrupar tus dispositivos cuando lo esté.",
  ],
};

/** Nor does one that gets no service have anything to check. */
const WORDS_WHILE_SUSPENDED: Partial<typeof WORDS> = {
  rgOfflineTitle: ["Your internet is suspended", "Tu internet está suspendido"],
  rgOfflineDesc: [
    "You can manage your groups again once it’s back on.",
    "Podrás administrar tus grupos cuando vuelva a estar activo.",
  ],
};

/**
 * Returns pairs like the fixed tables do, so groupLabels can treat them alike and choose the
 * language later. This has to be a function because the sentences contain the expected end of this
 * one outage.
 */
function wordsInOutage(call: Call, { expectedEndAt }: Outage): Partial<typeof WORDS> {
  // Takes the language as an argument because both sentences are written whatever the call speaks.
  // Using the call's own language here would put a Spanish time into the English sentence, or the
  // reverse.
  const end = (language: Language) => momentOf(call, expectedEndAt, language);
  return {
    rgOfflineTitle: ["There’s an outage in your area", "Hay una interrupción en tu zona"],
    rgOfflineDesc: [
      `We expect your internet back ${end("en")}.`,
      `Esperamos que tu internet vuelva: ${end("es")}`,
    ],
  };
}

/**
 * Chooses the words for an offline gateway by the state of the service. The result may be empty:
 * WORDS has no rgOfflineTitle or rgOfflineDesc, so both keys are then absent from the labels and
 * the app's own words stand.
 */
function offlineWords(call: Call, home: Home | undefined): Partial<typeof WORDS> {
  // With no home the state is undefined, none of the comparisons below match and the result is
  // empty.
  const state = home && serviceStateOf(call, home);
  if (state === "preInstall") return WORDS_BEFORE_INSTALLATION;
  if (state === "suspended") return WORDS_WHILE_SUSPENDED;
  // The state does not carry the expected end, so the site's outage record has to be there too.
  // Without it the result is empty rather than a sentence with no time to tell.
  return state === "outage" && home?.site.outage ? wordsInOutage(call, home.site.outage) : {};
}

/**
 * Flattens the pairs into one record from key to text. Each pair is spread into say, which takes
 * English first and Spanish second, so the order inside a pair matters.
 */
export function groupLabels(call: Call, home: Home | undefined): GroupLabels {
  const say = speaking(call);
  // The later spread wins on an equal key. A suspended home gets WORDS plus its two offline texts,
  // and a home in none of the three states gets WORDS alone.
  const words = { ...WORDS, ...offlineWords(call, home) };
  // In a Spanish call the entry undo with "Undo" and "Deshacer" becomes undo with "Deshacer".
  // connectionType and deviceGroupIcons hold objects and not pairs, so they are added after the
  // mapping and must stay out of WORDS.
  return {
    ...Object.fromEntries(Object.entries(words).map(([key, text]) => [key, say(...text)])),
    connectionType: { Wired: "Ethernet", Cellular: say("Cellular", "Celular"), WiFi: "Wi-Fi" },
    deviceGroupIcons: groupPictureUrls(call),
  };
}
