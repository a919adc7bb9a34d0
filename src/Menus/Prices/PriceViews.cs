namespace Client.Ui.Views.Prices;

public interface IPriceView;

public interface ICurrencyPriceView : IPriceView
{
    long amount { get; set; }
}

public class HardCurrencyPriceView : ICurrencyPriceView
{
    public long amount { get; set; }
}

public class IapPriceView : IPriceView
{
    public string purchaseId;
}

public class SoftCurrencyPriceView : ICurrencyPriceView
{
    public long amount { get; set; }
}
