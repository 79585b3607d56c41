import type {ReactNode, Ref} from 'react';
import {type ScrollViewInstance, StyleSheet, View} from 'react-native';
import {CardCorner} from '@/components/cards/CardCorner';
import {ImageComponent} from '@/components/display/ImageComponent';
import {KeyboardComponent} from '@/components/display/KeyboardComponent';
import {HeadType} from '@/components/headers/HeadLine';
import {ContentRedRaduis, ContentScrollView} from '@/components/layout';
import {IconTypeIns} from '@/core/lib/jobs/insuranceTypes';
import {normalize} from '@/core/scaling';
import {icon} from '@/core/theme/icons';

interface FormPageProps {
  /** Thai name of the insurance type, which determines the icon. */
  type_ins?: string;
  /** Title below the icon. Without a title, the icon isn't rendered either. */
  header?: string;
  children: ReactNode;
  ref: Ref<ScrollViewInstance>;
}

/** A page for a form, with the icon of its line of business and a title at the top. */
export function FormPage({type_ins = '', header, children, ref}: FormPageProps) {
  return (
    <ContentRedRaduis>
      <CardCorner style={styles.page}>
        <KeyboardComponent>
          <ContentScrollView ref={ref} contentContainerStyle={styles.content}>
            {header ? (
              <View style={styles.head}>
                <ImageComponent source={icon[IconTypeIns(type_ins)]} style={styles.icon} />
                <HeadType title={header} />
              </View>
            ) : null}
            {children}
          </ContentScrollView>
        </KeyboardComponent>
      </CardCorner>
    </ContentRedRaduis>
  );
}

const styles = StyleSheet.create({
  page: {overflow: 'hidden'},
  content: {gap: normalize(12)},
  head: {alignItems: 'center', gap: normalize(4), marginTop: normalize(8)},
  icon: {width: normalize(60), height: normalize(60)},
});
