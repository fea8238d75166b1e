import {
  type GroupLabelKey,
  type GroupLabels,
  MAX_DEVICE_GROUPS_TO_SHOW,
  MAX_DEVICES_IN_GROUP,
} from "@quarvel/features/device-groups/names";
import { speaking } from "../../frame/language";
import type { Call } from "../../frame/routes";
import { groupPictureUrls } from "./pictures";

const WORDS: Record<GroupLabelKey, [en: string, es: string]> = {
  // The cards
  deviceGroupsHeader: ["Device groups", "Grupos de dispositivos"],
  createGroup: ["Create group", "Crear grupo"],
  createNewGroup: ["Create a new device group", "Crear un grupo de dispositivos"],
  noGroupsTitle: ["No device groups yet", "Aún no hay grupos"],
  noGroupsDesc: [
    "Group devices to pause them together or give them a downtime.",
    "Agrupa dispositivos para pausarlos juntos o programarles un descanso.",
  ],
  oneDevice: ["1 device", "1 dispositivo"],
  manyDevices: ["[[X]] devices", "[[X]] dispositivos"],
  pause: ["Pause", "Pausar"],
  resume: ["Resume", "Reanudar"],
  pausedLabel: ["Paused", "En pausa"],
  downtimeEnabled: ["Downtime on", "En descanso"],
  rgRestartingTitle: ["Your network is restarting", "Tu red se está reiniciando"],
  rgOfflineTitle: ["Your gateway is offline", "Tu puerta de enlace está sin conexión"],
  rgOfflineDesc: [
    "You can manage your groups again once it’s back online.",
    "Podrás administrar tus grupos cuando vuelva a conectarse.",
  ],
  devicesHeader: ["Devices", "Dispositivos"],
  noDevicesTitle: ["No devices yet", "Aún no hay dispositivos"],
  noDevicesDesc: [
    "Devices show up here once they connect to your network.",
    "Los dispositivos aparecen aquí al conectarse a tu red.",
  ],
  showMoreDevices: ["Show more devices ([[X]])", "Ver más dispositivos ([[X]])"],
  thisDevice: ["This device", "Este dispositivo"],
  offlineLabel: ["Offline", "Sin conexión"],
  suspendedLabel: ["Suspended", "Suspendido"],
  blockedLabel: ["Blocked", "Bloqueado"],
  a11YPauseDevice: ["Pause device", "Pausar dispositivo"],
  a11YResumeDevice: ["Resume device", "Reanudar dispositivo"],
  pausedByGroupTitle: ["Paused with [[X]]", "En pausa con [[X]]"],
  pausedByGroupDesc: [
    "Resume the group to bring this device back online.",
    "Reanuda el grupo para volver a conectar este dispositivo.",
  ],
  homeCardTitle: ["Devices and groups", "Dispositivos y grupos"],
  groupsNotRefreshed: [
    "This may be out of date: we couldn’t load the latest.",
    "Puede estar desactualizado: no pudimos cargar lo más reciente.",
  ],
  // Managing a group
  editGroup: ["Edit group", "Editar grupo"],
  editDevices: ["Edit devices", "Editar dispositivos"],
  statusActive: ["Internet is on", "El internet está activo"],
  statusActiveDesc: [
    "The devices in this group can go online.",
    "Los dispositivos de este grupo pueden conectarse.",
  ],
  statusPaused: ["Internet is paused", "El internet está en pausa"],
  statusPausedDesc: ["Until you resume it.", "Hasta que lo reanudes."],
  pausedUntilToday: ["Until [X] today.", "Hasta hoy a las [X]."],
  pausedUntilTomorrow: ["Until [X] tomorrow.", "Hasta mañana a las [X]."],
  statusDowntime: ["Internet is off for a downtime", "El internet está en descanso"],
  statusDowntimeDesc: [
    "It comes back when the downtime ends or you switch it off.",
    "Vuelve cuando termine el descanso o lo desactives.",
  ],
  statusSuspended: ["Your service is suspended", "Tu servicio está suspendido"],
  pauseGroup: ["Pause group", "Pausar grupo"],
  resumeGroup: ["Resume group", "Reanudar grupo"],
  pauseGroupTitle: ["Pause [[X]]", "Pausar [[X]]"],
  pauseGroupDesc: [
    "For how long should its devices stay offline?",
    "¿Cuánto tiempo deben quedar sin conexión sus dispositivos?",
  ],
  pauseGroupDisclaimer: [
    "Calls and texts keep working. You can resume at any time.",
    "Las llamadas y los textos siguen funcionando. Puedes reanudar cuando quieras.",
  ],
  pauseHalfHour: ["30 minutes", "30 minutos"],
  pauseOneHour: ["1 hour", "1 hora"],
  pauseTwoHours: ["2 hours", "2 horas"],
  pauseFourHours: ["4 hours", "4 horas"],
  pauseUntilResumed: ["Until I resume", "Hasta que lo reanude"],
  deviceGroupPauseSuccess: ["[[X]] is paused", "[[X]] está en pausa"],
  deviceGroupResumeSuccess: ["[[X]] is back online", "[[X]] volvió a conectarse"],
  deviceGroupChangesSaved: ["Changes to [[X]] saved", "Se guardaron los cambios de [[X]]"],
  deviceGroupCreated: ["[[X]] was created", "Se creó [[X]]"],
  deviceGroupDeleted: ["[[X]] was deleted", "Se eliminó [[X]]"],
  deleteDeviceGroupTitle: ["Delete [[X]]?", "¿Eliminar [[X]]?"],
  deleteDeviceGroupDesc: [
    "Its pause and its downtimes end. The devices stay on your network.",
    "Su pausa y sus descansos terminan. Los dispositivos siguen en tu red.",
  ],
  deleteGroupLabel: ["Delete group", "Eliminar grupo"],
  keepThisGroupLabel: ["Keep this group", "Conservar este grupo"],
  // The forms
  groupNamePlaceholder: ["Group name", "Nombre del grupo"],
  changeImage: ["Change image", "Cambiar imagen"],
  chooseImageTitle: ["Choose an image", "Elige una imagen"],
  imageName: ["Image [[X]]", "Imagen [[X]]"],
  selectDevicesHeader: ["Select devices", "Elige los dispositivos"],
  selectDeviceDesc: [
    "A device can be in one group at a time.",
    "Cada dispositivo puede estar en un solo grupo.",
  ],
  suspendedDeviceTitle: ["This device is suspended", "Este dispositivo está suspendido"],
  suspendedDeviceDesc: [
    "You can change its group once its service is restored.",
    "Podrás cambiar su grupo cuando se restablezca su servicio.",
  ],
  save: ["Save", "Guardar"],
  close: ["Close", "Cerrar"],
  saveChanges: ["Save changes", "Guardar cambios"],
  unsavedChangesTitle: ["Save your changes?", "¿Guardar los cambios?"],
  unsavedChangesDesc: [
    "If you leave now, your changes to this group are lost.",
    "Si sales ahora, se perderán los cambios de este grupo.",
  ],
  discardChanges: ["Discard changes", "Descartar cambios"],
  // What is refused
  missingRequiredItems: ["Name and devices are missing", "Faltan el nombre y los dispositivos"],
  missingRequiredItemsDesc: [
    "Name the group and select at least one device.",
    "Ponle un nombre al grupo y elige al menos un dispositivo.",
  ],
  completeRequiredField: ["The name is missing", "Falta el nombre"],
  completeRequiredFieldDesc: ["Enter a name for this group.", "Escribe un nombre para este grupo."],
  duplicateDGNameError: ["Another group has this name.", "Otro grupo ya tiene este nombre."],
  nameLengthError: ["Must be 1-32 characters.", "Debe tener de 1 a 32 caracteres."],
  nameCharactersError: ["A name can’t have [[X]].", "Un nombre no puede llevar [[X]]."],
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
  changeFailedTitle: ["That didn’t go through", "No se pudo completar"],
  changeFailedDesc: ["We couldn’t make this change.", "No pudimos hacer este cambio."],
  failedAgainTitle: ["It’s still not working", "Sigue sin funcionar"],
  failedAgainDesc: ["Please try again later.", "Inténtalo de nuevo más tarde."],
  retry: ["Try again", "Reintentar"],
  undo: ["Undo", "Deshacer"],
  // Downtimes
  setDowntime: ["Set downtime", "Descansos"],
  downtimesHeader: ["Downtimes", "Descansos"],
  manageDowntimesDesc: ["Your switches are saved when you close this.", "Los cambios se guardan al cerrar."],
  createNewDowntimeSchedule: ["Create a downtime schedule", "Programar un descanso"],
  newDowntimeTitle: ["New downtime", "Nuevo descanso"],
  editDowntimeTitle: ["Edit downtime", "Editar descanso"],
  unNamedDowntime: ["Downtime", "Descanso"],
  downtimeNamePlaceholder: ["Name (optional)", "Nombre (opcional)"],
  downtimeSwitch: ["Use this schedule", "Usar este horario"],
  downtimeDays: ["Days", "Días"],
  downtimeStart: ["Starts", "Empieza"],
  downtimeEnd: ["Ends", "Termina"],
  downtimeDisclaimer: [
    "The group’s devices have no internet during a downtime. One that ends before it starts runs until the next day.",
    "Los dispositivos del grupo no tienen internet durante un descanso. Si termina antes de empezar, dura hasta el día siguiente.",
  ],
  noDaysError: ["Choose at least one day.", "Elige al menos un día."],
  sameTimesError: ["Choose an end that differs from the start.", "Elige un final distinto del inicio."],
  duplicateDowntime: [
    "This group already has a downtime with these days and times.",
    "Este grupo ya tiene un descanso con estos días y horas.",
  ],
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
  changeUndone: ["Change undone", "Se deshizo el cambio"],
};

/** A home that awaits its installation has no gateway that could be offline. */
const WORDS_BEFORE_INSTALLATION: Partial<typeof WORDS> = {
  rgOfflineTitle: ["Your internet isn’t installed yet", "Tu internet aún no está instalado"],
  rgOfflineDesc: [
    "You can group your devices once it is.",
    "Podrás agrupar tus dispositivos cuando lo esté.",
  ],
};

export function groupLabels(call: Call, awaitsInstallation: boolean): GroupLabels {
  const say = speaking(call);
  const words = awaitsInstallation ? { ...WORDS, ...WORDS_BEFORE_INSTALLATION } : WORDS;
  return {
    ...Object.fromEntries(Object.entries(words).map(([key, text]) => [key, say(...text)])),
    connectionType: { Wired: "Ethernet", Cellular: say("Cellular", "Celular"), WiFi: "Wi-Fi" },
    deviceGroupIcons: groupPictureUrls(call),
  };
}
