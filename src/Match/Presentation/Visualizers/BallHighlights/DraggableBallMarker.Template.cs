using System.Numerics;
using Art.Table;
using Common.Core.BilliardBall;
using Common.Core.Helpers;
using Common.Core.Visualizers.Shadows;
using Orvex;
using static Orvex.Nodes;
using static SkelmoAnimationsLibrary.BallDragAnimations;

namespace Common.Core.Visualizers.BallHighlights;

public sealed partial class DraggableBallMarker
{
    private const float LiftedSize = 1.35f;
    private const float ShadowDrop = 14 / TableLayout.UnitsPerMetre;

    private BallInHandPicture _arrows = null!;

    protected override Node Build() =>
        Box(
            new Node("Arrows").With<BallInHandPicture>(SetUpArrows).As(out _arrows).As(out _arrowsAnimator).As(out _arrowsObject)
                .With<LockableView>(view => view.viewNode = _arrowsObject).As(out _lockableArrows),
            Box(
                new Node("Shadow").With<SceneSprite>(SetUpShadow),
                New(out BallView bigBall))
            .Name("Big ball").Active(false).Style(_ => SetUpBall(bigBall)).As(out _bigBallObject),
            Box(new Node("Hand").As(out _handMeshRenderer))
                .Name("Hand place").As(out _handSkeletonAnimation).As(out _handObject))
        .Style(_ => SetUpArrowsAnimator(), _ => SetUpHand());

    private static void SetUpArrows(BallInHandPicture arrows) => arrows.sortOrder = TableLayers.Marks;

    private static void SetUpBall(BallView ball)
    {
        ball.SetTexture(0);
        ball.SetRadius(BilliardHelpers.BallRadius * LiftedSize);
    }

    private static void SetUpShadow(SceneSprite shadow)
    {
        var config = Lamps.Create().lightSources[0].shadows.shadowsConfigs[0];
        shadow.sprite = config.sprite;
        shadow.color = Color.White.WithAlpha(0.8f);
        shadow.sortOrder = TableLayers.Shadows;
        shadow.transform.localPosition = new Vector3(0, 0, -ShadowDrop);
        shadow.transform.localRotation = Rotation.Euler(0, 45, 0);
        shadow.transform.localScale = config.scale * LiftedSize;
    }

    private void SetUpArrowsAnimator()
    {
        var showing = new Clip("Show", 0.2f).Track(alpha => _arrows.color = _arrows.color.WithAlpha(alpha), 0, 1);
        var waiting = new Clip("Wait", 1.2f).Track(push => _arrows.push = push, (0, 0), (0.6f, 1), (1.2f, 0)).Loop();
        var moving = new Clip("Move", 0.15f).Track(push => _arrows.push = push, 0, 1);
        showing.Apply(0);
        _arrowsAnimator.AddState("Disabled").AddState("Showing", showing).AddState("Waiting", waiting).AddState("Moving", moving)
            .AddState("Hiding", showing, -1)
            .AddTransition("Disabled", "Showing", "Enabled", true)
            .AddTransition("Showing", "Hiding", "Enabled", false)
            .AddTransition("Showing", "Waiting")
            .AddTransition("Waiting", "Hiding", "Enabled", false)
            .AddTransition("Waiting", "Moving", "Active", true)
            .AddTransition("Moving", "Hiding", "Enabled", false)
            .AddTransition("Moving", "Waiting", "Active", false)
            .AddTransition("Hiding", "Showing", "Enabled", true)
            .AddTransition("Hiding", "Disabled");
    }

    private void SetUpHand()
    {
        var away = new Vector3(0.03f, 0, -0.04f);
        _handMeshRenderer.color = Color.White.WithAlpha(0);
        _handSkeletonAnimation.Add(StartDrag.value, 0.5f)
            .Track(SetHandAlpha, 0, 1, 0, 0.3f)
            .Track(place => _handMeshRenderer.transform.localPosition = place, away, Vector3.Zero, 0, 0.3f, Ease.Out)
            .Track(SetHandSize, 1, 0.88f, 0.35f)
            .At(0.3f, IntroSeparator.value);
        _handSkeletonAnimation.Add(InDrag.value, 1).Track(SetHandSize, 0.88f, 0.88f);
        _handSkeletonAnimation.Add(EndDrag.value, 0.3f).Track(SetHandSize, 0.88f, 1);
    }

    private void SetHandAlpha(float alpha) => _handMeshRenderer.color = Color.White.WithAlpha(alpha);

    private void SetHandSize(float size) => _handMeshRenderer.transform.localScale = new Vector3(size);
}
