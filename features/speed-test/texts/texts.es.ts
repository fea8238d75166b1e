/*
 * Holds the Spanish wording of the speed test as one constant tree, grouped by the part of the
 * test it belongs to, from the start card to the results. The tree takes its shape from the
 * English texts, which are imported as a type alone, so this import loads nothing at run time.
 * Some sentences carry slots for values known only later, in two notations: double braces, as in
 * {{plan}}, and double square brackets, as in [[SSID]]. Nothing here fills either kind, so whoever
 * shows such a sentence must put the values in first.
 */
import type { en } from "./texts.en";

/**
 * The annotation holds this tree to the English one: a key that is absent, misspelled or added
 * here alone is a type error, so a new text has to enter both languages together. It compares keys
 * and not wording, so it can't notice a slot lost in translation: {{mbps}} in badMessage and
 * [[CARRIER]] in the cellular headers must keep their spelling and their kind of bracket. Code
 * reaches a text by its dotted path, as Tile does with speedTest.notMeasured, so moving a key to
 * another group means changing the callers too.
 */
export const es: typeof en = {
  speedTest: {
    download: "Descarga",
    upload: "Subida",
    ping: "Ping",
    packetLoss: "Pérdida de paquetes",
    notMeasured: "aún sin medir",
    go: "Iniciar",
    tryAgain: "Intentar de nuevo",
    runAgain: "Hacer otra prueba",
    done: "Listo",
    history: "historial",
    card: {
      noTest: "Aún no hay pruebas.",
      restarting: "Tu puerta de enlace se está reiniciando. Podrás probar cuando vuelva.",
      notLoaded: "No pudimos cargar tu última prueba.",
      run: "Probar la velocidad",
    },
    path: {
      internet: "Internet",
      gateway: "Puerta de enlace",
      wifi: "Wi-Fi",
      cellular: "Red móvil",
      testing: "Probando de {{from}} a {{to}}",
    },
    lander: {
      homeDescription: "Primero probamos tu puerta de enlace y luego este dispositivo.",
      wirelessTitle: "Prueba tu conexión",
      testingCarrier: "Estás probando la velocidad móvil de {{carrier}}",
      about: "Acerca de esta prueba",
      awayHeader: "No estás en el Wi-Fi de tu puerta de enlace",
      awayMessage:
        "Solo probaremos tu puerta de enlace. Conéctate a su Wi-Fi para probar también este dispositivo.",
      disclaimer:
        "La prueba transfiere datos, que pueden contar para tu plan. La velocidad varía según el dispositivo, el lugar y el tráfico.",
    },
    connection: {
      settings: "Abrir la configuración de Wi-Fi",
      cellularQUARVEL: {
        header: "Estás en la red móvil de [[CARRIER]]",
        description:
          "La prueba muestra la velocidad de este dispositivo aquí. Para probar una red Wi-Fi, conéctate primero.",
      },
      cellularNonQUARVEL: {
        header: "Estás en [[CARRIER]], no en Quarvel",
        description: "La prueba muestra la velocidad de ese operador, no la de tu servicio de Quarvel.",
      },
      wifiQUARVEL: {
        header: "Estás en la red de tu hogar, [[SSID]]",
        description:
          "La puerta de enlace muestra la velocidad que llega a tu hogar, y este dispositivo la que queda por Wi-Fi. Para un mejor resultado, pausa los videos y acércate a ella.",
      },
      wifiPublicQUARVEL: {
        header: "Estás en [[SSID]]",
        description: "Es el Wi-Fi público de Quarvel. Su velocidad se comparte con quienes están cerca.",
      },
      wifiUnknownQUARVEL: {
        header: "Estás en [[SSID]]",
        description:
          "El resultado de este dispositivo muestra la velocidad de esta red, que puede no ser de Quarvel.",
      },
      unnamedHeader: "Acerca de tu conexión",
    },
    run: {
      gatewayTitle: "Probando tu puerta de enlace",
      deviceNext: "Ahora, este dispositivo",
      deviceNextDescription: "Cuánta velocidad le llega por Wi-Fi",
      complete: "Prueba terminada",
      resultsComing: "Preparando tus resultados",
    },
    help: {
      eyebrow: "¿Necesitas más ayuda?",
      chat: "Chatea con nosotros",
      store: "Buscar una tienda",
      call: "Llámanos",
    },
    location: {
      title: "Mira qué tan rápido es donde estás",
      description:
        "Esta prueba necesita tu ubicación para saber en qué red estás. Guardamos el lugar con tu resultado.",
      allow: "Permitir ubicación",
      cancel: "Cancelar",
    },
    results: {
      title: "Tus resultados",
      gateway: "Velocidad hasta tu hogar",
      device: "Velocidad hasta este dispositivo",
      testedOn: "Probado en [[DEVICE]]",
      network: "Red",
      connection: "Conexión",
      location: "Ubicación",
      macAddress: "Dirección MAC",
      unavailableHeader: "No se probó este dispositivo",
      unavailableMessage:
        "Conéctate al Wi-Fi de tu puerta de enlace para ver cuánta velocidad llega a este dispositivo.",
      testDevice: "Probar también este dispositivo",
      testGateway: "Probar también tu puerta de enlace",
      noneTitle: "No hay resultados",
      noneDescription: "Haz una prueba para ver tus velocidades.",
      goodHeader: "Tu internet funciona bien",
      goodMessage: "Tu puerta de enlace recibe la velocidad de {{plan}}.",
      badHeader: "Más lento que tu plan",
      badMessage: "{{plan}} ofrece hasta {{mbps}} Mbps. Reinicia tu puerta de enlace y vuelve a probar.",
      fast: {
        header: "Rápido para casi todo",
        message: "El video 4K, los juegos y las videollamadas van sin problemas.",
      },
      fair: {
        header: "Bueno para el uso diario",
        message: "El video HD, la música y las videollamadas deberían funcionar bien.",
      },
      slow: {
        header: "Tu conexión es lenta aquí",
        message: "Los mensajes y la web funcionan, pero el video puede cortarse. Prueba en otro lugar.",
      },
    },
  },
};
