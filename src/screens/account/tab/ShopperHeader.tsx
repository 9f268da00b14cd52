/*
 * Shows the shopper's name and e-mail address between an avatar and an edit button. The details
 * are read from the store, so the header follows a change of the profile, while the editing itself
 * is left to the parent through onEdit. Each tap on the avatar passes its time to a checker, and
 * the store page opens when that finds the taps rapid enough.
 */
import { useState } from 'react';
import { Pressable } from 'react-native';
import { TouchableNice } from '@/components/brand/buttons/TouchableNice';
import { Icon } from '@/components/brand/icon/Icon';
import { TitleAndDesc } from '@/components/brand/text/TitleAndDesc';
import { constants } from '@/config/constants';
import { _ } from '@/i18n/translate';
import { NavigationService } from '@/navigation/NavigationService';
import { useAppSelector } from '@/store/hooks';
import { selectUser } from '@/store/user/selectors';
import { css } from '@/styles/css';
import { palette } from '@/styles/palette';
import { em } from '@/styles/units';
import { sameId } from '@/utils/data/ids';
import { rapidTaps } from './rapidTaps';

const look = css.user.header;
/**
 * A name and an address are data and not translation keys, so they are marked as ready to show.
 */
const asGiven = { translated: true, upper: false, left: true };

export function ShopperHeader({ onEdit }: { onEdit: () => void }) {
  const { first_name, last_name, email_address, sex_id } = useAppSelector(selectUser);
  // React calls rapidTaps once, as the initialiser, and keeps the function it returns, so the tap
  // history lasts from one render to the next.
  const [isRapid] = useState(rapidTaps);

  // A hidden way to the app's page in the store, so it is no control to a screen reader.
  const avatar = (
    <Pressable
      testID="avatar"
      accessible={false}
      tabIndex={-1}
      onPress={() => isRapid(performance.now()) && NavigationService.openStoreLink()}
    >
      <Icon
        icon={sameId(sex_id, constants.SEX_IDS.FEMALE) ? 'user.female' : 'user.male'}
        color={palette.dark}
      />
    </Pressable>
  );
  const edit = (
    <TouchableNice
      aria-label={_('actions.edit')}
      bgBorderless
      hitSlop={em(1)}
      style={look.edit_icon}
      onPress={onEdit}
    >
      <Icon icon="user.edit2" />
    </TouchableNice>
  );

  // Filtering drops a missing part together with its space: with no last name, 'Anna' gives 'Anna'
  // and not 'Anna ' with a trailing blank.
  return (
    <TitleAndDesc
      title={[first_name, last_name].filter(Boolean).join(' ')}
      titleProps={{ ...asGiven, role: 'heading' }}
      desc={email_address}
      descProps={asGiven}
      leftComponent={avatar}
      rightComponent={edit}
      itemProps={{ style: { paddingHorizontal: look.titles.paddingHorizontal } }}
      flexyProps={{ style: [look.wrapper, { marginBottom: em(1) }] }}
    />
  );
}
