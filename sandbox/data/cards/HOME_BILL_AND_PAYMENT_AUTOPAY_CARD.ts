export { default } from "./ACCOUNT_LANDER_AUTOPAY_CARD";
