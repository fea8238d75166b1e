import { buyTwoPhones } from "./twoPhones";

buyTwoPhones("legacy");
