/*
 * Collects the name, description and picture of a new kind of award and posts them as one form.
 * The fields and the picker write into the same state object through `change`, and the sending
 * reads that object when the button is pressed.
 */
import { useState } from 'react';

import { showAlert, succeeded } from '@/core/alerts';
import { AppConstants } from '@/core/constants';
import { RouteNames } from '@/core/navigation/routeNames';
import { useActions } from '@/core/store/actions';
import { pickMedia } from '@/platform/gallery';
import { CachedImage } from '@/ui/base/CachedImage';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { TextInputLabel } from '@/ui/fields/TextInputLabel';
import { useModuleNames } from '@/ui/hooks/useModuleNames';
import { useWayBack } from '@/ui/hooks/useWayBack';
import { FileField } from '@/ui/publishing/FileField';
import { FormPage } from '@/ui/publishing/FormPage';
import { usePick } from '@/ui/publishing/usePick';
import { useSending } from '@/ui/publishing/useSending';

import * as AwardsActions from '../requests';
import type { AwardForm } from '../requests';

/**
 * Passed to the gallery with each pick: the box comes from the app's constants for awards, next to
 * the quality.
 */
const SIZE = { box: AppConstants.IMAGE_DEFAULT_SIZE.awards, quality: 1 };

/** Adds a kind of award to those that the school gives. */
export function AwardCreateScreen() {
  const { name_singular } = useModuleNames(RouteNames.AWARDS);
  const { postAwardsNew } = useActions(AwardsActions);
  const goBack = useWayBack();
  const [form, setForm] = useState<AwardForm>({ name: '', description: '', image: null });
  // Merges the given fields into the latest form, not into the one of the render that started the
  // change. A picture that arrives after the user has typed a name therefore sets only `image` and
  // keeps the name.
  const change = (entries: Partial<AwardForm>) => setForm((now) => ({ ...now, ...entries }));

  // The gallery answers with a list. At most one picture is asked for, so the first entry is the
  // whole choice, and an empty list yields undefined.
  const pick = usePick(
    async () => (await pickMedia({ onlyPictures: true, most: 1 }, SIZE))[0],
    (image) => change({ image }),
  );

  const sending = useSending(async (signal) => {
    // On failure the function stops before the alert and the way back, so the page stays open with
    // what was entered.
    if (!succeeded(await postAwardsNew(form, signal), 'Mensajes')) return;
    showAlert('Mensajes', `${name_singular} creada exitosamente`);
    // The page is left right after the alert is requested, without waiting for the user to close
    // it.
    goBack();
  });

  return (
    <FormPage
      title={`Nueva ${name_singular}`}
      done="Hecho"
      onDone={sending.start}
      sending={sending}
    >
      <TextInputLabel
        label={`Nombre de la ${name_singular}`}
        changeValue={(name) => change({ name })}
      />
      <TextInputLabel
        multiline
        label="Descripción"
        changeValue={(description) => change({ description })}
      />
      <FileField
        label={`Imagen de la ${name_singular}`}
        change="cambiar Imagen"
        icon="image"
        hint="Solo se permiten archivos en formato png, con una dimensión máxima de 100px x 100px."
        onPress={pick}
      >
        {form.image && (
          <CachedImage
            source={form.image}
            resizeMode="contain"
            style={[GlobalStyles.width_80, GlobalStyles.height_80, GlobalStyles.mxy_10]}
          />
        )}
      </FileField>
    </FormPage>
  );
}
