import type { ComponentType } from 'react';
import { View } from 'react-native';
import type { Routes } from '@/core/navigation';
import { useAppSelector } from '@/core/store';
import { signIn } from '@/features/sign-in/feature';
import { outOfReach } from '@/ui/outOfReach';
import { flex } from '@/ui/theme';
import { AuthLoading } from './AuthLoading';
import { type FeaturePage, handedOver } from './features';
import { ConfirmacaoIdentidade } from './gates';
import { Screens, type ScreenTable } from './Screens';

// Pages load ahead in this order. The one that tells of a lost signal can't be had once it is lost.
const handed: Record<FeaturePage | 'ConfirmacaoIdentidade', ComponentType> = Object.assign(
  { Suporte: signIn.pages.Suporte, ConfirmacaoIdentidade },
  ...handedOver('pages'),
);

// A route that nobody hands a page for is a type error here: its links would lead nowhere. The one
// left out stands beside the signed-in app.
export const PAGES: ScreenTable = handed satisfies Record<
  Exclude<keyof Routes, 'RecuperarSenha'>,
  ComponentType
>;

/** The signed-in app. */
export function PagesStack() {
  const isCovered = useAppSelector(({ authLoading }) => authLoading);
  return (
    <>
      <View {...(isCovered && outOfReach)} collapsable={false} style={flex}>
        {/* At a counter the card has to be there at the press. */}
        <Screens first="Home" table={PAGES} urgent="CartaoVirtual" />
      </View>
      <AuthLoading />
    </>
  );
}
