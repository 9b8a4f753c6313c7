import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { AnswerCheckbox } from './AnswerCheckbox';
import type { TemplateProps } from './template';
import { AppText } from '@/presentation/components/basics/AppText';
import { Icon } from '@/presentation/components/basics/Icon';
import { LoadingIndicator } from '@/presentation/components/overlays/LoadingIndicator';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { Touchable } from '@/presentation/components/buttons/Touchable';
import { moderateScale } from '@/presentation/theme';
import { pdf } from '@/platform/pdf';
import { CustomService } from '@/services/api/customService';
import { ReplaceTextToGlobalVariableTextUseCase } from '@/services/flow/personPlaceholders';
import { explainSilence, showUnreachable } from '@/services/http/httpClient';
import { useAppSelector } from '@/state/hooks';
import { useTexts } from '@/state/translation';

/** What the server answers with: an address, or nothing to show. */
type DocumentReply = { url?: string };

/** The policy's own document. Undefined while it is loading. */
const usePolicyDocument = (href: string | undefined, policyId: number | undefined) => {
  const [reply, setReply] = useState<DocumentReply>();
  useEffect(() => {
    if (!href) return;
    let isShown = true;
    const uri = href.replace('{{policy.id}}', encodeURIComponent(policyId ?? ''));
    CustomService.execute<DocumentReply>({ uri, method: 'GET' }).then(
      (found) => isShown && setReply(found),
      (error: unknown) => {
        if (!isShown) return;
        // The customer is told why, and can go on without it.
        explainSilence(error);
        setReply({});
      },
    );
    return () => {
      isShown = false;
    };
  }, [href, policyId]);
  return href ? reply : {};
};

/** A document that the customer confirms having read. */
export const ConfirmTemplate = ({ question, content, showAgreement }: TemplateProps) => {
  const { strings } = useTexts();
  const agreement = strings(question.content ?? {});
  const title = strings(question.headerContent ?? {});
  const document = usePolicyDocument(
    strings(question.attachments?.[0]?.href ?? {}),
    content.requestSource?.policy_id,
  );
  const [answer] = question.answers;
  const confirmation = useAppSelector(() =>
    ReplaceTextToGlobalVariableTextUseCase.execute(
      strings(answer?.text ?? {}),
      content.requestSource?.traveller_id,
    ),
  );
  return (
    <View style={{ flex: 1 }}>
      <Spacer height={25} />
      <AppText role="heading" fontSize={18} mediumWeight>
        {title}
      </AppText>
      {agreement ? (
        <Touchable
          onPress={showAgreement}
          style={{
            flexDirection: 'row',
            alignItems: 'center',
            minHeight: 44,
            columnGap: moderateScale(8),
          }}
        >
          <AppText fontSize={12} style={{ flexShrink: 1 }}>
            {agreement}
          </AppText>
          <Icon name="info" width={15} height={15} resizeMode="contain" />
        </Touchable>
      ) : (
        <Spacer height={10} />
      )}
      <View style={{ flex: 1, borderRadius: moderateScale(8), overflow: 'hidden' }}>
        {document ? (
          document.url ? (
            <pdf.Viewer
              title={title}
              source={{ uri: document.url, cache: true }}
              onError={showUnreachable}
            />
          ) : null
        ) : (
          <LoadingIndicator transparent />
        )}
      </View>
      {answer && (
        <AnswerCheckbox
          question={question.code}
          answer={answer.code}
          text={confirmation}
          fontSize={11}
        />
      )}
      <Spacer height={10} />
    </View>
  );
};
