export const en = { modal: { close: "Close" } };
