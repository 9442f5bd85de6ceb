import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { useStore } from 'react-redux';

import { AppConstants } from '@/core/constants';
import { getPopUpInfo } from '@/core/school/menu';
import { POPUP_CLICKED, POPUP_SHOWN } from '@/core/school/requests';
import type { SchoolPopup } from '@/core/session/types';
import { useActions } from '@/core/store/actions';
import type { CoreState } from '@/core/store/store';

import { PopUpModal } from '../windows/PopUpModal';

const { TIME_OPEN_POPUP, TIME_CLOSE_POPUP } = AppConstants;

/**
 * The school's pop-up for a main screen, to be drawn in it: it opens by itself after a while
 * and closes again, at most once while the screen lives. Leaving the screen before calls it off
 * until the user returns. `ready` tells that the list of pop-ups is there.
 */
export function useSchoolPopup(route: string, ready = true) {
  const { getState } = useStore<CoreState>();
  const { validatePopUp, reducePopUpView, postActionPopup } = useActions();
  const [popup_info, setPopup] = useState<SchoolPopup>();
  const [show_popup, setAllowed] = useState(false);
  const [is_visible_popup, setVisible] = useState(false);
  const wasOpened = useRef(false);
  const [isSeen, setSeen] = useState(false);
  const close = () => setVisible(false);

  const start = useCallback(() => {
    const { user, school } = getState();
    const popup = getPopUpInfo(user.popups, route);
    if (!ready || !popup || wasOpened.current) return;

    let isHere = true;
    void validatePopUp(popup.id).then(({ data }) => isHere && setAllowed(Boolean(data?.status)));
    // The school counts the view whatever the server says about showing it.
    const open = () => {
      wasOpened.current = true;
      setPopup(popup);
      setVisible(true);
      reducePopUpView(popup.id);
      void postActionPopup(popup.id, POPUP_SHOWN);
    };
    const timer = setTimeout(open, (school.time_popups?.to_open ?? TIME_OPEN_POPUP) * 1000);
    return () => {
      isHere = false;
      clearTimeout(timer);
      setVisible(false);
    };
  }, [getState, postActionPopup, ready, reducePopUpView, route, validatePopUp]);
  useFocusEffect(start);

  useEffect(() => {
    if (!isSeen) return;
    const seconds = getState().school.time_popups?.to_close ?? TIME_CLOSE_POPUP;
    const timer = setTimeout(close, seconds * 1000);
    return () => clearTimeout(timer);
  }, [getState, isSeen]);

  if (!popup_info || !show_popup) return null;
  return (
    <PopUpModal
      data_popup={popup_info}
      is_visible={is_visible_popup}
      dismiss={close}
      onShow={() => setSeen(true)}
      onClick={() => void postActionPopup(popup_info.id, POPUP_CLICKED)}
    />
  );
}
