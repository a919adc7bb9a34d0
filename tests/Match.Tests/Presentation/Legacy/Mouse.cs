using System.Numerics;
using Client.Core;
using Common.Core.Components.ControlState;
using Match.Tests.EightBall;

namespace Match.Tests.Presentation.Legacy;

/// <summary>Plays a match as a person does: with real pointer events, in a window of 1920 × 1080. Places count from its top left.</summary>
internal sealed class Mouse(TestMatch test)
{
    private const int Id = -1;
    private const float FrameTime = 1 / 60f;
    private const int Steps = 8;

    public static readonly Vector2 slider = new(88, 340);

    public bool canPlay => test.match.isLocalPlayerTurn && test.table.controlStateModel.state == State.Controlling;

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

    public void Drag(Vector2 from, Vector2 to)
    {
        Press(from);
        Pull(from, to);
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
