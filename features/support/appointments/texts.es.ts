import type { en } from "./texts.en";

export const es: typeof en = {
  appointments: {
    notLoaded: "No pudimos cargar tu visita",
    none: "No hay visitas programadas",
    noneDescription: "Cuando reserves una visita técnica, aparecerá aquí.",
    time: "Llegada",
    shortDayFormat: "D MMM",
    done: "Listo",
    moved: "Tu visita cambió de horario",
    kind: { Install: "Tu instalación", Repair: "Tu visita de reparación", other: "Tu visita técnica" },
    action: {
      reschedule: "Reprogramar",
      addToCalendar: "Agregar al calendario",
      phone: "Llamar sobre esta visita",
      cancel: "Cancelar la visita",
    },
    schedule: {
      scheduleAnAppointmentHeaderText: "Elige otro horario",
      descriptionText: "Tu horario actual sigue reservado hasta que confirmes otro.",
      listTitle: "Próximos horarios",
      chooseDateText: "Elegir un día",
      showTimesText: "Ver horarios",
      noSlotsText: "Este día no tiene horarios libres. Elige otro.",
      noDaysText: "Ahora no hay horarios libres. Vuelve a mirar mañana o llámanos.",
      scheduleButtonText: "Reservar este horario",
      somethingWrongErrorText: "No pudimos cargar los horarios libres.",
      tryAgainText: "Intentar de nuevo",
      noAppointmentsAvailableText: "No pudimos reservar ese horario. Puede que se acabe de ocupar.",
      tryAnotherDayButtonText: "Probar otro día",
      doubleTapSelect: "Toca dos veces para elegir",
    },
    unknown: {
      header: "No sabemos si tu visita cambió de horario",
      description: "No recibiste nuestra respuesta. Revisa tu visita antes de reservar otro horario.",
      button: "Ver tu visita",
    },
    cancel: {
      confirmation: {
        header: "¿Cancelar esta visita?",
        subDesc: "Nadie irá ese día.",
        primaryCta: "Sí, cancelarla",
        secondaryCta: "Conservarla",
      },
      progress: { header: "Cancelando tu visita", subDesc: "", primaryCta: "", secondaryCta: "" },
      success: { header: "Tu visita está cancelada", subDesc: "", primaryCta: "Listo", secondaryCta: "" },
      error: {
        header: "No pudimos cancelar tu visita",
        subDesc: "Vuelve a intentarlo.",
        primaryCta: "Intentar de nuevo",
        secondaryCta: "Cerrar",
      },
      unknown: {
        header: "No sabemos si tu visita está cancelada",
        subDesc:
          "No recibiste nuestra respuesta. Cierra este mensaje para ver tu visita o vuelve a intentarlo.",
        primaryCta: "Intentar de nuevo",
        secondaryCta: "Cerrar",
      },
    },
  },
};
