import { fireEvent, render, screen } from '@testing-library/react';
import { CONTACT_EMAIL } from '@/core/config';
import { ouvrir } from '@/core/liens';
import { ThemeProvider } from '../theme';
import { MarkdownLite } from './MarkdownLite';
import { Riche } from './Riche';
import { Txt } from './Txt';

jest.mock('@/core/liens', () => ({ ouvrir: jest.fn() }));

test('a long text reads as written, and its links open', () => {
  const { container } = render(
    <ThemeProvider>
      <MarkdownLite
        text={'# Un **siège** !\n2. [Carte](/carte)\n|a|b|c|d|\n|---|---|---|---|\n|e|\n```\n  f'}
      />
    </ThemeProvider>,
  );
  expect(screen.getByRole('heading', { name: /Un siège/ })).toBeTruthy();
  expect(container.textContent).toBe('Un siège\u00a0!2.Carteabcdef');
  fireEvent.click(screen.getByRole('link', { name: 'Carte' }));
  expect(ouvrir).toHaveBeenCalledWith('/carte');
});

test('the contact address is a link where the text may name it', () => {
  render(
    <ThemeProvider>
      <Txt>
        <Riche email texte="Écris à {email}." />
      </Txt>
    </ThemeProvider>,
  );
  fireEvent.click(screen.getByRole('link', { name: CONTACT_EMAIL }));
  expect(ouvrir).toHaveBeenCalledWith(`mailto:${CONTACT_EMAIL}`);
});
