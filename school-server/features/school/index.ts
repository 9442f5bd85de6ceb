/*
 * Answers the app's requests for the school's settings, introduction, legal texts and place
 * lookups, and takes the return from the Teams sign-in. The settings answer is put together anew
 * on each request from the kept settings, the server's own origin and, where one is asked for, the
 * headquarter's colours. The Teams return writes into those kept settings, so a later settings
 * answer carries what it stored.
 */
import { anyone, type Answers, Denial, file, found, Refusal } from '../../tools/table.ts';

export { seed } from './seed.ts';

/** The id in the app's build record; a test may give the settings another one. */
const buildId = '129';

/** Where the identity platform tells that the school may arrange meetings. */
const teamsReturn = '/es/teams/';

/** The homes of the headquarters that have another one than the usual menu. */
const homes: Record<number, string> = { 2: '3', 3: '2' };

export const answers: Answers = {
  'GET /es/api/v1/schools/:id/?headquarter?': anyone(
    ({ school: { settings: kept, headquarters }, params, query, origin }) => {
      // Only a leading slash is replaced, so a full address passes unchanged. With an origin of
      // http the path "/realtime" gets ws in front, and with https it gets wss, because just the
      // letters "http" are swapped.
      const database_url = kept.database_url.replace(/^\//, `${origin.replace('http', 'ws')}/`);
      const url_response_teams = origin + teamsReturn;
      const settings = { ...kept, database_url, url_response_teams };
      if (![buildId, String(settings.id)].includes(params.id ?? '')) {
        throw new Refusal(404, `No school ${params.id}`);
      }
      // The query can also bring the text "null", which counts as no headquarter.
      if (!query.headquarter || query.headquarter === 'null') return settings;
      const { id, school } = found(headquarters, query.headquarter);
      const { primary_color, secondary_color, header_color } = school;
      // Only the text '1' gives way to a headquarter's own home: headquarter 2 gets '3',
      // headquarter 3 gets '2' and others keep '1'.
      const home_template =
        kept.home_template === '1' ? (homes[id] ?? kept.home_template) : kept.home_template;
      return { ...settings, home_template, primary_color, secondary_color, header_color };
    },
  ),
  [`GET ${teamsReturn}?code&state`]: anyone(({ school: { settings }, query }) => {
    settings.token_teams = query.code!;
    settings.refresh_token_teams = query.code!;
    return file(
      'text/html; charset=utf-8',
      '<!doctype html><link rel="icon" href="data:,"><p>Listo. Puedes volver a la app.</p>',
    );
  }),
  'GET /es/api/v1/headquarters/intro/': anyone(({ school: { intro } }) => intro),
  'GET /es/api/v1/headquarters/terms_and_conditions/': anyone(({ school: { terms } }) => terms),
  'GET /es/api/v1/headquarters/privacy_policies/': anyone(({ school: { privacy } }) => {
    if (!privacy) throw new Denial(404, 'The school has no privacy policy');
    return privacy;
  }),
  'GET /maps/api/geocode/json?key&address': anyone(({ query }) => {
    const formatted_address = `${query.address}, Bogotá, Colombia`;
    // The same point answers whatever address is asked for; an empty address gives no results.
    const location = { lat: 4.6533, lng: -74.0836 };
    const place = { place_id: 'p1', formatted_address, geometry: { location } };
    return query.address
      ? { status: 'OK', results: [place] }
      : { status: 'ZERO_RESULTS', results: [] };
  }),
};
