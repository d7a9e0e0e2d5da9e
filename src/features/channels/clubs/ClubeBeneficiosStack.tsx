/*
 * Ties the three screens of the benefits club to the names in `ClubeBeneficiosRoutes`, by which
 * the first leads to the other two and a sign-up leads back. A new screen needs an entry in both
 * places.
 */
import { createStack } from '@/core/navigation';
import { CadastrarClubeBeneficios } from './CadastrarClubeBeneficios';
import { ClubeBeneficios } from './ClubeBeneficios';
import { EntrarClubeBeneficios } from './EntrarClubeBeneficios';
import type { ClubeBeneficiosRoutes } from './routes';

const Stack = createStack<ClubeBeneficiosRoutes>();

export const ClubeBeneficiosStack = () => (
  <Stack.Navigator>
    <Stack.Screen component={ClubeBeneficios} name="ClubeBeneficios" />
    <Stack.Screen component={CadastrarClubeBeneficios} name="CadastrarClubeBeneficios" />
    <Stack.Screen component={EntrarClubeBeneficios} name="EntrarClubeBeneficios" />
  </Stack.Navigator>
);
