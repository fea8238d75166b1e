/*
 * Builds the content of the internet backup pages: the offer with its activation step, the terms,
 * the confirmation and the settings. Each builder gets a speaker for the request's language and
 * hands it the English text first and the Spanish second. Clicks are reported through clicked, and
 * whole pages through pageReport. Only settings looks at a home; the other builders depend on the
 * request alone, so their text is the same whatever the state of the backup.
 */
import type {
  ActivationConfirmation,
  ActivationContent,
  BackupOffer,
  BackupSettings,
  FaqContent,
} from "@quarvel/features/internet/backup/content";
import { speaking } from "../../frame/language";
import type { Call } from "../../frame/routes";
import type { Home } from "../household/model";
import { pageReport } from "../services/reports";
import { backupDevices } from "./backup";
import { clicked, helpOptions } from "./home";
import { internetPictureUrl } from "./pictures";

/**
 * The common start of the report paths on these pages. Changing it renames the reports of pages
 * and clicks alike; only the Cancel click, which goes to "home", stays as it is.
 */
const PATH = "services/internet/backup";

/**
 * Shared by the offer and the settings, so an edit shows on both. Nothing is filtered by platform
 * here: the permission question is sent twice, once as "ios" and once as "android", and whoever
 * shows the list has to choose by faqType.
 */
function faq(call: Call): FaqContent {
  const say = speaking(call);
  // Expects text that is already in the right language. The faqType is a plain string, so the
  // compiler won't catch a misspelt one.
  const item = (faqType: string, question: string, answer: string) => ({ faqType, question, answer });
  // The answers are HTML, unlike the activation texts with their ** and [[ ]] marks. A new answer
  // needs its own tags, closed in both languages.
  return {
    title: say("Questions about backup", "Preguntas sobre el respaldo"),
    cta: { label: say("Read the FAQ", "Leer las preguntas frecuentes"), ...clicked("FAQ", `${PATH}/faq`) },
    items: [
      item(
        "both",
        say("What does it cost?", "¿Cuánto cuesta?"),
        say(
          "<p>Nothing. Backup data <b>doesn't count</b> against your wireless plan.</p>",
          "<p>Nada. Los datos de respaldo <b>no se descuentan</b> de tu plan móvil.</p>",
        ),
      ),
      item(
        "both",
        say("What happens in an outage?", "¿Qué pasa durante una interrupción?"),
        say(
          "<ol><li>Your gateway notices the outage.</li><li>It connects through a backup phone at home.</li><li>It switches back when your service returns.</li></ol>",
          "<ol><li>Tu puerta de enlace detecta la interrupción.</li><li>Se conecta a través de un teléfono de respaldo en casa.</li><li>Vuelve a tu servicio cuando se restablece.</li></ol>",
        ),
      ),
      item(
        "both",
        say("Will it drain my battery?", "¿Agotará mi batería?"),
        say(
          "<p>Only while it carries your home. Plug your phone in during an outage.</p>",
          "<p>Solo mientras conecta tu hogar. Enchufa tu teléfono durante una interrupción.</p>",
        ),
      ),
      item(
        "ios",
        say("Which permission does it need?", "¿Qué permiso necesita?"),
        say(
          "<p>Allow Local Network for myQuarvel in Settings.</p>",
          "<p>Permite la red local para myQuarvel en Configuración.</p>",
        ),
      ),
      item(
        "android",
        say("Which permission does it need?", "¿Qué permiso necesita?"),
        say(
          "<p>Allow Nearby devices for myQuarvel in Settings.</p>",
          "<p>Permite dispositivos cercanos para myQuarvel en Ajustes.</p>",
        ),
      ),
    ],
  };
}

/**
 * Makes the pair of reports for a control that switches backup on: one for the gesture and one for
 * the submission. The swipe in the activation step and the enable button of the offer both use it,
 * and both name the confirmation as their destination.
 */
const activationReports = (linkName: string) => {
  // Only the linkClick part of what clicked returns is wanted, because the two reports below give
  // it a different shape.
  const { linkClick } = clicked(linkName, `${PATH}/confirmation`).analytics;
  // The submission nests the same click details under data and adds an event code, so both reports
  // agree on the link. The code is the same for both controls; only the link name tells them
  // apart.
  return {
    swipeClick: linkClick,
    swipeSubmit: { data: { ...linkClick, eventCode: "myQuarvel_InternetBackup_Activate_Submit" } },
  };
};

/**
 * Sent as part of the offer, not as an answer of its own. The agreement is worded twice: as plain
 * text for the checkbox, and with a marked part in the first of the footer's ctas.
 */
function activation(call: Call): ActivationContent {
  const say = speaking(call);
  // The ** and [[ ]] marks are part of the text and have to survive in each translation. The two
  // footer ctas report differently: the terms carry what clicked returns, while the swipe carries
  // the swipeClick and swipeSubmit pair. The FAQ and settings links here have a label only and
  // report nothing.
  return {
    header: {
      title: say("Turn on internet backup", "Activa el respaldo de internet"),
      description: say(
        "**This phone** becomes a backup device for your home.",
        "**Este teléfono** será un equipo de respaldo de tu hogar.",
      ),
    },
    content: {
      title: say("Before you start", "Antes de empezar"),
      cta: { label: say("Questions? [[Read the FAQ]]", "¿Dudas? [[Lee las preguntas frecuentes]]") },
      activationCard: {
        title: say("Keep Wi-Fi and mobile data on", "Mantén activos el Wi-Fi y los datos"),
        description: say(
          "Your phone needs both to reach the gateway.",
          "Tu teléfono necesita ambos para llegar a la puerta de enlace.",
        ),
      },
    },
    footer: {
      title: say("Terms", "Términos"),
      description: say(
        "You can switch backup off at any time.",
        "Puedes desactivar el respaldo cuando quieras.",
      ),
      checkboxLabel: say("I agree to the backup terms", "Acepto los términos del respaldo"),
      ctas: [
        {
          label: say("I agree to the [[backup terms]]", "Acepto los [[términos del respaldo]]"),
          ...clicked("Terms", `${PATH}/terms`),
        },
        {
          label: say("Swipe to activate", "Desliza para activar"),
          analytics: activationReports("Swipe to activate"),
        },
      ],
    },
    permissionsErrorToast: {
      message: say(
        "Backup needs your permission to find the gateway.",
        "El respaldo necesita tu permiso para encontrar la puerta de enlace.",
      ),
      cta: { label: say("Open settings", "Abrir la configuración") },
    },
    pageNavigations: { cancel: { text: say("Cancel", "Cancelar"), ...clicked("Cancel", "home") } },
    analytics: pageReport("Internet Backup Activation", `${PATH}/activation`),
  };
}

/**
 * One answer carries the offer, the questions and the activation step, so all three share the
 * language of a single request.
 */
export function offer(call: Call): BackupOffer {
  const say = speaking(call);
  // The footer holds two ways on. The enable button reports the confirmation as its destination,
  // while "Get started" reports the activation page. Both are sent each time, and nothing here
  // picks between them.
  return {
    header: {
      title: say("Stay online in an outage", "Sigue conectado durante una interrupción"),
      description: say(
        "Your phone keeps your home Wi-Fi running, at no extra cost.",
        "Tu teléfono mantiene el Wi-Fi de tu hogar, sin costo adicional.",
      ),
      imageUrl: internetPictureUrl(call, "backup"),
    },
    marketingCards: [
      {
        title: say("It switches by itself", "Cambia por sí solo"),
        description: say(
          "Your devices stay on the same Wi-Fi, with the same password.",
          "Tus equipos siguen en el mismo Wi-Fi, con la misma contraseña.",
        ),
        imageUrl: internetPictureUrl(call, "automatic"),
        imageAlt: say("A home with working Wi-Fi", "Un hogar con Wi-Fi"),
      },
      {
        title: say("Nothing to install", "Nada que instalar"),
        description: say(
          "All it takes is the phone that you already have.",
          "Solo necesitas el teléfono que ya tienes.",
        ),
        imageUrl: internetPictureUrl(call, "pocket"),
        imageAlt: say("A phone sharing its signal", "Un teléfono que comparte su señal"),
      },
    ],
    setup: {
      title: say("Easy setup", "Configuración sencilla"),
      details: [
        {
          title: say("Agree to the terms", "Acepta los términos"),
          description: say("Once for each phone.", "Una vez por teléfono."),
        },
        {
          title: say("Give permission", "Da permiso"),
          description: say(
            "So that your phone can find the gateway.",
            "Para que tu teléfono encuentre la puerta de enlace.",
          ),
        },
        {
          title: say("You're covered", "Listo"),
          description: say(
            "Backup starts when you're home during an outage.",
            "El respaldo empieza si estás en casa durante una interrupción.",
          ),
        },
      ],
    },
    faq: faq(call),
    footer: {
      agreementLabel: say(
        "By turning backup on, you agree to the [[backup terms]].",
        "Al activar el respaldo, aceptas los [[términos del respaldo]].",
      ),
      enableCta: {
        label: say("Enable backup", "Activar el respaldo"),
        analytics: activationReports("Enable backup"),
      },
      getStartedCta: {
        label: say("Get started", "Comenzar"),
        ...clicked("Get started", `${PATH}/activation`),
      },
    },
    activation: activation(call),
    analytics: pageReport("Internet Backup Offer", `${PATH}/offer`),
  };
}

/** The bare text. */
export function agreement(call: Call): string {
  // Unlike its neighbours this returns an HTML string, with no labels or reports around it.
  const say = speaking(call);
  // Both languages list the same four points in the same order. Keep them in step, so that
  // customers agree to the same terms in either language.
  return say(
    "<p>Internet backup needs Quarvel home internet and a Quarvel wireless line.</p><ol><li>During an outage, your gateway may use this phone's mobile data.</li><li>Speeds depend on mobile coverage and may be lower than your plan's.</li><li>Backup doesn't work without power at your home.</li><li>You can switch it off at any time.</li></ol>",
    "<p>El respaldo requiere internet para el hogar y una línea móvil de Quarvel.</p><ol><li>Durante una interrupción, tu puerta de enlace puede usar los datos móviles de este teléfono.</li><li>La velocidad depende de la cobertura y puede ser menor que la de tu plan.</li><li>El respaldo no funciona sin electricidad en tu hogar.</li><li>Puedes desactivarlo cuando quieras.</li></ol>",
  );
}

/**
 * The text claims success without looking at any state, so it only fits once the phone has been
 * switched on.
 */
export function confirmation(call: Call): ActivationConfirmation {
  const say = speaking(call);
  // All four items are sent every time. The first names a condition in onlyWhen, using the same
  // "NO_GATEWAY" that stateOfPhone returns for that trouble, so the two spellings have to match.
  // Only the items about managing backup and how it works name a destination.
  return {
    header: {
      title: say("You're covered", "Tienes respaldo"),
      description: say(
        "This phone is now a backup device for your home.",
        "Este teléfono ya es un equipo de respaldo de tu hogar.",
      ),
    },
    upNext: {
      title: say("Up next", "Lo que sigue"),
      items: [
        {
          icon: "EXCLAMATION_TRIANGLE",
          onlyWhen: "NO_GATEWAY",
          label: say("You're away from home", "No estás en casa"),
          description: say(
            "Backup is ready once this phone is near your gateway.",
            "El respaldo estará listo cuando este teléfono esté cerca de la puerta de enlace.",
          ),
        },
        {
          icon: "BATTERY_CHARGING",
          label: say("Keep your phone charged", "Mantén cargado tu teléfono"),
          description: say("Plug it in during an outage.", "Enchúfalo durante una interrupción."),
        },
        {
          icon: "GEAR",
          destination: "settings",
          label: say("Manage backup", "Administrar el respaldo"),
          description: say(
            "Switch it off, or invite another phone.",
            "Desactívalo o invita a otro teléfono.",
          ),
        },
        {
          icon: "MOBILE_TOWER",
          destination: "faq",
          label: say("How backup works", "Cómo funciona"),
          description: say("Answers to common questions.", "Respuestas a preguntas comunes."),
        },
      ],
    },
    help: helpOptions(call),
    doneLabel: say("Done", "Listo"),
    analytics: pageReport("Internet Backup Confirmation", `${PATH}/confirmation`),
  };
}

/**
 * Sends the wording for each situation at once: connected, not connected or still trying during an
 * outage, ready in normal operation, and switched off. Only isSetUp, isOutage and the device list
 * reflect the home's present state, so a change of state between requests needs no new text.
 */
export function settings(call: Call, home: Home): BackupSettings {
  const say = speaking(call);
  // Used while the phone is trying to connect. The notConnected block has a field of the same name
  // with a different text, so the two can't be merged.
  const outageStayConnected = say(
    "There's an outage. Stay close to your gateway.",
    "Hay una interrupción. Quédate cerca de tu puerta de enlace.",
  );
  // The outage goes out as a yes or no, without its details. The device list can hold the phone in
  // hand with isActiveDevice false, which is why an off status is sent beside the on status. The
  // note that each phone is switched on itself matches switchPhone, which only ever changes the
  // line of the calling phone. The invitation link starts with the request's own site, so it leads
  // back to where the customer is.
  return {
    isSetUp: home.backup.hasAcceptedTerms,
    isOutage: !!home.site.outage,
    rgImageUrl: internetPictureUrl(call, "gateway"),
    backupDevices: backupDevices(call, home),
    outage: {
      connected: {
        outageAllSet: say(
          "There's an outage, but you're all set",
          "Hay una interrupción, pero sigues en línea",
        ),
        gatewayConnected: say("Gateway connected", "Puerta de enlace conectada"),
      },
      notConnected: {
        outageStayConnected: say(
          "There's an outage, and this phone isn't backing you up",
          "Hay una interrupción y este teléfono no te respalda",
        ),
        gatewayNotConnected: say("Gateway not connected", "Puerta de enlace sin conexión"),
      },
      tryingToConnect: {
        outageStayConnected,
        gatewayTryingToConnect: say("Trying to connect", "Intentando conectar"),
      },
    },
    operational: {
      coveredOutage: say("You're covered in an outage", "Tienes respaldo en caso de interrupción"),
      gatewayBackupReady: say("Backup ready", "Respaldo listo"),
    },
    switchedOff: {
      title: say("No phone is backing up your home", "Ningún teléfono respalda tu hogar"),
      badgeText: say("Backup off", "Respaldo desactivado"),
    },
    alertMap: {
      ensureCarrierAndWifiBackup: say(
        "Make sure that Wi-Fi and mobile data are on.",
        "Comprueba que el Wi-Fi y los datos móviles estén activados.",
      ),
      settingsCta: { label: say("Open settings", "Abrir la configuración") },
    },
    header: {
      title: say("Manage internet backup", "Administra el respaldo de internet"),
      description: say(
        "These phones keep your home online during an outage.",
        "Estos teléfonos mantienen tu hogar en línea durante una interrupción.",
      ),
      permissionsCTALabel: say(
        "Backup needs this app's permissions. [[Review them]]",
        "El respaldo necesita los permisos de esta app. [[Revísalos]]",
      ),
    },
    devicesHeader: {
      title: say("Backup devices", "Equipos de respaldo"),
      subtitle: say(
        "In an outage, your gateway uses the nearest one.",
        "Durante una interrupción, tu puerta de enlace usa el más cercano.",
      ),
      note: say(
        "Backup is switched on and off on each phone itself.",
        "El respaldo de cada teléfono se cambia en ese teléfono.",
      ),
    },
    deviceInHand: {
      cta: {
        label: say("Settings for this phone", "Configuración de este teléfono"),
        ...clicked("Device settings", `${PATH}/settings/device`),
      },
      onStatus: say("Backup on", "Activado"),
      offStatus: say("Switched off", "Desactivado"),
    },
    switchModal: {
      title: say("This phone", "Este teléfono"),
      description: say(
        "While backup is on, your gateway can use this phone's mobile data during an outage.",
        "Con el respaldo activado, tu puerta de enlace puede usar los datos de este teléfono durante una interrupción.",
      ),
      switchLabel: say("Use for backup", "Usar como respaldo"),
    },
    invite: {
      title: say("Invite another phone", "Invitar a otro teléfono"),
      message: say(
        "Help keep our home online in an outage.\\nAdd your phone as a backup device:",
        "Ayuda a mantener nuestro hogar en línea durante una interrupción.\\nAgrega tu teléfono como respaldo:",
      ),
      nativeDeeplink: `${call.site}/acctmgmt/deeplink?action=internetBackup`,
      ...clicked("Invite another phone", `${PATH}/invite`),
    },
    faq: faq(call),
    analytics: pageReport("Internet Backup Settings", `${PATH}/settings`),
  };
}
