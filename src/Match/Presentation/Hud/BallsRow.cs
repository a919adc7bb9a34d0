/*
 * Rebuilds its row of ball images from the given numbers at each Show, and an empty list leaves
 * the row empty.
 */
using Art.Table;
using Orvex;
using static Orvex.Nodes;

namespace Common.Core.Hud;

/// <summary>Balls side by side.</summary>
public sealed class BallsRow : KelvoBehavior
{
    private const float Size = 44;

    public void Show(IReadOnlyList<int> numbers)
    {
        // ToArray takes a snapshot, so destroying balls can't disturb the loop.
        foreach (var ball in transform.children.ToArray())
            ball.sceneObject.Destroy();
        new Node(sceneObject).Add([.. numbers.Select(number => Image(new BallIcon(number).ToSprite()).Size(Size, Size))]);
    }

    protected override Node Build() => Row().Spacing(10).Fit();
}
