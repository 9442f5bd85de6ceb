/** An installed app has all of its code. */
export const renewApp = async () => {};
