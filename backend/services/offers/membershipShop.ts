import * as v from 'valibot';
import { MockService } from '#/config/environment/mockService';
import {
  CORE_WEB_VIEW_HANDLER,
  QvProCoreWebViewMethod,
  QvProCoreWebViewTopic,
} from '#/rewards/membership/checkout/checkoutMessages';
import { readInput, Refusal } from '../../refusal.ts';
import { service, type ServiceCall } from '../service.ts';
import { createWebPage, escapeHtml } from '../wire/webPage.ts';
import { findShopper, isMember, joinMembership, leaveMembership, RETURN_PATH } from './membership.ts';

const shopperSchema = v.looseObject({ token: v.string() });

function shopperOf({ world }: ServiceCall, input: unknown) {
  const { token } = readInput(shopperSchema, input);
  const customer = findShopper(world, token);
  if (!customer) throw new Refusal(404, 'The shop doesn’t know this customer.');
  return { token, customer, email: escapeHtml(customer.email) };
}

const returnLink = `<a href="/${MockService.MEMBERSHIP_SHOP}${RETURN_PATH}">Back to the app</a>`;

/** A page with one button, which sends the customer's order and then shows what has become of it. */
const createOrderPage = (title: string, text: string, button: string, order: { token: string; isMember: boolean }) =>
  createWebPage(
    title,
    `<p>${text}</p><button>${button}</button><p role="alert"></p>`,
    `const order = ${JSON.stringify(order)};
    document.querySelector('button').addEventListener('click', async ({ target }) => {
      target.disabled = true;
      const headers = { 'content-type': 'application/json' };
      const answer = await fetch('order', { method: 'POST', headers, body: JSON.stringify(order) }).catch(() => undefined);
      if (answer?.ok) return location.replace((order.isMember ? 'thank-you' : 'manage') + location.search);
      document.querySelector('[role=alert]').textContent = 'That didn’t work. Please try again.';
      target.disabled = false;
    });`,
  );

/** The web shop that sells the paid membership. It knows its customers by the tokens in its addresses. */
export const membershipShopService = service(MockService.MEMBERSHIP_SHOP, {
  'GET /checkout': (call) => {
    const { token, email } = shopperOf(call, call.query);
    const text = `Quorvel Pro for ${email}: $9.99 a month, until you end it.`;
    return createOrderPage('Your order', text, 'Pay $9.99', { token, isMember: true });
  },

  'GET /thank-you': (call) => {
    const { customer } = shopperOf(call, call.query);
    const payload = { topic: QvProCoreWebViewTopic.QV_PRO_NAVIGATION, method: QvProCoreWebViewMethod.QV_PRO_SUCCESS };
    const success = JSON.stringify({ type: CORE_WEB_VIEW_HANDLER, method: 'POST', payload });
    return createWebPage(
      'Thank you',
      `<p>Your payment has arrived.</p>${returnLink}`,
      isMember(call.world, customer) ? `parent.postMessage(${success}, '*');` : '',
    );
  },

  'GET /manage': (call) => {
    const { token, customer, email } = shopperOf(call, call.query);
    if (!isMember(call.world, customer)) {
      return createWebPage('Membership ended', `<p>${email} is no member any more.</p>${returnLink}`, '');
    }
    const text = `${email} is a member for $9.99 a month.`;
    return createOrderPage('Your membership', text, 'End membership', { token, isMember: false });
  },

  'POST /order': (call) => {
    const { customer } = shopperOf(call, call.body);
    const order = readInput(v.looseObject({ isMember: v.boolean() }), call.body);
    (order.isMember ? joinMembership : leaveMembership)(call.world, customer);
    return {};
  },
});
