export const en = { navButtons: { back: "Back", close: "close" } };
