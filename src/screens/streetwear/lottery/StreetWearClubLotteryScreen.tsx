/*
 * Shows one product's lottery with its pictures, its name and a button for signing up. The product
 * comes in from the release screen and only its `id` is used to load the lottery; the loaded
 * answer then supplies everything shown. Pressing the button dispatches `signUp`, which takes over
 * from there.
 */
import { View } from 'react-native';
import { OstrelButton } from '@/components/brand/buttons/OstrelButton';
import { OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { NavigationService } from '@/navigation/NavigationService';
import type { ScreenProps } from '@/navigation/params/routeParams';
import { ScrollView } from '@/platform/scrollView/ScrollView';
import { ClubScreen } from '@/screens/streetwear/shared/ClubScreen';
import { useClubPage, useTitle } from '@/screens/streetwear/shared/useClubPage';
import { SWClubProduct } from '@/screens/streetwear/widgets/SWClubProduct';
import { SWCStyles } from '@/screens/streetwear/widgets/SWCStyles';
import { useAppDispatch } from '@/store/hooks';
import { streetwearActions } from '@/store/streetwear/actions';
import { css } from '@/styles/css';
import { em } from '@/styles/units';
import { signUp } from './signUp';

const look = SWCStyles.full_product;

export function StreetWearClubLotteryScreen({ data }: ScreenProps<'streetwear_club_lottery_final'>) {
  const dispatch = useAppDispatch();
  const page = useClubPage('swc_final', streetwearActions.getLottery(data?.id ?? '', true));
  // Goes to `signUp` as its `reload`, to be run after a guest has logged in. It carries the same
  // `data`, so the guest returns to the same lottery.
  const reopen = () => NavigationService.navigate('streetwear_club_lottery_final', { data });
  const lottery = page.data;
  useTitle(lottery?.name);

  // Without a title from the server there is no button at all, while `disabled` keeps it visible
  // but inactive. It is null until the lottery has loaded, so `signUp` always receives loaded
  // data.
  const button = lottery?.buttonTitle ? (
    <View style={css.custom.pad_em}>
      <OstrelButton
        fullWidth
        translated
        title={lottery.buttonTitle}
        disabled={Boolean(lottery.disabled)}
        onPress={() => dispatch(signUp(lottery, reopen))}
      />
    </View>
  ) : null;

  return (
    <ClubScreen page={page} listOf={({ images }) => images} footer={button}>
      {({ name, images }) => (
        <ScrollView contentContainerStyle={look.content}>
          <SWClubProduct
            name={name}
            images={images}
            bgColor="transparent"
            height={look.height}
            imageStyle={look.image}
            paginationStyle={{ bottom: em(2) }}
          />
          <OstrelTextTranslated h1 upper role="heading">
            {name}
          </OstrelTextTranslated>
        </ScrollView>
      )}
    </ClubScreen>
  );
}
