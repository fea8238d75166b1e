/**
 * English label, nested to match the key `message.close`.
 */
export const en = { message: { close: "Close" } };
