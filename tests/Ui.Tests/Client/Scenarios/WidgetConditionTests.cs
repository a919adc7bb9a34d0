/*
 * Tests two conditions that watch one long-press button: one matches after a short press, the
 * other after a long one. The constructor makes the whole canvas the button and creates both
 * conditions on it. The tests press the pointer, let time pass with Wait and read isMatched.
 */
using System.Numerics;
using Client.Scenarios.SingleActionExecutor.Conditions;
using Client.Ui;
using Orvex;

namespace Ui.Tests.Client.Scenarios;

public class WidgetConditionTests
{
    private static readonly Vector2 _place = new(960, 540);

    private readonly Engine _engine = new();
    private readonly LongPressButtonWidget _button;
    private readonly LongPressButtonWidgetClickCondition _click;
    private readonly LongPressButtonWidgetHoldCondition _hold;

    public WidgetConditionTests()
    {
        var canvas = new SceneObject("canvas");
        canvas.AddComponent<Canvas>();
        canvas.AddComponent<TouchArea>();
        _button = canvas.AddComponent<LongPressButtonWidget>();
        // A click from before the conditions exist, which they must not report.
        _button.OnClick();
        _click = new LongPressButtonWidgetClickCondition(_button);
        _hold = new LongPressButtonWidgetHoldCondition(_button);
    }

    [Theory]
    [InlineData(.9f, true, false)]
    [InlineData(1.1f, false, true)]
    public void APressIsAClickOrAHold(float seconds, bool isClicked, bool isHeld)
    {
        Assert.Equal((false, false), (_click.isMatched, _hold.isMatched));
        _engine.pointer.Press(0, _place);
        Wait(seconds);
        _engine.pointer.Release(0, _place);
        // Waits on past the hold time, so that a hold wrongly counted after the release would
        // show.
        Wait(2);
        Assert.Equal((isClicked, isHeld), (_click.isMatched, _hold.isMatched));
        // One Reset on the hold condition is followed by no match at all, also in the case where
        // the click had matched.
        _hold.Reset();
        Assert.Equal((false, false), (_click.isMatched, _hold.isMatched));
    }

    [Fact]
    public void LeavingTheButtonIsNeither()
    {
        // Shrinks the button to half its size, so that the canvas has an outside to move the
        // finger to.
        _button.rect.localScale = new Vector3(.5f, .5f, 1);
        _engine.pointer.Press(0, _place);
        Wait(.5f);
        _engine.pointer.Move(0, Vector2.One);
        Wait(2);
        Assert.Equal((false, false), (_click.isMatched, _hold.isMatched));
    }

    private void Wait(float seconds)
    {
        // Goes in steps of a tenth of a second, so .9 takes nine frames and the hold can build up
        // over them.
        for (var time = 0f; time < seconds; time += .1f)
            _engine.Step(.1f);
    }
}
