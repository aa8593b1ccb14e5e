/*
 * Offers the switch for eye protection and a way to the advice. The switch takes its position from
 * a stored preference; a change is saved there and then announced as a restart of the app.
 */
import { eventBus } from '@/base/EventBus';
import { getPreference, savePreference } from '@/platform/files';
import { nav } from '@/platform/nav';
import { InfoItemGroup, InfoItemWidget, SwitchItemWidget } from '../InfoItemWidget';
import { UserPage } from '../UserPage';
import { EyeProtectHelp } from './EyeProtectHelp';

/**
 * The preference is read while rendering and kept in no component state.
 */
export default function EyeProtectPage() {
  return (
    <UserPage title="护眼模式">
      <InfoItemGroup>
        <SwitchItemWidget
          title="护眼模式"
          checked={getPreference('protectStatus', false)}
          onChange={protect}
        />
        <InfoItemWidget title="日常护眼小贴士" onTap={() => nav.open(<EyeProtectHelp />)} />
      </InfoItemGroup>
    </UserPage>
  );
}

/** The tint lies over every page, so the whole app starts anew. */
function protect(on: boolean): void {
  void savePreference('protectStatus', on);
  eventBus.post('event_app_restart');
}
