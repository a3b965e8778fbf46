/*
 * Draws what the seller pays, and when, as three stages down the page: the inspection fee now, the
 * service in between, and the success fee on sale. `Stage` sets a mark and its connecting line
 * beside any content, and `FeeCard` is the content of the two paying stages. Nothing here holds
 * state; a tap on the link goes to the caller through `onLearnMore`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@/components/buttons/press-area';
import { GlobalStyles } from '@/components/layout/global-styles';
import type { ImageSource } from '@/components/pictures/custom-image';
import { Icon } from '@/components/pictures/icon';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import { beforeVat, formatPrice } from '@/helpers/amounts';
import type { Numeric } from '@/network/wire';

type Props = { adminFee?: Numeric; successFee?: Numeric; onLearnMore: () => void };
type CardProps = { title: string; fee?: Numeric; tag: string; tagColor: string; children: ReactNode };

const { colors, styleConstants, tempConstant, typography } = AppTheme;
/**
 * Both sizes feed the sums in the styles that keep the tail level with the mark, so a change here
 * moves them together.
 */
const MARK_SIZE = 28;
const TAIL_SIZE = 12;

export function FeeTimeline({ adminFee, successFee, onLearnMore }: Props) {
  return (
    <View>
      <Stage mark={AppIcons.STEPS_WARNING_ICON}>
        <FeeCard title="Pay Inspection fee" fee={adminFee} tag="Due now" tagColor={tempConstant.DEAL_RED}>
          <Text style={styles.text}>We’ll come to your location to inspect & photograph the car</Text>
        </FeeCard>
      </Stage>

      <Stage mark={AppIcons.ROVENDIX_ICON}>
        <Text style={[styles.promise, faces.bold]}>Rovendix will take it from here while you relax</Text>
        <View style={styles.service}>
          <Icon source={AppIcons.RELAXING_IMAGE} size={84} />
          <Text style={styles.text}>
            We'll advertise, handle all buyer calls, questions, and even arrange & join any test drives at
            your location until the car is sold
          </Text>
        </View>
      </Stage>

      <Stage isLast mark={AppIcons.STEPS_WARNING_ICON_BLUE}>
        <FeeCard
          title="Pay Success fee"
          fee={successFee}
          tag="Only pay on sale"
          tagColor={colors.primary_400}
        >
          <Text style={styles.text}>This fee only applies when we sell your car.</Text>
          <PressArea hitSlop={12} onPress={onLearnMore} style={styles.learnMore}>
            <Icon avoidTransform source={AppIcons.IC_INFO} size={16} />
            <Text style={[styles.link, faces.bold]}>Learn more</Text>
          </PressArea>
        </FeeCard>
      </Stage>
    </View>
  );
}

/**
 * The line has no height of its own: the row stretches the rail to the height of the content, and
 * the line takes what the mark leaves. The space below the content is padding inside `beside`, not
 * a margin between stages, so the line runs on towards the next mark. The last stage has nothing
 * to lead to and omits it.
 */
function Stage({ mark, isLast, children }: { mark: ImageSource; isLast?: boolean; children: ReactNode }) {
  return (
    <View style={styles.stage}>
      <View style={styles.rail}>
        <Icon avoidTransform source={mark} size={MARK_SIZE} style={styles.mark} />
        {!isLast && <View style={[styles.line, GlobalStyles.flex1]} />}
      </View>
      <View style={styles.beside}>{children}</View>
    </View>
  );
}

/**
 * The tail comes first so that the later children are drawn over it. The title row wraps, so a
 * long price moves below the title when the two do not fit side by side.
 */
function FeeCard({ title, fee, tag, tagColor, children }: CardProps) {
  return (
    <View style={styles.card}>
      <View style={styles.tail} />
      <View style={[styles.tag, { backgroundColor: tagColor }]}>
        <Text style={[styles.tagText, faces.bold]}>{tag}</Text>
      </View>
      <View style={styles.titleRow}>
        <Text style={[styles.title, faces.bold]}>{title}</Text>
        <Text style={[styles.title, faces.bold]}>{beforeVat(formatPrice(fee, 'en'), 'en')}</Text>
      </View>
      {children}
    </View>
  );
}

/**
 * The rail pads 4 at the top and the mark is 28 high, so the mark's middle is at 18. The tail, 12
 * high, gets a top of (28 - 12) / 2 + 4 = 12, which puts its middle at 18 too. Its start of -12 /
 * 2 + 1 = -5 leaves part of the turned square outside the card, as a point towards the mark. The
 * tag is 22 high with a top of -11, so half of it stands above the card, and the card's top
 * padding of 20 clears the other half.
 */
const styles = StyleSheet.create({
  stage: { flexDirection: 'row', gap: 14 },
  rail: { alignItems: 'center', gap: 4, paddingTop: 4 },
  mark: { borderRadius: MARK_SIZE / 2 },
  line: { width: styleConstants.border_width, backgroundColor: colors.gray_500 },
  beside: { flex: 1, paddingBottom: 32 },
  card: { gap: 8, padding: 14, paddingTop: 20, borderRadius: 12, backgroundColor: colors.primary_100 },
  tail: {
    position: 'absolute',
    top: (MARK_SIZE - TAIL_SIZE) / 2 + 4,
    start: -TAIL_SIZE / 2 + 1,
    width: TAIL_SIZE,
    height: TAIL_SIZE,
    backgroundColor: colors.primary_100,
    transform: [{ rotate: '45deg' }],
  },
  tag: {
    position: 'absolute',
    top: -11,
    end: 12,
    height: 22,
    justifyContent: 'center',
    paddingHorizontal: 10,
    borderRadius: 11,
  },
  tagText: { color: colors.white, lineHeight: 16 },
  titleRow: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 12 },
  title: { fontSize: typography.md, lineHeight: 22 },
  text: { flexShrink: 1, color: colors.gray_700, fontSize: 13, lineHeight: 20 },
  promise: { marginTop: 7, fontSize: typography.md, lineHeight: 22 },
  service: { flexDirection: 'row', alignItems: 'center', gap: 12, marginTop: 10 },
  learnMore: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 6 },
  link: { color: colors.primary_400, fontSize: 13 },
});
