import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import {ButtonDelete} from '@/components/buttons/ButtonDelete';
import {normalize} from '@/core/scaling';
import {SwipeActions} from './SwipeActions';

interface SwipeRowProps {
  onDelete: () => void;
  children: ReactNode;
}

/** A card that slides to the left off its delete button. */
export const SwipeRow = ({onDelete, children}: SwipeRowProps) => (
  <SwipeActions
    width={normalize(76)}
    label="แสดงปุ่มลบ"
    style={styles.frame}
    renderActions={(close) => (
      <ButtonDelete
        style={styles.button}
        onPress={() => {
          close();
          onDelete();
        }}
      />
    )}
  >
    {children}
  </SwipeActions>
);

const styles = StyleSheet.create({
  // The card's shadow reaches out of the row.
  frame: {overflow: 'visible'},
  button: {flex: 1},
});
