import { buyTwoPhones, takeAnotherPhone } from "./twoPhones";

buyTwoPhones("new");
takeAnotherPhone("new");
