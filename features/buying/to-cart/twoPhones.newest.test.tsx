import { buyTwoPhones } from "./twoPhones";

buyTwoPhones("newest");
