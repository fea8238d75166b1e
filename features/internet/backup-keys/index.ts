/** Kept on the device: whether this phone is enrolled in internet backup. */
export const IB_ENROLLMENT_STATUS = "IB_ENROLLMENT_STATUS";

/** Kept on the device: whether backup is switched on. An enrolled phone may have it off. */
export const IB_ACTIVATION_STATUS = "IB_ACTIVATION_STATUS";
