import { Platform } from 'react-native';

import { SchoolBuildConfig } from '@/core/server/config';
import type { CoreState } from '@/core/store/store';

const partsOf = (version: string) => version.split('.').map(Number);

/** Whether a version such as "1.0.46" comes after another one, number by number. */
function isNewer(version: string, other: string) {
  const [parts, others] = [partsOf(version), partsOf(other)];
  for (let index = 0; index < Math.max(parts.length, others.length); index += 1) {
    const difference = (parts[index] ?? 0) - (others[index] ?? 0);
    if (difference) return difference > 0;
  }
  return false;
}

/** Whether the school asks for a newer app than this one. */
export function isOutdated({ user, school }: CoreState) {
  const { version_app_ios, version_app_android } = SchoolBuildConfig.school;
  const installed = Platform.OS === 'ios' ? version_app_ios : version_app_android;
  const { version_app } = school;
  if (!user.member?.headquarters?.school?.update_app || !version_app) return false;
  return isNewer(version_app, installed);
}
