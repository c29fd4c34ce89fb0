import { useEffect, useState } from 'react';
import { IsAndroid } from '@/foundation/constants';
import { ask } from '@/platform/ask';
import { type PhoneContact, readContacts } from '@/platform/contacts';
import { links } from '@/platform/links';
import type { Navigator } from '@/platform/navigation';

async function offerSettings(navigator: Navigator) {
  const choice = await ask('设置', '您未授权Zembrix访问您的通讯录，请在设置-隐私-通讯录中打开', [
    { text: '取消', style: 'cancel' },
    { text: '去设置' },
  ]);
  const hasOpened = choice === 1 && (await links.open('app-settings:'));
  if (!hasOpened) navigator.pop();
}

/** Reads the address book once. The result stays undefined if the user refuses access. */
export function useContacts(navigator: Navigator): PhoneContact[] | undefined {
  const [contacts, setContacts] = useState<PhoneContact[]>();
  useEffect(() => {
    readContacts().then(found => {
      if (navigator.isGone()) return;
      if (found) setContacts(found);
      // iOS prompts only once, so after a refusal access can be granted only in Settings.
      else if (!IsAndroid) offerSettings(navigator);
    });
  }, [navigator]);
  return contacts;
}
