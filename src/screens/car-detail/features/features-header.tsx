/*
 * Renders the page's header in one of two forms: a title with a search button, or a search field
 * with a button that closes it. Which form shows is kept here, while the search text belongs to
 * the parent and goes up through onSearch at each change. Both forms hand render functions to
 * CustomHeader, and their content comes in with a short animation chosen by what happened before.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { PressArea } from '@/components/buttons/press-area';
import { CustomHeader } from '@/components/headers/custom-header';
import { SearchInput } from '@/components/inputs/search-input';
import { useNativeDriver } from '@/components/motion';
import { Icon } from '@/components/pictures/icon';
import { faces } from '@/components/texts/faces';
import { Text } from '@/components/texts/text';
import { useTranslate } from '@/config/translate';
import { AppIcons } from '@/constants/app-icons';
import { AppTheme } from '@/constants/app-theme';
import type { ImageAsset } from '@/constants/image-asset';

type FeaturesHeaderProps = { searchText: string; onSearch: (text: string) => void; onBack: () => void };

const { colors, styleConstants, typography } = AppTheme;

/**
 * Where the content starts, relative to its resting place, and how it gets there. A negative x
 * starts left of that place and a negative y above it; durations are in milliseconds.
 */
const ENTRANCES = {
  fadeInLeft: { x: -40, y: 0, duration: 400, easing: Easing.inOut(Easing.exp) },
  bounceInDown: { x: 0, y: -24, duration: 400, easing: Easing.bounce },
  slideInRight: { x: 120, y: 0, duration: 200, easing: Easing.out(Easing.cubic) },
};

export function FeaturesHeader({ searchText, onSearch, onBack }: FeaturesHeaderProps) {
  const translate = useTranslate();
  // Two of the states show the title. 'unused' and 'closed' differ only in the entrance: the title
  // slides in from the left at first, but drops from above after a search.
  const [search, setSearch] = useState<'unused' | 'open' | 'closed'>('unused');

  // Emptying the text brings the full list back; otherwise the page would stay filtered with no
  // field to show why.
  function closeSearch() {
    setSearch('closed');
    onSearch('');
  }

  // The key sets this Entrance apart from the title's, so React cannot reuse one for the other,
  // and each starts its own animation from zero.
  const renderSearchbar = () => (
    <Entrance key="search" kind="slideInRight" style={styles.field}>
      <SearchInput
        value={searchText}
        placeholder={translate('View_all_deals')}
        returnKeyType="done"
        onChangeText={onSearch}
        innerContainerStyle={styles.input}
        leftIcon={
          <Control
            icon={AppIcons.WHITE_ARROW_LEFT_ICON}
            label={translate('close_label')}
            onPress={closeSearch}
          />
        }
        clearIcon={<Icon source={AppIcons.IC_BLACK_CROSS} size={22} tintColor={colors.white} />}
      />
    </Entrance>
  );
  // The header's own back button is hidden here. The arrow inside the field closes the search and
  // does not leave the page.
  if (search === 'open') return <CustomHeader hideBackButton customTitleComponent={renderSearchbar} />;

  return (
    <CustomHeader
      whiteback
      onBackPress={onBack}
      customTitleComponent={() => (
        <Entrance kind={search === 'unused' ? 'fadeInLeft' : 'bounceInDown'}>
          <Text isDynamic role="heading" style={[styles.title, faces.bold]}>
            filter_label_3
          </Text>
        </Entrance>
      )}
      customRightButtonComponent={() => (
        <Control
          avoidTransform
          icon={AppIcons.SEARCH_ICON}
          label={translate('View_all_deals')}
          onPress={() => setSearch('open')}
          style={styles.opener}
        />
      )}
    />
  );
}

/**
 * Apart from the icon, label and avoidTransform, the props are passed straight on to the
 * PressArea.
 */
type ControlProps = {
  icon: ImageAsset;
  label: string;
  avoidTransform?: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
};

/**
 * An icon has no text of its own, so the label is what a screen reader announces. hitSlop extends
 * the touch area beyond the 22-point icon.
 */
function Control({ icon, label, avoidTransform, ...press }: ControlProps) {
  return (
    <PressArea aria-label={label} hitSlop={10} {...press}>
      <Icon avoidTransform={avoidTransform} source={icon} size={22} tintColor={colors.white} />
    </PressArea>
  );
}

type EntranceProps = { kind: keyof typeof ENTRANCES; style?: StyleProp<ViewStyle>; children: ReactNode };

/**
 * Fades its children in while moving them to their resting place. One value running from 0 to 1
 * drives both, so they cannot drift apart.
 */
function Entrance({ kind, style, children }: EntranceProps) {
  const [progress] = useState(() => new Animated.Value(0));
  const { x, y, duration, easing } = ENTRANCES[kind];
  // The distance still to go. For a start of -40 it is -40 at progress 0, -30 at 0.25 and 0 at the
  // end.
  const from = (start: number) => progress.interpolate({ inputRange: [0, 1], outputRange: [start, 0] });

  // Runs on mount and stops on unmount. The easings are created once in ENTRANCES; made anew
  // during render, they would count as changed dependencies and restart the animation each time.
  useEffect(() => {
    const entrance = Animated.timing(progress, { toValue: 1, duration, easing, useNativeDriver });
    entrance.start();
    return () => entrance.stop();
  }, [progress, duration, easing]);

  return (
    <Animated.View
      style={[style, { opacity: progress, transform: [{ translateX: from(x) }, { translateY: from(y) }] }]}
    >
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  title: { color: colors.white, fontSize: typography.lg },
  opener: { height: 40, justifyContent: 'center', paddingHorizontal: styleConstants.universal_margin },
  field: { flex: 1 },
  input: { height: 40, paddingHorizontal: 12 },
});
