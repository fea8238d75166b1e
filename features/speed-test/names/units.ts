const KBPS_PER_MBPS = 1000;

/** Engine and gateway report kilobits a second; customers read megabits. */
export const toMbps = (kbps: number) => Math.round((kbps / KBPS_PER_MBPS) * 100) / 100;

export const toKbps = (mbps: number) => Math.round(mbps * KBPS_PER_MBPS);

/** What stands for a figure that has not been measured. */
export const NO_FIGURE = "--";

export const PUBLIC_QUARVEL_WIFI = "Quarvel Passpoint";
