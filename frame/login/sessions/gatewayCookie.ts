export const BRENLOWMGW_COOKIE_NAME = "brenlowmgw";
