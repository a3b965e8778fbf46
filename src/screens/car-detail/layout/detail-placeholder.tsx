import { StyleSheet, View } from 'react-native';
import { Loader } from '@/components/progress/loader';
import { useTranslation } from '@/components/texts/use-translation';

const ROWS = [1, 2, 3, 4, 5, 6, 7, 8];

/** Stands where the sections will be while the record is on its way. */
export function DetailPlaceholder() {
  return (
    <View accessible role="progressbar" aria-label={useTranslation('loading')} style={styles.rows}>
      <Loader width={70} height={18} />
      <Loader width={45} height={18} />
      {ROWS.map((row) => (
        <Loader key={row} height={50} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ rows: { gap: 12, padding: 16 } });
