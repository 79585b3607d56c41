import {Touchable} from '@/components/layout';
import {getParams, route} from '@/core/navigation/navigate';
import {normalize} from '@/core/scaling';
import {Glyph} from '@/platform/Glyph';

interface EditProfileProps {
  /** Route of the screen that shows the link. */
  route?: {params?: object};
}

/**
 * A link to the profile form. After saving, the form calls the `onRefresh` parameter of the screen that shows the link.
 */
export const EditProfileComponent = (props: EditProfileProps) => (
  <Touchable
    role="link"
    aria-label="แก้ไขโปรไฟล์"
    onPress={() => route('EditProfile', {onRefresh: getParams(props).onRefresh})}
  >
    <Glyph set="AntDesign" name="edit" size={normalize(24)} color="#fff" />
  </Touchable>
);
