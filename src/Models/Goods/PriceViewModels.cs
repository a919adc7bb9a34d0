using Client.Player.IapCurrencyBuyer;
using Common.GameplayProtocols.Player.Prices;
using Orvex;
using MenuPrices = Client.Ui.Views.Prices;
using WidgetPrices = Common.Ui.Widgets.Prices;

namespace Client.ViewModels.Prices;

/// <summary>Prices in real money. Only the store knows them, and only some time after the start.</summary>
public sealed class IapPriceViewModel
{
    private readonly IModel _currencyBuyerModel;

    public IapPriceViewModel(IModel currencyBuyerModel, IEvents currencyBuyerEvents)
    {
        _currencyBuyerModel = currencyBuyerModel;
        currencyBuyerEvents.onInitializationFinished += () => onPriceTextChanged?.Invoke();
    }

    public event Action? onPriceTextChanged;

    public WidgetPrices.IIapPriceTextProvider GetPriceTextProvider(string? iapKey) => new IapPriceTextProvider(_currencyBuyerModel, iapKey);

    private sealed class IapPriceTextProvider(IModel currencyBuyerModel, string? iapKey) : WidgetPrices.IIapPriceTextProvider
    {
        public string GetPriceText(Font fontAsset)
        {
            if (string.IsNullOrEmpty(iapKey) || currencyBuyerModel.GetPriceString(iapKey) is not { } price)
                return "";
            return fontAsset.HasCharacters(price) ? price : currencyBuyerModel.GetAsciiPriceString(iapKey);
        }
    }
}

public sealed class ViewModel(IapPriceViewModel iapPriceViewModel)
{
    public MenuPrices.IPriceView ConvertClientToView(IClientPrice price) => price switch
    {
        HardCurrencyClientPrice gems => new MenuPrices.HardCurrencyPriceView { amount = gems.amount },
        SoftCurrencyClientPrice chips => new MenuPrices.SoftCurrencyPriceView { amount = chips.amount },
        IapClientPrice money => new MenuPrices.IapPriceView { purchaseId = money.iapKey },
        _ => throw Unexpected(price),
    };

    public WidgetPrices.IPriceView ConvertWidgetPriceClientToView(IClientPrice price) => price switch
    {
        HardCurrencyClientPrice gems => new WidgetPrices.HardCurrencyPriceView { amount = gems.amount },
        SoftCurrencyClientPrice chips => new WidgetPrices.SoftCurrencyPriceView { amount = chips.amount },
        IapClientPrice money => ConvertWidgetPriceClientToView(money),
        _ => throw Unexpected(price),
    };

    public WidgetPrices.IapPriceView ConvertWidgetPriceClientToView(IapClientPrice price) =>
        new() { priceTextProvider = iapPriceViewModel.GetPriceTextProvider(price.iapKey) };

    private static ArgumentOutOfRangeException Unexpected(IClientPrice? price) =>
        new($"{price?.GetType()}", $"Not expected reaction client price type: {price?.GetType()}");
}
