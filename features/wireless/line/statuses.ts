/** Whether a device is insured, and the states of finding that out. */
export const InsuredStatus = {
  INSURED: "INSURED",
  NOT_INSURED: "NOT_INSURED",
  LOADING: "LOADING",
  ERROR: "ERROR",
  CHECK: "CHECK",
} as const;

/** Of an insurance policy. */
export const InsuredResponse = {
  ACTIVE: "ACTIVE",
  SUSPENDED: "SUSPENDED",
  CANCELED: "CANCELED",
  TENTATIVE: "TENTATIVE",
} as const;

/** A device's warranty flag. The warranty cards have finer words of their own. */
export const WarrantyStatus = {
  WARRANTY: "TRUE",
  NO_WARRANTY: "FALSE",
  LOADING: "LOADING",
  ERROR: "ERROR",
} as const;

/** A line's status as billing writes it. */
export const DeviceStatus = { ACTIVE: "A", SUSPENDED: "S", CANCELED: "C", RESERVED: "R" } as const;
