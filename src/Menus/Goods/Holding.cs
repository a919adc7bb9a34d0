/*
 * Reduces the view of a granted good to an icon with the amounts before and after, so that
 * different kinds of goods can be shown in the same way. The extension method picks the values by
 * the runtime type of the view, and the record derives the gain from them.
 */
using Art.Icons;
using Client.Ui.Views.Goods;
using Client.Ui.Views.Goods.Pve;
using Client.Ui.Views.Goods.Pve.Boosters;
using Orvex;

namespace Client.Ui.Goods;

/// <summary>How much of a good the player had before it was granted, and has now.</summary>
public readonly record struct Holding(Sprite icon, long before, long after)
{
    /// <summary>
    /// Having 120 before and 150 after gives 30; the result is negative if the amount went down.
    /// </summary>
    public long gain => after - before;
}

/// <summary>
/// Coins, gems, assistant energy and energy tickets get a fixed icon by name, and the other kinds
/// bring their own, with itemIcon used where the arm's view has one. A type without an arm, and a
/// null view too, ends in the last arm and gives null, so a new countable good needs its own arm to
/// appear.
/// </summary>
public static class HoldingExtensions
{
    /// <summary>Nothing for goods that are not counted, and for cues, whose cards go toward a level.</summary>
    public static Holding? Holding(this BaseAppliedGoodView goodView) => goodView switch
    {
        SoftCurrencyAppliedGoodView good => new(Icons.Sprite("coin"), good.previousAmount, good.newAmount),
        HardCurrencyAppliedGoodView good => new(Icons.Sprite("gem"), good.previousAmount, good.newAmount),
        AssistantsEnergyTokensAppliedGoodView good => new(Icons.Sprite("token energy"), good.previousCount, good.newCount),
        CoreParametersBoosterAppliedGoodView good => new(good.boosterIcon, good.previousCount, good.newCount),
        EventsTokenAppliedGoodView good => new(good.tokenIconSprite, good.previousAmount, good.newAmount),
        EnergyTicketsAppliedGoodView good => new(Icons.Sprite("energy"), good.previousAmount, good.newAmount),
        ExtraHitsTicketsBoosterAppliedGoodView good => new(good.itemIcon, good.previousAmount, good.newAmount),
        BallRemovalTicketsBoosterAppliedGoodView good => new(good.itemIcon, good.previousAmount, good.newAmount),
        ExtraAccuracyTicketsBoosterAppliedGoodView good => new(good.itemIcon, good.previousAmount, good.newAmount),
        BlastHitTicketsBoosterAppliedGoodView good => new(good.icon, good.previousAmount, good.newAmount),
        RemoveClosedPocketTicketsBoosterAppliedGoodView good => new(good.icon, good.previousAmount, good.newAmount),
        DragCueBallTicketsBoosterAppliedGoodView good => new(good.icon, good.previousAmount, good.newAmount),
        ReverseStepTicketsBoosterAppliedGoodView good => new(good.icon, good.previousAmount, good.newAmount),
        _ => null,
    };
}
