using Orvex;

namespace Client.Ui.Views.Goods.Pve.Boosters;

public class ExtraHitsFreePeriodBoosterAppliedGoodView : BaseAppliedGoodView
{
    public Sprite icon;
    public Sprite itemIcon;

    /// <summary>Null when no free period was running.</summary>
    public DateTime? previousExpirationUtc;

    public DateTime newExpirationUtc;
    public TimeSpan duration;
}
