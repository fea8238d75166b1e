/**
 * English state words shown beside a switch, looked up as "stateToggle.on" and "stateToggle.off".
 */
export const en = { stateToggle: { on: "ON", off: "OFF" } };
