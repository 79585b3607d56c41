/*
 * Shows who has to sign an application and what the selected person can do next: wait for an
 * online signature, agree to sign on paper, or open the signature pad. The signatures come in as
 * props, so a tab is marked as signed only after the parent passes a new value. The selected tab
 * and the wish to sign on paper are local state. The pad is controlled through a ref: a button
 * opens it for the selected signer, and an effect closes it when that signer's signature arrives.
 */
import {useEffect, useRef, useState} from 'react';
import {Image, StyleSheet, View} from 'react-native';
import {ButtonMain} from '@/components/buttons/ButtonMain';
import {SeparatorComponent} from '@/components/display/LineComponent';
import {CheckboxCustom} from '@/components/inputs/CheckboxCustom';
import {ContentPinkLight, Row, Touchable} from '@/components/layout';
import {BORDER_RADIUS} from '@/constants/borderRadius';
import type {SignMethod} from '@/core/records/life';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {icon} from '@/core/theme/icons';
import {ModalLifeSign} from '@/dialogs/modals/life/ModalLifeSign';
import type {SignatureDialogHandle, SignatureDialogProps} from '@/dialogs/modals/signature/SignatureDialog';
import {FitText} from '@/platform/FitText';
import {Glyph, type GlyphName} from '@/platform/Glyph';
import {Text} from '@/platform/Text';

export interface CardSignProps extends Pick<SignatureDialogProps, 'setSign' | 'openLoading'> {
  /** Whether the life agent can sign, in addition to the insured. */
  agent: boolean;
  /** Whether someone other than the insured pays the premium, and therefore has to sign, too. */
  payer: boolean;
  /**
   * The signatures of the agent (`sign_agent`), the insured (`sign_beneficiary`) and the payer (`sign_payer`). Each is
   * an empty string until that person has signed. If the printed document is signed instead, all are empty.
   */
  sign_agent: string;
  /**
   * Needed in every case, as the tab of the insured is shown whatever `agent` and `payer` are.
   */
  sign_beneficiary: string;
  /**
   * Has no effect on the card while `payer` is false, because the payer's tab is then left out.
   */
  sign_payer: string;
  sign_method: SignMethod;
  /** Whether the user has agreed to sign the printed document. */
  alt_sign: boolean;
  /**
   * Called by the share button, which exists only with the signing method 'online'.
   */
  onShare: () => void;
  /**
   * Called with the new state of the consent checkbox, and also with false when the user gives up
   * signing on paper.
   */
  onSetAltSign: (hasAgreed: boolean) => void;
}

/**
 * An icon above a text. It can't be pressed, unlike `SignButton`, which shares its layout.
 */
const Notice = ({glyph, text}: {glyph: GlyphName<'Ionicons'>; text: string}) => (
  <View style={styles.notice}>
    <Glyph set="Ionicons" name={glyph} size={normalize(44)} color={color.red_main} />
    <Text style={styles.noticeText}>{text}</Text>
  </View>
);

/**
 * Stands in for the signature button when a person signs through the link, so that nobody can sign
 * for them in this card.
 */
const LinkStatus = ({isSigned}: {isSigned: boolean}) =>
  isSigned ? (
    <Notice glyph="happy-outline" text="ลงลายมือชื่อเรียบร้อยแล้ว" />
  ) : (
    <Notice glyph="time-outline" text="กำลังรอลงลายมือชื่อ" />
  );

/**
 * The tick follows `alt_sign`, so it changes only when the parent stores the value given to
 * `onSetAltSign`. The first argument of `onChangeText` is ignored, as there is just one checkbox
 * here.
 */
const PaperConsent = ({alt_sign, onSetAltSign}: Pick<CardSignProps, 'alt_sign' | 'onSetAltSign'>) => (
  <>
    <Notice
      glyph="information-circle-outline"
      text=" รับทราบและยืนยัน เพื่อดำเนินการชำระเงินตามเงื่อนไข ท่านจะสามารถบันทึกเอกสารนี้ได้ที่หน้าแจ้งงาน หลังจากชำระเงินแล้ว"
    />
    <SeparatorComponent width="100%" />
    <CheckboxCustom
      item={{ref: 'alt_sign', label: 'ข้าพเจ้า รับทราบและยินยอมเงื่อนไข'}}
      value={alt_sign}
      onChangeText={(_, isTicked) => onSetAltSign(isTicked)}
    />
  </>
);

const SignButton = ({onPress}: {onPress: () => void}) => (
  <Touchable style={styles.notice} onPress={onPress}>
    <Image source={icon.sign} resizeMode="contain" style={styles.icon} />
    <Text style={styles.noticeText}>ลงลายมือชื่อ</Text>
  </Touchable>
);

interface SignerTabProps {
  title: string;
  isSigned: boolean;
  isActive: boolean;
  onPress: () => void;
}

/**
 * The check mark is only visual, so the label adds the state in words for screen readers. An
 * unsigned tab has its plain title as label.
 */
const SignerTab = ({title, isSigned, isActive, onPress}: SignerTabProps) => (
  <Touchable
    role="tab"
    aria-selected={isActive}
    aria-label={isSigned ? `${title} ลงลายมือชื่อแล้ว` : title}
    style={[styles.tab, isActive && styles.active]}
    onPress={onPress}
  >
    {isSigned && <Glyph set="Ionicons" name="checkmark-circle" size={MARK} color={color.green} style={styles.mark} />}
    <FitText style={[styles.title, isActive && styles.activeTitle]}>{title}</FitText>
  </Touchable>
);

/** The signatures on an application, with a tab for each signer. */
export function CardSign(props: CardSignProps) {
  const {agent, payer, sign_agent, sign_beneficiary, sign_payer, sign_method, alt_sign} = props;
  const {setSign, openLoading, onShare, onSetAltSign} = props;
  const isOnline = sign_method === 'online';
  // Starts with the insured, the one signer who is never filtered out below.
  const [active, setActive] = useState('beneficiary');
  // Separate from `alt_sign`, as choosing paper isn't yet consent. The prop only provides the
  // first value: a user who agreed earlier finds the box ticked, but later changes of the prop
  // don't alter it.
  const [wantsPaper, setWantsPaper] = useState(alt_sign);
  const pad = useRef<SignatureDialogHandle>(null);

  // Any non-empty string counts as a signature. With `agent` false and `payer` true, for example,
  // the tabs are the insured and the payer, in this order.
  const signers = [
    {signer: 'agent', title: 'นายหน้า', isSigned: !!sign_agent, signs: agent},
    {signer: 'beneficiary', title: 'ผู้เอาประกันภัย', isSigned: !!sign_beneficiary, signs: true},
    {signer: 'payer', title: 'ผู้ชำระเบี้ยประกันภัย', isSigned: !!sign_payer, signs: payer},
  ].filter(({signs}) => signs);
  const hasActiveSigned = signers.some(({signer, isSigned}) => signer === active && isSigned);
  // Runs when the flag changes, not on each render. If someone who has already signed opens the
  // pad to sign again, the flag stays true and the pad remains open.
  useEffect(() => {
    // Closes the signature dialog once the server has the signature, even if the response to sending it was lost.
    if (hasActiveSigned) pad.current?.close();
  }, [hasActiveSigned]);

  // Unticking also withdraws the consent, which would otherwise stay valid while its checkbox is
  // hidden. Ticking gives no consent: the user still has to tick the box in `PaperConsent`.
  const togglePaper = (_: string, isTicked: boolean) => {
    setWantsPaper(isTicked);
    if (!isTicked) onSetAltSign(false);
  };

  // The order of the cases matters. Online, the insured and the payer see the link's status, while
  // the agent still signs on this device. Offline, the choice of paper replaces the button for
  // every tab. The button remains after a signature, so offline signers can sign again.
  const renderActiveTab = () => {
    if (isOnline && active !== 'agent') return <LinkStatus isSigned={hasActiveSigned} />;
    if (!isOnline && wantsPaper) return <PaperConsent alt_sign={alt_sign} onSetAltSign={onSetAltSign} />;
    return <SignButton onPress={() => pad.current?.open(active)} />;
  };

  return (
    <View style={styles.card}>
      {isOnline && <ButtonMain title="แชร์ลิ้งค์เซ็นออนไลน์ " icon="share-alt" onPress={onShare} />}
      <Row role="tablist" alignItems="stretch" style={styles.tabs}>
        {signers.map(({signer, title, isSigned}) => (
          <SignerTab
            key={signer}
            title={title}
            isSigned={isSigned}
            isActive={signer === active}
            onPress={() => setActive(signer)}
          />
        ))}
      </Row>
      {!isOnline && (
        <CheckboxCustom
          item={{ref: 'paper', label: 'ลงลายมือชื่อบนเอกสารจริง'}}
          value={wantsPaper}
          onChangeText={togglePaper}
        />
      )}
      <ContentPinkLight style={styles.area}>{renderActiveTab()}</ContentPinkLight>
      <ModalLifeSign ref={pad} signer={active} setSign={setSign} openLoading={openLoading} />
    </View>
  );
}

/**
 * Shared by the icon's size and its style, where half of it as the radius turns the white
 * background into a circle.
 */
const MARK = normalize(16);

const styles = StyleSheet.create({
  card: {gap: normalize(12)},
  tabs: {gap: normalize(2), overflow: 'hidden', borderRadius: BORDER_RADIUS},
  tab: {
    flexGrow: 1,
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: normalize(2),
    paddingHorizontal: normalize(4),
    backgroundColor: color.place,
  },
  active: {backgroundColor: color.red_main},
  // Separates the green icon from the red background of a selected tab.
  mark: {borderRadius: MARK / 2, backgroundColor: '#fff'},
  title: {...fontStyle.Bold14, color: color.gray_input},
  activeTitle: {color: '#fff'},
  area: {gap: normalize(12)},
  notice: {alignItems: 'center', gap: normalize(8), paddingVertical: normalize(16)},
  noticeText: {...fontStyle.Medium18, color: color.black2, textAlign: 'center'},
  icon: {width: normalize(56), height: normalize(56)},
});
