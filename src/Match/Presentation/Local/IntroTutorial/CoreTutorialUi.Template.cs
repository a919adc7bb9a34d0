using System.Numerics;
using Art.Table;
using Art.Theme;
using Client.Core.Controls;
using Client.Core.Cues;
using Client.Core.Menus;
using Client.Core.Modes;
using Common.Core.Hud;
using Common.Core.Ui.ControlHandlers;
using Orvex;
using static Common.Core.Hud.HudParts;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Core.IntroTutorial;

partial class CoreTutorialUi
{
    private const float SlideWay = 110;
    private const float HandSize = 76;

    /// <summary>From the hand's fingertip to its middle.</summary>
    private const float HandReach = HandSize * .35f;
    private const float TextRise = 14;
    private const float TextMiddle = 78;

    // around the cue ball, towards the ball to pot but not as far
    private const float FirstHandAngle = -12;
    private const float LastHandAngle = 34;

    protected override Node Build()
    {
        var force = SlidingIn(Box(New(out _controlForceUi), PullingHand(-190, 180).As(out _controlForceTapAnimator)).Size(84, 650),
            out _controlForceShowAnimationController, -SlideWay);
        var angle = SlidingIn(Box(New(out _controlAngleUi), PullingHand(-325, 120).As(out _controlAngleTapAnimator)).Size(84, 650),
            out _controlAngleShowAnimationController, SlideWay);
        var root = Box(
            Box().Fill().Name("Table").With<TouchArea>().As(out _controlTableUi),
            New(() => new ControlHandlersWidget(force, angle), out var controls),
            AroundTable(
                BuildText(),
                ShortCue(New(out CueInfoHudUi cue)).On(new MatchWell(Corner.Row)).At(Anchor.TopLeft, 46, -888).With<CueInfoHudTutorialAdapter>(adapter => adapter.SetUp(cue)),
                BuildTurningHand().Anchor(.5f, TableMiddle, .5f, TableMiddle)
                    .Style(hand => hand.rect.anchoredPosition = BilliardTutorial.cueBallPlace * TableLayout.UnitsPerMetre)),
            BuildTap().As(out _tapAnimationTransform))
        .Fill().With<Menu>(menu => (menu.drawStashed, menu.backButtonOverrideAction) = (true, Menu.IgnoreBackButton));

        // each of them comes by itself
        controls.showHideAnimationController.SetNormalizedTimeWithStop(1);
        controls.dragAreaLayout.GetOrAdd<CoreDragAreaLayout>();
        _controlForceUi.SetUp(controls.forceDrag, controls.forcePointer, controls.dragAreaLayout.forceDragFinishZone);
        _controlAngleUi.SetUp(controls.angleDrag);
        return root;
    }

    private Node BuildText()
    {
        var words = Box(
                Box().As(out MessageMarkPicture mark).Style(Untouchable, node => node.rect.anchoredPosition = new(0, 38)),
                Text("", Title).Style(Centered).Size(1300, 64).As(out _text).As(out var text).As(out _textHideAnimationController))
            .As(out var panel);
        mark.look = MessageLook.Turn;
        _textHideAnimationController.Clip(.14f).Track(alpha => text.alpha = alpha, 1, 0, ease: Ease.Linear);
        var frame = Box(words).Anchor(.5f, 1, .5f, 1).Style(node => node.rect.anchoredPosition = new(0, -TextMiddle))
            .As(out _textPanelShowAnimationController);
        _textPanelShowAnimationController.Clip(.26f)
            .Track(alpha => panel.alpha = alpha, 0, 1, ease: Ease.Linear)
            .Track(way => panel.rect.anchoredPosition = new(0, -way), TextRise, 0, ease: Ease.Out)
            .Track(progress => mark.progress = progress, 0, 1, ease: Ease.Out);
        _textPanelShowAnimationController.SetNormalizedTimeWithStop(0);
        return frame;
    }

    /// <summary>Goes to and fro on the way of a finger that turns the cue.</summary>
    private Node BuildTurningHand()
    {
        var node = Box(Box(Hand()).Name("Finger").As(out _fingerPointerTransform));
        var (finger, hand) = (_fingerPointerTransform, _fingerPointerTransform.GetChild(0));
        _rotateHandAnimation = hand.sceneObject;
        var turning = hand.sceneObject.GetOrAdd<ClipPlayer>().Add("Turn", 2.6f).Loop().Track(phase =>
        {
            var angle = float.Lerp(FirstHandAngle, LastHandAngle, (1 - MathF.Cos(phase)) / 2);
            var (sin, cos) = MathF.SinCos(float.DegreesToRadians(angle));
            finger.anchoredPosition = new Vector2(cos, sin) * (BilliardTutorial.ArrowsRadius * TableLayout.UnitsPerMetre);
        }, 0, MathF.Tau, ease: Ease.Linear);
        turning.Apply(0);
        return node;
    }

    private static Node BuildTap()
    {
        var node = Box(Hand());
        node.With<ClipPlayer>(player => player.Add("Tap", 1.2f).Loop()
            .Track(size => node.Scale(size), (0, 1.15f), (.35f, .92f), (.6f, 1.15f), (1.2f, 1.15f)));
        return node;
    }

    /// <summary>Moves down along a control, again and again.</summary>
    /// <param name="top">Where it begins, from the control's upper edge.</param>
    /// <param name="way">How far it goes.</param>
    private static Node PullingHand(float top, float way)
    {
        var hand = Hand().Alpha(0);
        return Box(hand).Anchor(.5f, 1, .5f, 1).With<Animator>(animator => animator
            .AddState("Hidden", new Clip("Hidden", .1f).Track(alpha => hand.alpha = MathF.Min(hand.alpha, alpha), 1, 0, ease: Ease.Linear))
            .AddState("Shown", new Clip("Shown", 1.9f).Loop()
                .Track(alpha => hand.alpha = alpha, (0, 0), (.25f, 1), (1.3f, 1), (1.6f, 0), (1.9f, 0))
                .Track(y => hand.rect.anchoredPosition = new(HandReach, y - HandReach), top, top - way, .35f, 1.3f))
            .AddTransition("Hidden", "Shown", NeedShow, true)
            .AddTransition("Shown", "Hidden", NeedShow, false));
    }

    /// <summary>Its fingertip lies on the middle of what it stands in.</summary>
    private static Node Hand() => Image(new HandPicture().ToSprite(HandSize, HandSize)).Size(HandSize, HandSize)
        .With<Image>(hand => hand.raycastTarget = false).Style(hand => hand.rect.anchoredPosition = new(HandReach, -HandReach));
}
