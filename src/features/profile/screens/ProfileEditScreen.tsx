/*
 * Copies the user's profile into a local form, lets the parts of the page change it piece by piece
 * and gives the whole of it to useProfileSaving, which the page's done button starts. The ok
 * parameter decides what ends the page: with it come the fields for a new password, without it the
 * section that leads to confirming the present one.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';

import { navigateTo, useParams } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import { isCorporate } from '@/core/school/corporate';
import { useActions } from '@/core/store/actions';
import type { CoreState } from '@/core/store/store';
import { PillButton } from '@/ui/base/PillButton';
import { useAnswer } from '@/ui/hooks/useLoad';
import { FormPage } from '@/ui/publishing/FormPage';

import { NewPassword } from '../components/NewPassword';
import { PictureChoice } from '../components/PictureChoice';
import { ProfileFields } from '../components/ProfileFields';
import { SecuritySection } from '../components/SecuritySection';
import { formOf, type ProfileEditForm } from '../profileForm';
import { shownFields } from '../shownFields';
import { TITLE, useProfileSaving } from '../useProfileSaving';

/** Lets the user change the own account and profile, all of it in one go. */
export function ProfileEditScreen() {
  const { ok } = useParams(RouteNames.PROFILE_EDIT);
  const user = useSelector((state: CoreState) => state.user);
  const school = useSelector((state: CoreState) => state.school);
  // The initializer runs on the first render only, so a profile that changes in the store later
  // does not overwrite what the user has typed.
  const [form, setForm] = useState(() => formOf(user.profile));
  // Merging into the latest state, not the rendered one, keeps two quick changes from undoing each
  // other: after { email } and then { location } both are there.
  const change = (part: Partial<ProfileEditForm>) => setForm((now) => ({ ...now, ...part }));
  const sending = useProfileSaving(form);

  const { getPublicGroups } = useActions();
  // As long as groups is undefined or has no results, the button for the interests stays away.
  const { data: groups } = useAnswer(getPublicGroups);
  const shown = shownFields({ user, school });
  const corporate = isCorporate(user.member?.headquarters?.school?.id);
  const fields = { form, onChange: change };

  return (
    <FormPage
      title={TITLE}
      done="Hecho"
      onDone={sending.start}
      sending={sending}
      banner={<PictureChoice {...fields} />}
    >
      {shown.interests && Boolean(groups?.results.length) && (
        <PillButton
          outlined
          label="Cambiar Intereses"
          onPress={() => navigateTo(RouteNames.HOME_ASSOCIATE_GROUPS, { is_edit: true })}
        />
      )}
      <ProfileFields {...fields} shown={shown} />
      {ok && <NewPassword {...fields} corporate={corporate} />}
      {!ok && shown.password && <SecuritySection corporate={corporate} />}
    </FormPage>
  );
}
