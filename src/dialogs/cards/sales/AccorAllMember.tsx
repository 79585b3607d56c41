/*
 * Draws one team member as a card whose header opens and closes a list of recruits. The header
 * shows the member's own sales and team size, while the sales of the whole team appear only in the
 * body. A single fold state links the touchable header, the arrow and the body. Each recruit is
 * drawn by `RenderDetailMember`, which also receives the route name, as this card doesn't navigate
 * by itself.
 */
import {StyleSheet, View} from 'react-native';
import {Portrait} from '@/components/display/Portrait';
import {CardForm, Row, Touchable} from '@/components/layout';
import {memoRow} from '@/components/rows/memoRow';
import {toList} from '@/core/forms/given';
import {bahtText, convertStrToFormat} from '@/core/lib/text/formats';
import type {RouteName} from '@/core/navigation/routes';
import type {TeamMemberRow} from '@/core/records/team';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import type {AccorCardProps} from '@/dialogs/cards/frame/AccorCard';
import {FoldArrow} from '@/dialogs/cards/frame/FoldArrow';
import {FoldBody} from '@/dialogs/cards/frame/FoldBody';
import {useFold} from '@/dialogs/cards/frame/useFold';
import {Text} from '@/platform/Text';
import {GlyphLine, RankLine, teamSizeText} from './memberLines';
import {RenderDetailMember} from './RenderDetailMember';

interface AccorAllMemberProps extends Pick<AccorCardProps, 'value'> {
  /**
   * The member's own figures and, in `members`, the recruits. The `cuscode` of a recruit is used
   * as the React key, so it has to be unique within one member's list.
   */
  data: TeamMemberRow;
  /** Whether the member is more than one level below the user. The phone number is then hidden. */
  level?: boolean;
  /** Screen that shows the team of a person whom the member has recruited. */
  routeName: RouteName;
}

/** Card with a team member. When expanded, it lists the people whom the member has recruited. */
export const AccorAllMember = memoRow(({data, level = false, routeName, value}: AccorAllMemberProps) => {
  // The header toggles this object, and `FoldArrow` and `FoldBody` must receive the same one, or
  // they would no longer follow the header. `level` defaults to false, so the phone number is
  // shown unless the caller passes true.
  const fold = useFold(value);
  return (
    <CardForm cornerRadius={normalize(20)}>
      <Touchable onPress={fold.toggle} aria-expanded={fold.isOpen} style={styles.header}>
        <View style={styles.picture}>
          <Portrait uri={data.profile_img} side={PICTURE} />
        </View>
        <View style={styles.person}>
          <Text numberOfLines={1} style={styles.name}>
            {data.name}
          </Text>
          <RankLine item={data} />
          {!level && <GlyphLine glyph="phone" text={convertStrToFormat(data.tel, 'phone_number')} />}
          <GlyphLine glyph="mail" text={data.user_email} />
        </View>
        <View style={styles.figures}>
          <Text style={styles.caption}>ยอดขาย</Text>
          <Text style={styles.amount}>{bahtText(data.total_sale)}</Text>
          <Text style={styles.caption}>{teamSizeText(data.total_members)}</Text>
          <Row style={styles.pill}>
            <Text style={styles.pillText}>สมาชิก</Text>
            <FoldArrow fold={fold} name="chevron-right" size={normalize(14)} color="#fff" />
          </Row>
        </View>
      </Touchable>
      <FoldBody fold={fold}>
        <Row justifyContent="space-between" style={styles.team}>
          <Text style={styles.teamCaption}>ยอดขายทีม</Text>
          <Text style={styles.teamAmount}>{bahtText(data.total_sale_team)}</Text>
        </Row>
        {toList(data.members).map((member) => (
          <RenderDetailMember key={member.cuscode} item={member} routeName={routeName} />
        ))}
      </FoldBody>
    </CardForm>
  );
});

/**
 * Side of the picture, also used for its corner radius: half of the side makes the shadow round.
 * It must stay above `styles`, which reads it as soon as the module loads; the component reads it
 * only when it renders.
 */
const PICTURE = normalize(60);

/**
 * `flex: 1` with `minWidth: 0` lets the text column in `person` shrink to the room between the
 * picture and the figures. A long name is then cut off after one line and doesn't push the figures
 * out of the card.
 */
const styles = StyleSheet.create({
  header: {flexDirection: 'row', alignItems: 'center', gap: normalize(10), paddingVertical: 0},
  picture: {borderRadius: PICTURE / 2, boxShadow: '0 1px 5px rgba(0, 0, 0, 0.25)'},
  person: {flex: 1, minWidth: 0, gap: normalize(1)},
  name: {...fontStyle.Bold18, color: color.black},
  figures: {alignItems: 'flex-end'},
  caption: {...fontStyle.Medium14, color: color.gray},
  amount: {...fontStyle.Bold18, color: color.red_main},
  pill: {
    gap: normalize(2),
    marginTop: normalize(4),
    paddingLeft: normalize(10),
    paddingRight: normalize(5),
    borderRadius: normalize(12),
    backgroundColor: color.egg,
  },
  pillText: {...fontStyle.Bold14, color: '#fff'},
  team: {
    marginTop: normalize(12),
    paddingHorizontal: normalize(12),
    paddingVertical: normalize(8),
    borderRadius: normalize(10),
    backgroundColor: '#128C76',
  },
  teamCaption: {...fontStyle.Medium16, color: '#fff'},
  teamAmount: {...fontStyle.Bold20, color: '#fff'},
});
