/*
 * Gives users a code made from their profile id and turns a scanned code back into a profile. Both
 * directions must keep the same "qr-" form. The remaining answers look up a profile by id and draw
 * a given text as a picture.
 */
import { qrPicture } from '../../pictures/qr.ts';
import { profileOf } from '../../tools/accounts.ts';
import { studiesOf } from '../../tools/profiles.ts';
import { anyone, type Answers, file, form, found, token } from '../../tools/table.ts';

/** The codes by which people show who they are. */
export const codeAnswers: Answers = {
  'GET /es/api/v1/accounts/generate_qr_token/': token(({ school, user: { profile } }) => ({
    status: 'success',
    code: `qr-${profile.id}`,
    info: { id: profile.id, student_level: studiesOf(school, profile.id)?.level ?? '' },
  })),
  'POST /es/api/v1/accounts/generate_qr_token/': token(form('param'), ({ school, form: sent }) => {
    // The code may stand anywhere in the text: "qr-12" gives 12. Text without one gives NaN, which
    // equals no id.
    const profile = profileOf(school, Number(/qr-(\d+)/.exec(sent.text('param'))?.[1]));
    if (!profile) return { message: 'invalid' };
    const group = studiesOf(school, profile.id);
    const group_info = group && { id: group.id, name: group.name };
    return { message: 'ok', user_info: { ...profile, group_info } };
  }),
  'GET /es/api/v1/accounts/profile_info/:id/': token(({ school, params }) => {
    const { id, identification_id } = found(
      school.accounts.map(({ profile }) => profile),
      params.id,
    );
    return { id, identification_id, student_level: studiesOf(school, id)?.level ?? '' };
  }),
  'GET /es/api/v1/events_invitation/qr_code/?text': anyone(({ query }) =>
    file('image/svg+xml', qrPicture(query.text ?? '')),
  ),
};
