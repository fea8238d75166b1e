/*
 * Holds the Spanish texts. The type makes a missing or misspelled key fail to compile, but it
 * doesn't check the [[X]] and [[Y]] marks, which must be kept by hand.
 */
import type { en } from "./texts.en";

export const es: typeof en = {
  billBreakdown: {
    linkText: "Ver todos los estados de cuenta",
    billActivity: "Actividad de la factura",
    billNuanceText: "La factura de este mes es [[X]] [[Y]] que la del mes pasado",
    whatChanged: "Ver qué cambió",
    billTotal: "Factura de [[X]]",
    lower: "más baja",
    higher: "más alta",
    monthlyCharges: "Cargos mensuales de [[X]]",
    taxes: "Todos los recargos, impuestos y cargos",
    companyFees: "Cargos y recargos de la compañía",
    regulatoryCost: "Costos administrativos y regulatorios",
  },
};
