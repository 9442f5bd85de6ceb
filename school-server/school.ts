import * as register from './features/index.ts';
import { type Account, accounts, type Ground, headquarters } from './people/people.ts';
import { commentsIn, likesIn } from './tools/conversations.ts';
import type { Feature } from './tools/feature.ts';
import type { UploadedFile } from './tools/table.ts';

export const features: readonly Feature[] = Object.values(register);

type Register = typeof register;
type Seeds = {
  [Name in keyof Register]: Register[Name] extends { seed: (everybody: Account[]) => infer Data }
    ? (data: Data) => void
    : never;
}[keyof Register];
/** All that the features' seeds bring, in one record. */
type Seeded = Seeds extends (data: infer Data) => void ? Data : never;

export type School = ReturnType<typeof common> & Seeded;

/** What every feature builds on. */
function common() {
  const ground: Ground = {
    headquarters: headquarters(features.flatMap(({ banners = [] }) => banners)),
    grants: features.flatMap(({ permissions = {} }) => Object.entries(permissions)),
    counters: features.flatMap(({ counters = [] }) => counters),
  };
  const everybody = accounts(ground);
  const conversations = features.flatMap((feature) => feature.conversations ?? []);
  return {
    ...ground,
    accounts: everybody,
    comments: commentsIn(conversations, everybody),
    likes: likesIn(conversations, everybody),
    /** What users did to items: "user interaction receiver id". */
    interactions: new Set<string>(),
    uploads: new Map<string, UploadedFile>(),
  };
}

/** A fresh copy of the school, as it is after every start and every reset. */
export function buildSchool() {
  const school: Record<string, unknown> = common();
  for (const { seed } of features) {
    for (const [name, data] of Object.entries(seed?.(school.accounts as Account[]) ?? {})) {
      if (name in school) throw new Error(`Two features seed "${name}"`);
      school[name] = data;
    }
  }
  return school as School;
}
