/*
 * Samples of buttons, social buttons, button pairs and links, all stateless. The social button is
 * used alone and again inside its pair. The pair demo is the involved one: it splits its options
 * between the buttons and their container, prints them as a caption, and shows the result with and
 * without a divider on two backgrounds.
 */
import { View } from 'react-native';
import { OstrelButton } from '@/components/brand/buttons/OstrelButton';
import { OstrelLink } from '@/components/brand/buttons/OstrelLink';
import { OstrelSocialButton } from '@/components/brand/buttons/OstrelSocialButton';
import { TwoButtons } from '@/components/brand/buttons/TwoButtons';
import { Icon } from '@/components/brand/icon/Icon';
import { Json } from '@/components/dev/viewers';
import { Column } from '@/dev/catalogue/parts';
import { icons } from '@/styles/icons/icons';
import { em } from '@/styles/units';
import { OneLiner } from '@/ui/layout/boxes';

/**
 * The undefined entry shows what the button does when no variant is given. The literal types from
 * 'as const' let the entries pass as the variant prop.
 */
const VARIANTS = [undefined, 'white', 'red', 'red2', 'light', 'dark', 'grey'] as const;

export const GoTo = () => (
  <Column>
    <OstrelButton title="Home Screen" translated route="home" />
    <OstrelButton title="Designers Screen" translated route="designers" />
  </Column>
);

/**
 * Without full the prop goes on as undefined, as if it had not been given.
 */
export const SocialButton = ({ full }: { full?: boolean }) => (
  <OstrelSocialButton socialIconName="google" title="Google" translated full={full} />
);

export const SocialButtonPair = () => (
  <OneLiner align="space-between">
    <OstrelSocialButton socialIconName="facebook" title="Facebook" translated full />
    <SocialButton full />
  </OneLiner>
);

export function Buttons() {
  // Without 'as const' the variant would widen to string and no longer fit the prop. The last
  // button has an icon for a title, so its aria-label gives screen readers a name to speak.
  const withIcon = { variant: 'light', translated: true, icon: icons.get('action.plus') } as const;
  return (
    <Column>
      <Column style={{ width: '50%', alignSelf: 'center' }}>
        {VARIANTS.map((variant) => (
          <OstrelButton
            key={variant ?? 'default'}
            variant={variant}
            title={variant ? `Button ${variant}` : 'Default button'}
            translated
            fullWidth
            squared
          />
        ))}
      </Column>
      <OstrelButton {...withIcon} title="Button with icon" fullWidth />
      <OstrelButton {...withIcon} title="Button with right icon" fullWidth iconRight />
      <OstrelButton {...withIcon} title={<Icon icon="action.edit" />} aria-label="Edit" iconRight />
    </Column>
  );
}

/**
 * buttonsFull is meant for the buttons; full and spaceBetween go to the container.
 */
type PairOptions = { buttonsFull?: boolean; full?: boolean; spaceBetween?: number };

function TwoButtonsDemo({ buttonsFull = false, ...pair }: PairOptions) {
  // Spacing brings full width with it: em() is not zero and gives true, while a missing or zero
  // spaceBetween leaves the choice to buttonsFull.
  const btn_full = buttonsFull || Boolean(pair.spaceBetween);
  // The variable's name is printed, so renaming it changes the caption. Options that were not
  // passed are left out: buttonsFull with full reads 'btn_full: true, full: true', and no options
  // at all read 'btn_full: false'.
  const options = Object.entries({ btn_full, ...pair }).map(([name, value]) => `${name}: ${value}`);
  // The elements are mere descriptions, so the same array can be rendered twice below. Keys need
  // to be unique among siblings only, which 'false' and 'true' are in both places.
  const pairs = [false, true].map((divider) => (
    <TwoButtons key={String(divider)} {...pair} divider={divider}>
      <OstrelButton title="Button 1" translated fullWidth={btn_full} />
      <OstrelButton title="Button 2" translated fullWidth={btn_full} variant="light" />
    </TwoButtons>
  ));
  return (
    <Column style={{ backgroundColor: '#ff0', paddingVertical: em() }}>
      <Json val={{ options: options.join(', ') }} />
      {pairs}
      <Column style={{ backgroundColor: '#f8f', margin: em(2) }}>{pairs}</Column>
    </Column>
  );
}

export const ButtonPairs = () => (
  <Column>
    <TwoButtonsDemo />
    <TwoButtonsDemo buttonsFull />
    <TwoButtonsDemo buttonsFull full />
    <TwoButtonsDemo spaceBetween={em()} />
    <TwoButtonsDemo spaceBetween={em(2)} />
  </Column>
);

/**
 * 'as const' keeps the levels as the literals 1 to 5 instead of plain numbers.
 */
export const Links = () => (
  <View>
    {([1, 2, 3, 4, 5] as const).map((level) => (
      <OstrelLink key={level} title={`Link size ${level}`} translated fontSizeLevel={level} />
    ))}
  </View>
);
