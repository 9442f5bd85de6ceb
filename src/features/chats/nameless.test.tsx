/*
 * Renders a chat row and a member's profile from data with gaps, inside a store made of the core
 * reducers, and checks that both still show a name.
 */
import { configureStore } from '@reduxjs/toolkit';
import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { coreReducers } from '@/core/store/store';

import { ChatRow } from './components/ChatRow';
import { ParticipantProfile } from './components/ParticipantProfile';

test('a chat whose other member has gone, and a member without a profile, can be shown', () => {
  // With no users and a null name, the row can only show its own fallback title.
  const chat = { id: 7, is_single_chat: true, name: null, users: [], last_message: 'Hola' };
  render(
    <Provider store={configureStore({ reducer: coreReducers })}>
      <ChatRow chat={chat} open={jest.fn()} openOptions={jest.fn()} />
      <ParticipantProfile participant={{ id: 2, first_name: 'Ana', profile: null }} />
    </Provider>,
  );
  expect(screen.getByText('Sin título')).toBeVisible();
  expect(screen.getByText('Ana')).toBeVisible();
});
