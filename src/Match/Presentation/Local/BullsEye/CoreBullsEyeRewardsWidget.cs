using Art.Theme;
using Orvex;
using static Orvex.Nodes;

namespace Client.Core.BullsEye;

/// <summary>The rewards of all circles, in the order of the target from its edge to its middle.</summary>
public sealed class CoreBullsEyeRewardsWidget : KelvoBehavior
{
    private const int CirclesCount = BilliardBullsEyeTargetDrawer.CirclesCount;

    private CoreBullsEyeRewardWidget[] _bullsEyeRewardWidgets;
    private CoreBullsEyeRewardCircleWidget[] _bullsEyeRewardCirclesWidget;

    public void Fill(CoreBullsEyeRewardWidget.Context[] contexts)
    {
        for (var i = 0; i < contexts.Length; i++)
        {
            _bullsEyeRewardWidgets[i].Fill(contexts[i]);
            _bullsEyeRewardCirclesWidget[i].Fill(contexts[i].isCollected);
        }
    }

    public void MarkWon(int index)
    {
        _bullsEyeRewardWidgets[index].SetCollected(true);
        _bullsEyeRewardCirclesWidget[index].Fill(true);
    }

    protected override Node Build()
    {
        var columns = new Node[CirclesCount];
        _bullsEyeRewardWidgets = new CoreBullsEyeRewardWidget[CirclesCount];
        _bullsEyeRewardCirclesWidget = new CoreBullsEyeRewardCircleWidget[CirclesCount];
        for (var i = 0; i < CirclesCount; i++)
        {
            var index = i;
            columns[i] = Column(
                New(out _bullsEyeRewardWidgets[i]),
                New(() => new CoreBullsEyeRewardCircleWidget(index), out _bullsEyeRewardCirclesWidget[i])).Spacing(Space.Tiny);
        }
        return Row(columns).Spacing(Space.Row).Fit();
    }
}
