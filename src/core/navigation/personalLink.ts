import { ServiceSettings } from '../server/config';
import type { UserProfile } from '../session/types';

/** Two outside pages greet the user by name or number; every other link stays as it is. */
export function personalLink(link: string, profile: UserProfile) {
  const number = encodeURIComponent(profile.identification_id ?? '');
  const name = encodeURIComponent(`${profile.first_name ?? ''} ${profile.last_name ?? ''}`);
  if (link === ServiceSettings.turnPage) return link + number;
  if (link === ServiceSettings.chatbotPage) return `${link}name=${name}&cedula=${number}`;
  return link;
}
