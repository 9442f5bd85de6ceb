/** The dates of the month calendar, of which the app only sets the language. */
declare module 'xdate' {
  const XDate: { locales: object; defaultLocale: string };
  export default XDate;
}
