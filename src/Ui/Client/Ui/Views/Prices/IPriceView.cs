/*
 * Common type for prices, with or without a currency amount.
 */
namespace Client.Ui.Views.Prices;

public interface IPriceView;
