import { NavigationService } from '@/navigation/NavigationService';
import type { ScreenProps } from '@/navigation/params/routeParams';
import { useAppSelector } from '@/store/hooks';
import { selectIsLoggedIn } from '@/store/user/selectors';
import { useOnChange } from '@/utils/react/hooks';
import { AuthMainScreen } from './AuthMainScreen';
import { UserMainScreen } from './UserMainScreen';

/** The account tab's first screen. A login or a logout closes whatever lies over it. */
export function AuthUserScreen({ componentId }: ScreenProps<'user'>) {
  const authenticated = useAppSelector(selectIsLoggedIn);
  useOnChange(authenticated, () => NavigationService.popToTop(componentId));

  return authenticated ? <UserMainScreen /> : <AuthMainScreen />;
}
