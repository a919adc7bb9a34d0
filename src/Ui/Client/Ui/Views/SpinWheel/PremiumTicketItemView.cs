/*
 * Carries the provider of the in-app price text for a premium ticket.
 */
using Common.Ui.Widgets.Prices;

namespace Client.Ui.Views.SpinWheel;

public class PremiumTicketItemView
{
    public IIapPriceTextProvider iapPriceTextProvider;
}
