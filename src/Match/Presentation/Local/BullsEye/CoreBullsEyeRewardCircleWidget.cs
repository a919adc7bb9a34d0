using Orvex;
using Ui.Templates;
using static Orvex.Nodes;

namespace Client.Core.BullsEye;

/// <summary>A small target that shows which of its circles is meant, until that is collected.</summary>
/// <param name="index">Counts from the outermost circle.</param>
public sealed class CoreBullsEyeRewardCircleWidget(int index) : KelvoBehavior
{
    private const int CirclesCount = BilliardBullsEyeTargetDrawer.CirclesCount;
    private const float RingWidth = 4;
    private const float Gap = 1.2f;
    private const float Size = 2 * RingWidth * CirclesCount;

    private SceneObject _collectedContent;
    private SceneObject _uncollectedContent;

    public void Fill(bool isCollected)
    {
        _collectedContent.SetActive(isCollected);
        _uncollectedContent.SetActive(!isCollected);
    }

    protected override Node Build() => Stack(
        Parts.Check(Size).As(out _collectedContent),
        Box([.. Enumerable.Range(0, CirclesCount).Select(Ring)]).Size(Size, Size).As(out _uncollectedContent));

    private Node Ring(int ring) => Box().Fill().With<ShapeGraphic>(graphic =>
    {
        graphic.raycastTarget = false;
        graphic.shape = new Disc(RingWidth * (CirclesCount - ring - .5f));
        graphic.style = new ShapeStyle(RingWidth - Gap);
        graphic.color = ring == index ? BilliardBullsEyeTargetDrawer.GetColor(ring) : Color.White.WithAlpha(.16f);
    });
}
