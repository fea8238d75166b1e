/** Kept on the device: whether this phone is enrolled in internet backup. */
export const IB_ENROLLMENT_STATUS = "IB_ENROLLMENT_STATUS";
