/*
 * Shows one reward circle as either a check mark or an empty well of the same size; Fill sets both
 * on every call, so just one of them is active afterwards.
 */
using Art.Theme;
using Orvex;
using Ui.Templates;
using static Orvex.Nodes;

namespace Client.Core.BullsEye;

/// <summary>Stands for a circle of the target, the outermost first.</summary>
public sealed class CoreBullsEyeRewardCircleWidget : KelvoBehavior
{
    private const float Size = 34;

    private SceneObject _collectedContent;
    private SceneObject _uncollectedContent;

    public void Fill(bool isCollected)
    {
        _collectedContent.SetActive(isCollected);
        _uncollectedContent.SetActive(!isCollected);
    }

    protected override Node Build() => Stack(
        Parts.Check(Size).As(out _collectedContent),
        Box().On(new MatchWell(Size / 2)).Size(Size, Size).As(out _uncollectedContent));
}
