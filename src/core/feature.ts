import type { ComponentType } from 'react';
import type { Beneficiario } from '@/core/member';
import type { Routes } from '@/core/navigation';
import type { CleanUp } from '@/core/session';
import type { Slices } from '@/core/store';

/** What a feature hands over to the app. It is loaded at start, so it imports nothing heavy. */
export interface Feature {
  /** Its screens and stacks in the signed-in app, by route name. */
  pages?: { [Name in keyof Routes]?: ComponentType };
  /** What a page needs of the build to be of any use. */
  needs?: { [Name in keyof Routes]?: () => boolean };
  /** Those that are open to everybody before sign-in. */
  signedOutPages?: Record<string, ComponentType>;
  slices?: Slices;
  /** Runs just before the screens of somebody who signs in appear. */
  beforeSignIn?: () => void;
  /** Runs at sign-in, and when the app has learned anew what became of the member. */
  afterSignIn?: (record: Beneficiario) => unknown;
  /** Runs whenever a member's record is in place: also at start and after a contract switch. */
  onMember?: () => void;
  /**
   * Runs when the member's tokens are refused for good. Whoever goes on as somebody else by its end
   * is not signed out.
   */
  onRefused?: () => Promise<unknown>;
  /** Forget what a member who signs out leaves behind on the phone. */
  cleanUps?: CleanUp[];
}
