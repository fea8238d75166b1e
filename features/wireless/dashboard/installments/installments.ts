import type { LineAction } from "@quarvel/features/wireless/line";

/** A stretch of the installment plan, such as the one up to an early upgrade. */
export interface InstallmentStretch {
  payments: number;
  paid: number;
}

export interface InstallmentsData {
  hasInstallments?: boolean;
  labels?: {
    /** Good news above the card. */
    banner?: string;
    title?: string;
    titleHighlight?: string;
    subtitle?: string;
    subtitleHighlight?: string;
    paid?: string;
    remaining?: string;
  };
  stretches?: InstallmentStretch[];
  upgrade?: LineAction;
  details?: LineAction;
}
