const AMOUNT = /^[+-]?(\d+\.?\d*|\.\d+)(e[+-]?\d+)?$/i;

/** Whether the server can read a text as a number: "1,5" and "$100" are none. */
export const isAmount = (text: string) => AMOUNT.test(text.trim());
