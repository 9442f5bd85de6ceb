import { useRoute } from '@react-navigation/native';
import { useEffect } from 'react';

import { keepForm } from '@/core/navigation/openForms';

/** Says that somebody writes on the page: then only he closes it, and what others open lies over it. */
export function useOpenForm(isOpen = true) {
  const { key } = useRoute();
  useEffect(() => (isOpen ? keepForm(key) : undefined), [isOpen, key]);
}
