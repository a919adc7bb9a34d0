/*
 * Holds what soft currency slots share: place, amount and look; subclasses add the ad or the
 * price.
 */
using Orvex;

namespace Client.Ui.Views.Shop;

public abstract class SoftCurrencyBaseSlotView
{
    public int slotIndex;
    public long softAmount;
    public Sprite icon;
    public string titleLocalizationKey;
    public Gradient cardGradient;
}
