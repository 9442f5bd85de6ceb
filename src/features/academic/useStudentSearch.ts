import { useState } from 'react';

import { showAlert } from '@/core/alerts';

/**
 * Looks students up by a part of their name, which the platform writes in capitals. When nobody is
 * found, all stay.
 */
export function useStudentSearch<Student>(
  students: Student[],
  nameOf: (student: Student) => string | undefined,
) {
  const [text, setText] = useState('');
  const among = (typed: string) =>
    students.filter((student) => nameOf(student)?.includes(typed.toUpperCase()));
  const search = (typed: string) => {
    setText(typed);
    if (typed && among(typed).length === 0)
      showAlert('Inasistencia', 'No se encontraron resultados');
  };
  const found = among(text);
  return { text, search, shown: found.length > 0 ? found : students };
}
