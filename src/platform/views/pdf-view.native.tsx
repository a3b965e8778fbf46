import { File, Paths } from 'expo-file-system';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import PdfRendererView from 'react-native-pdf-renderer';
import { PAGE_GAP, type PdfViewProps } from './pdf-view-types';

/** The renderer reads files only, so the document lies in the cache for as long as it shows. */
export function PdfView({ url, label, onLoad, onError }: PdfViewProps) {
  const [source, setSource] = useState<string>();
  const loaded = useEffectEvent(onLoad);
  const failed = useEffectEvent(onError);

  useEffect(() => {
    let isWanted = true;
    const file = new File(Paths.cache, `document-${Date.now()}.pdf`);
    const download = File.downloadFileAsync(url, file).then(
      () => {
        if (!isWanted) return;
        setSource(file.uri);
        loaded();
      },
      (error) => isWanted && failed(error),
    );

    return () => {
      isWanted = false;
      // A file that stays behind is the system's to clear.
      download.then(() => file.delete()).catch(() => {});
    };
  }, [url]);

  return (
    <View aria-label={label} style={styles.document}>
      {!!source && (
        <PdfRendererView
          source={source}
          distanceBetweenPages={PAGE_GAP}
          onError={() => onError(new Error('The file is no readable PDF'))}
          style={styles.document}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ document: { flex: 1, backgroundColor: 'transparent' } });
