import { buyTwoPhones, takeAnotherPhone } from "./twoPhones";

buyTwoPhones("newest");
takeAnotherPhone("newest");
