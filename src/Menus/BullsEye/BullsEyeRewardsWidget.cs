/*
 * Shows the rewards of a table as a row of five columns, each a reward card above a picture of its
 * ring. The row builds one column per ring and hands each the context at the same index, so the
 * order of the contexts decides which ring a reward belongs to.
 */
using Art.Icons;
using Art.Theme;
using Client.Core.BullsEye;
using Client.Ui.Goods.Cards;
using Client.Ui.Views.Goods;
using Orvex;
using static Orvex.Nodes;

namespace Client.Ui.BullsEyeCore;

/// <summary>A table's rewards from the edge of the target to its middle, each above the ring that wins it.</summary>
public sealed class BullsEyeRewardsWidget : KelvoBehavior
{
    /// <summary>
    /// Also the largest number of contexts that Fill can take, since each needs a column of its
    /// own.
    /// </summary>
    private const int RingsCount = 5;

    private BullsEyeRewardWidget[] _rewardWidgets;

    internal static BullsEyeRewardWidget.Context[] example =>
    [
        new(new SoftCurrencyGoodView { delta = 1000 }, false),
        new(new HardCurrencyGoodView { delta = 15 }, true),
        new(Goods.GoodExamples.lootBox, false),
        new(new HardCurrencyGoodView { delta = 40 }, false),
        new(new LootBoxGoodView { name = "Gold box", icon = Icons.Sprite("lootbox gold") }, false),
    ];

    public void Fill(BullsEyeRewardWidget.Context[] rewardContexts)
    {
        // Context 0 goes to ring 0, the outermost. With fewer than five contexts, the remaining
        // columns keep what they showed before.
        foreach (var (ring, context) in rewardContexts.Index())
            _rewardWidgets[ring].Fill(context);
    }

    protected override Node Build() => Row(Many(RingsCount, static ring => new BullsEyeRewardWidget(ring), out _rewardWidgets)).Spacing(Space.Cards);
}

public sealed class BullsEyeRewardWidget(int ring) : KelvoBehavior
{
    private const float CollectedAlpha = .3f;
    private const float RingScale = 1.8f;

    private UniversalGoodCardWidget _goodCard;
    /// <summary>
    /// The node of the same card, kept so that a collected reward fades without its ring.
    /// </summary>
    private Node _card;
    private CoreBullsEyeRewardCircleWidget _circle;

    public void Fill(Context context)
    {
        _goodCard.Fill(context.goodView);
        // Full alpha is written too, so a column that was faded recovers when it is filled again.
        _card.alpha = context.isCollected ? CollectedAlpha : 1;
        _circle.Fill(context.isCollected);
    }

    protected override Node Build() => Column(
        New(static () => new UniversalGoodCardWidget(.82f), out _goodCard).As(out _card),
        Stack(New(() => new CoreBullsEyeRewardCircleWidget(ring), out _circle).Scale(RingScale)).Height(76)).Spacing(Space.Cards);

    public sealed record Context(BaseGoodView goodView, bool isCollected);
}
