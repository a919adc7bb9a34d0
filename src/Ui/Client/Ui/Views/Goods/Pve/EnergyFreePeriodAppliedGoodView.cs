namespace Client.Ui.Views.Goods.Pve;

public class EnergyFreePeriodAppliedGoodView : BaseAppliedGoodView
{
    /// <summary>Null when no free period was running.</summary>
    public DateTime? previousExpirationUtc;

    public DateTime newExpirationUtc;
    public TimeSpan duration;
}
