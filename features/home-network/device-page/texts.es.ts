import type { en } from "./texts.en";

export const es: typeof en = {
  devicePage: {
    pause: { title: "Pausar", description: "Desconéctalo por un rato" },
    resume: { title: "Reanudar", description: "Vuelve a conectarlo" },
    prioritize: { title: "Dar prioridad", description: "Que vaya primero si la red está ocupada" },
    deprioritize: { title: "Quitar prioridad", description: "Va primero si la red está ocupada" },
    troubleshoot: { title: "Solucionar", description: "Encuentra y corrige un problema" },
    block: { title: "Bloquear", description: "Mantenlo fuera de tu red" },
    unblock: { title: "Desbloquear", description: "Deja que vuelva a usar tu red" },
    pausedWithProfile: "En pausa con el perfil {name}",
    connection: "Conexión",
    vpn: {
      title: "VPN",
      off: "Cifra su tráfico y oculta dónde está.",
      on: "Protegido a través de {location}",
      onSomewhere: "Protegido",
    },
    line: {
      unlinked: "¿Este dispositivo está en tu plan móvil?",
      link: "Vincúlalo con su línea",
      linked: "Vinculado con la línea de {name}",
      change: "Cambiar o desvincular",
    },
    association: {
      chooseLine: "¿Qué línea usa {name}?",
      chooseDevice: "¿Qué dispositivo usa la línea de {name}?",
      explanation: "Al vincularlos, los reconocemos como un solo dispositivo en Wi-Fi y con datos móviles.",
      save: "Guardar",
      linked: "El dispositivo y la línea están vinculados",
      unlinked: "El dispositivo y la línea ya no están vinculados",
    },
  },
};
