using System.Numerics;
using Client.Core;
using Client.Core.Menus;
using Common.Core.Components.ControlState;
using Common.Ui.Buttons;
using Match.Tests.EightBall;

namespace Match.Tests.Presentation.Local;

/// <summary>Plays a match as a person does: with real pointer events, in a window of 1920 × 1080. Places count from its top left.</summary>
internal sealed class Mouse(TestTable test)
{
    private const int Id = -1;
    private const float FrameTime = 1 / 60f;
    private const int Steps = 8;

    public static readonly Vector2 slider = new(88, 340);

    public bool canPlay => Billiard8Pool.instance is null or { isLocalPlayerTurn: true } && test.table.controlStateModel.state == State.Controlling;

    public void Press(Vector2 place)
    {
        test.engine.pointer.Press(Id, ToScreen(place));
        test.Step(FrameTime);
    }

    public void Move(Vector2 place)
    {
        test.engine.pointer.Move(Id, ToScreen(place));
        test.Step(FrameTime);
    }

    public void Release(Vector2 place)
    {
        test.engine.pointer.Release(Id, ToScreen(place));
        test.Step(FrameTime);
    }

    public void Tap(Vector2 place)
    {
        Press(place);
        Release(place);
    }

    /// <summary>As soon as it's there.</summary>
    public void TapButton(string name)
    {
        UiInputClickRegistrator? found = null;
        test.StepUntil(() => !CoreMenuMangerStaticContainer.instance!.IsInTransition() && (found = Find()) != null);
        Tap(ToScreen(found!.rect.worldRect.center));

        UiInputClickRegistrator? Find() => test.engine.scenes.active.roots
            .SelectMany(static root => root.GetComponentsInChildren<UiInputClickRegistrator>()).SingleOrDefault(click => click.name == name);
    }

    /// <summary>Long enough for whatever slides in to have arrived.</summary>
    public void Rest()
    {
        for (var frame = 0; frame < 30; frame++)
            test.Step(FrameTime);
    }

    public void Drag(Vector2 from, Vector2 to)
    {
        Press(from);
        Pull(from, to);
        Release(to);
    }

    /// <summary>On its way already when the button goes down.</summary>
    public void Hurry(Vector2 from, Vector2 to)
    {
        test.engine.pointer.Press(Id, ToScreen(from));
        Pull(from, to);
        Release(to);
    }

    /// <summary>All between two frames.</summary>
    public void Flick(Vector2 from, Vector2 to)
    {
        test.engine.pointer.Press(Id, ToScreen(from));
        test.engine.pointer.Move(Id, ToScreen(to));
        Release(to);
    }

    /// <summary>The button is down already, and stays so.</summary>
    public void Pull(Vector2 from, Vector2 to)
    {
        for (var step = 1; step <= Steps; step++)
            Move(Vector2.Lerp(from, to, (float)step / Steps));
    }

    /// <summary>With the slider, pulled down by so many units.</summary>
    public void Shoot(float way) => Drag(slider, slider + new Vector2(0, way));

    /// <summary>Where a ball is seen.</summary>
    public Vector2 Find(Pool8Ball ball)
    {
        var place = test.table.billiardCamera.GetScreenPosition(ball.billiardBall.viewTransform.position);
        return place with { Y = test.engine.screenSize.Y - place.Y };
    }

    private Vector2 ToScreen(Vector2 place) => place with { Y = test.engine.screenSize.Y - place.Y };
}
