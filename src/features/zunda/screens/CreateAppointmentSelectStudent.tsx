/*
 * Shows the platform's toolbar above the empty-content note; it loads nothing and reads no
 * parameters.
 */
import { NoContent } from '@/ui/base/NoContent';

import { Container } from '../components/Container';
import { ZundaToolbar } from '../components/ZundaToolbar';

export const CreateAppointmentSelectStudent = () => (
  <Container>
    <ZundaToolbar label="Plataforma Educativa" />
    <NoContent />
  </Container>
);
