import { recordOf } from '@/core/server/answers';
import { APIRoutes } from '@/core/server/config';
import { lookUp } from '@/core/server/request';

interface WorkCertificateRequest {
  /** Whom the certificate is for. */
  addressed_to: string;
  /** Which salary it states. */
  salary: string;
}

/** Has the server write a certificate; `certificate` is missing when its answer tells nothing. */
export const createCertificate = (
  { addressed_to, salary }: WorkCertificateRequest,
  signal: AbortSignal,
) =>
  lookUp(`${APIRoutes.CERTIFICATE}create_certificate/`, {
    form: [
      ['addressed_to', addressed_to],
      ['salary', salary],
    ],
    take: (answer) => ({ certificate: recordOf<{ pdf?: string }>(answer) }),
    signal,
  });
