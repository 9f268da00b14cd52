/*
 * Shows one club benefit as a card: picture, title, Markdown description, code block and link
 * button, of which the picture, description and button appear if the benefit has them. A link in
 * the description and a press on the button take the same path: the address is checked, then
 * passed to the system's opener through handOver. The banner keeps its own state, so a picture
 * that loads or fails leaves the rest of the card alone.
 */
import { useState } from 'react';
import { OstrelButton } from '@/components/brand/buttons/OstrelButton';
import { Icon } from '@/components/brand/icon/Icon';
import { Markdown } from '@/components/brand/markup/Markdown';
import { OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { opener } from '@/platform/opener/opener';
import type { ClubBenefit } from '@/store/ostrelClub/state';
import { css } from '@/styles/css';
import { imageAssets } from '@/styles/imageAssets';
import { palette } from '@/styles/palette';
import { icos } from '@/styles/units';
import { Image } from '@/ui/image/Image';
import { AnimatedView } from '@/ui/layout/AnimatedView';
import { isWebAddress } from '@/utils/web/origin';
import { BenefitCode } from './BenefitCode';
import { handOver } from './handOver';

const look = css.ostrel_club.benefits.card;

/**
 * An address that does not pass the check is dropped without a message. The opener is wrapped in a
 * function so that handOver makes the call itself and can catch what it throws at once.
 */
const openWebAddress = (address: string) => isWebAddress(address) && handOver(() => opener.open(address));

/** Takes the picture's proportions once they are known, and gives up its room if the picture fails. */
function Banner({ uri }: { uri: string }) {
  // Width over height. The shape 2:1 holds until the load event gives the real size: 800 by 200
  // then sets 4. A size of zero is ignored, since the division would not give a usable ratio.
  const [aspectRatio, setAspectRatio] = useState(2);
  // Not reset within the banner. The card uses the address as its key, so a new address mounts a
  // new banner with both states at their start.
  const [hasFailed, setHasFailed] = useState(false);
  if (hasFailed) return null;
  return (
    <Image
      source={{ uri }}
      placeholder={imageAssets.dot.src}
      style={[look.image, { aspectRatio }]}
      onLoad={({ source: { width, height } }) => width > 0 && height > 0 && setAspectRatio(width / height)}
      onError={() => setHasFailed(true)}
    />
  );
}

export function OCBenefitCard({ benefit }: { benefit: ClubBenefit }) {
  const { banner, title, description, link, buttonText } = benefit;
  return (
    <AnimatedView role="group" aria-label={title} style={look.wrapper}>
      {banner ? <Banner key={banner} uri={banner} /> : null}
      <OstrelTextTranslated h1 left role="heading">
        {title}
      </OstrelTextTranslated>
      {description ? (
        <Markdown p2 linkify={false} onLinkPress={openWebAddress}>
          {description}
        </Markdown>
      ) : null}
      <BenefitCode benefit={benefit} />
      {isWebAddress(link) && buttonText ? (
        <OstrelButton
          fullWidth
          translated
          iconRight
          title={buttonText}
          icon={
            <Icon
              icon="btn.external-link"
              size={icos.smaller}
              color={palette.white}
              containerStyle={look.icon}
            />
          }
          containerStyle={look.button}
          onPress={() => openWebAddress(link)}
        />
      ) : null}
    </AnimatedView>
  );
}
