/*
 * Describes boosters as plain data, in pairs: one class for a booster that is offered and one for
 * a booster that was granted. Boosters come as tickets, which are counted, or as a free period,
 * which has a duration. The granted ticket views keep the amounts before and after, from which
 * Holding derives the gain; the granted periods keep expiry times instead and get no Holding.
 */
using Orvex;

namespace Client.Ui.Views.Goods.Pve.Boosters;

public class BallRemovalFreePeriodBoosterAppliedGoodView : BaseAppliedGoodView
{
    public Sprite icon;
    public Sprite itemIcon;

    /// <summary>Null when no free period was running.</summary>
    public DateTime? previousExpirationUtc;

    /// <summary>
    /// DateTime does not enforce the time zone, so whoever fills this has to supply UTC, as for the
    /// previous time.
    /// </summary>
    public DateTime newExpirationUtc;
    /// <summary>
    /// Stored beside the two expiry times without being checked against them, so the code that
    /// fills the view has to keep the three consistent.
    /// </summary>
    public TimeSpan duration;
}

public class BallRemovalFreePeriodBoosterGoodView : BaseGoodView
{
    public Sprite icon;
    public Sprite itemIcon;
    public TimeSpan duration;
}

public class BallRemovalTicketsBoosterAppliedGoodView : BaseAppliedGoodView
{
    public Sprite icon;
    /// <summary>
    /// This is the icon that Holding shows for these tickets, not the one above.
    /// </summary>
    public Sprite itemIcon;
    public int previousAmount;
    public int newAmount;
}

public class BallRemovalTicketsBoosterGoodView : BaseGoodView
{
    public Sprite icon;
    public Sprite itemIcon;
    public int amount;
}

/// <summary>
/// Has a single icon, which Holding therefore uses; ball removal, extra accuracy and extra hits
/// carry an itemIcon as well.
/// </summary>
public class BlastHitTicketsBoosterAppliedGoodView : BaseAppliedGoodView
{
    public Sprite icon;
    public int previousAmount;
    public int newAmount;
}

public class BlastHitTicketsBoosterGoodView : BaseGoodView
{
    public Sprite icon;
    public int amount;
}

public class DragCueBallTicketsBoosterAppliedGoodView : BaseAppliedGoodView
{
    public Sprite icon;
    /// <summary>
    /// The amount owned before the grant, not the amount granted: 3 here and 5 in newAmount mean
    /// that 2 were added.
    /// </summary>
    public int previousAmount;
    public int newAmount;
}

public class DragCueBallTicketsBoosterGoodView : BaseGoodView
{
    public Sprite icon;
    public int amount;
}

public class ExtraAccuracyFreePeriodBoosterAppliedGoodView : BaseAppliedGoodView
{
    public Sprite icon;
    public Sprite itemIcon;

    /// <summary>Null when no free period was running.</summary>
    public DateTime? previousExpirationUtc;

    public DateTime newExpirationUtc;
    public TimeSpan duration;
}

public class ExtraAccuracyFreePeriodBoosterGoodView : BaseGoodView
{
    public Sprite icon;
    public Sprite itemIcon;
    /// <summary>
    /// An offered period has only a length, as its expiry is known once it has been granted.
    /// </summary>
    public TimeSpan duration;
}

public class ExtraAccuracyTicketsBoosterAppliedGoodView : BaseAppliedGoodView
{
    public Sprite icon;
    public Sprite itemIcon;
    public int previousAmount;
    public int newAmount;
}

public class ExtraAccuracyTicketsBoosterGoodView : BaseGoodView
{
    public Sprite icon;
    public Sprite itemIcon;
    public int amount;
}

/// <summary>
/// Holding has no arm for this type and returns null, since a period has no amounts to compare.
/// </summary>
public class ExtraHitsFreePeriodBoosterAppliedGoodView : BaseAppliedGoodView
{
    public Sprite icon;
    public Sprite itemIcon;

    /// <summary>Null when no free period was running.</summary>
    public DateTime? previousExpirationUtc;

    public DateTime newExpirationUtc;
    public TimeSpan duration;
}

public class ExtraHitsFreePeriodBoosterGoodView : BaseGoodView
{
    public Sprite icon;
    public Sprite itemIcon;
    public TimeSpan duration;
}

public class ExtraHitsTicketsBoosterAppliedGoodView : BaseAppliedGoodView
{
    public Sprite icon;
    public Sprite itemIcon;
    public int previousAmount;
    public int newAmount;
}

public class ExtraHitsTicketsBoosterGoodView : BaseGoodView
{
    public Sprite icon;
    public Sprite itemIcon;
    public int amount;
}

/// <summary>
/// Holding matches this exact kind of view, as the ticket views share no base class with amounts in
/// it.
/// </summary>
public class RemoveClosedPocketTicketsBoosterAppliedGoodView : BaseAppliedGoodView
{
    public Sprite icon;
    public int previousAmount;
    public int newAmount;
}

public class RemoveClosedPocketTicketsBoosterGoodView : BaseGoodView
{
    public Sprite icon;
    public int amount;
}

public class ReverseStepTicketsBoosterAppliedGoodView : BaseAppliedGoodView
{
    public Sprite icon;
    public int previousAmount;
    public int newAmount;
}

public class ReverseStepTicketsBoosterGoodView : BaseGoodView
{
    public Sprite icon;
    /// <summary>
    /// The number of tickets on offer; what the player already owns is not part of this view.
    /// </summary>
    public int amount;
}
