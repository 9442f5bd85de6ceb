import { qrPicture } from '../../pictures/qr.ts';
import { profileOf, type School } from '../../school.ts';
import { anyone, type Answers, file, form, found, token } from '../../tools/table.ts';

/** The level and the group in which somebody studies. */
const studiesOf = ({ groups }: School, student: number) =>
  groups
    .flatMap(({ name: level, grades }) =>
      grades.flatMap((grade) => grade.groups.map((group) => ({ level, ...group }))),
    )
    .find(({ students }) => students.includes(student));

/** The codes by which people show who they are. */
export const codeAnswers: Answers = {
  'GET /es/api/v1/accounts/generate_qr_token/': token(({ user: { profile } }) => ({
    status: 'success',
    code: `qr-${profile.id}`,
    info: { id: profile.id },
  })),
  'POST /es/api/v1/accounts/generate_qr_token/': token(form('param'), ({ school, form: sent }) => {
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
