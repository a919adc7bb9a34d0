namespace Client.Ui.Views.Shop;

/// <summary>Soft currency for hard currency.</summary>
public class SoftCurrencyHardSlotView : SoftCurrencyBaseSlotView
{
    public long price;
}
