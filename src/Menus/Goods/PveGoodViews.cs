/*
 * Describes energy and episode balls as plain data, as offered and as granted.
 */
using Orvex;

namespace Client.Ui.Views.Goods.Pve;

public class EnergyFreePeriodAppliedGoodView : BaseAppliedGoodView
{
    /// <summary>Null when no free period was running.</summary>
    public DateTime? previousExpirationUtc;

    public DateTime newExpirationUtc;
    public TimeSpan duration;
}

public class EnergyFreePeriodGoodView : BaseGoodView
{
    public TimeSpan duration;
}

/// <summary>
/// Carries no icon, so Holding supplies a fixed one.
/// </summary>
public class EnergyTicketsAppliedGoodView : BaseAppliedGoodView
{
    public int previousAmount;
    public int newAmount;
}

public class EnergyTicketsGoodView : BaseGoodView
{
    public int amount;
}

/// <summary>
/// Has no amounts, so Holding gives null for it; the key tells which ball was granted.
/// </summary>
public class EpisodeBallAppliedGoodView : BaseAppliedGoodView
{
    public string ballKey;
    public Sprite image;
}

public class EpisodeBallGoodView : BaseGoodView
{
    public string ballKey;
    public Sprite image;
}
