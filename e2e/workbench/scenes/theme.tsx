/*
 * Draws samples of the shared styles: a heading, one line of text in three weights, a price card,
 * a button, and empty boxes sized by their styles. The test ids let a journey measure the results.
 */
import { Text, View } from 'react-native';
import { css } from '@/styles/css';
import { getFontFamilyAndFontWeight } from '@/styles/fonts';
import { margins } from '@/styles/spacing';

/**
 * The constant type keeps the literal weights, and each one also ends a test id, as in
 * 'weight-300'.
 */
const WEIGHTS = ['300', '400', '500'] as const;
/**
 * Mixes Polish and Cyrillic letters, so a face that lacks either would show here.
 */
const SAMPLE = 'Zażółć gęślą jaźń, Новая коллекция';

export default function Theme() {
  return (
    <View style={css.view}>
      <Text style={[css.txt, css.h1]}>Ostrel</Text>
      {WEIGHTS.map((weight) => (
        <Text
          key={weight}
          testID={`weight-${weight}`}
          style={[css.txt, css.pX, css.p1, getFontFamilyAndFontWeight(weight)]}
        >
          {SAMPLE}
        </Text>
      ))}
      <View testID="card" style={[css.card, css.custom.pad_em, margins(css.vars.vem)]}>
        <Text style={[css.txt, css.price.old]}>2 400,00 zł</Text>
        <Text style={[css.txt, css.p3, css.price.new]}>1 680,00 zł</Text>
      </View>
      <View style={css.button.btn}>
        <Text style={[css.txt, css.button.txt]}>Dodaj do koszyka</Text>
      </View>
      <View testID="slider" style={[css.flex1, css.amazing.slider, css.not_white]} />
      <View
        testID="picture"
        style={[css.prod_list.prod.list.img, css.product_image_extra_style, { maxWidth: 133 }]}
      />
    </View>
  );
}
