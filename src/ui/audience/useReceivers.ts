import { useState } from 'react';

import { showAlert } from '@/core/alerts';
import { hasReceiversOfSomeKind, nobody } from '@/core/audience';

import { isComplete } from '../publishing/isComplete';

import type { AudienceChoice } from './useAudience';

interface Options {
  /** Stands over the refusal of a choice that reaches nobody. */
  title: string;
  opensAtOnce?: boolean;
  /** Takes such a choice too. */
  optional?: boolean;
}

/**
 * The receivers of a form as the user last confirmed them in their window: those are sent. What is
 * ticked there and not confirmed stays in the audience.
 */
export function useReceivers(
  audience: AudienceChoice,
  { title, opensAtOnce = false, optional = false }: Options,
) {
  const [isOpen, setIsOpen] = useState(opensAtOnce);
  const [confirmed, setConfirmed] = useState<AudienceChoice['chosen']>({ ...nobody, users: [] });

  return {
    audience,
    confirmed,
    isValid: hasReceiversOfSomeKind(confirmed),
    isOpen,
    open: () => setIsOpen(true),
    close: () => setIsOpen(false),
    confirm: () => {
      if (!isComplete(title, [audience.requirement])) return;
      setConfirmed(audience.chosen);
      if (optional || hasReceiversOfSomeKind(audience.chosen)) setIsOpen(false);
      else showAlert(title, 'Se debe agregar un destinatario');
    },
  };
}

export type Receivers = ReturnType<typeof useReceivers>;
