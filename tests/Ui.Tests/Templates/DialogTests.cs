/*
 * Drives SampleDialog through a running engine with presses, mouse moves and Back, and reads the
 * outcome from its flags. The constructor shows the dialog through the menu stage's manager; the
 * tests then set input and call Step, which lets the engine act on it. The touch limiter sits in a
 * static container, so the Put in the constructor and the Pop in Dispose must stay paired.
 */
using System.Numerics;
using Common.Ui.Buttons;
using Orvex;
using Ui.Templates;
using Ui.Tests.MenuSystem;
using Ui.Tests.Templates.Samples;

namespace Ui.Tests.Templates;

public sealed class DialogTests : IDisposable
{
    private readonly Engine _engine = new();
    private readonly MenuStage _stage;
    private readonly SampleDialog _dialog;

    public DialogTests()
    {
        UiInputSingleTouchLimiterStaticContainer.Put(new UiInputSingleTouchLimiter());
        Nodes.Original<SampleDialog>(out var template);
        _stage = new MenuStage(template);
        var showing = _stage.manager.StartShowMenu<SampleDialog>();
        _stage.Settle();
        // The result is read without waiting, so Settle has to come first and bring the showing to
        // its end.
        _dialog = showing.result.menu;
    }

    public void Dispose() => UiInputSingleTouchLimiterStaticContainer.Pop();

    [Fact]
    public void AButtonSinksUnderTheFingerAndIsClicked()
    {
        var button = Find("Try again");
        var label = button.sceneObject.GetComponentInChildren<Text>()!.rect;
        // The resting height is taken before the press; Y grows upwards, so a sunken label has a
        // smaller Y.
        var height = label.worldRect.center.Y;
        _engine.pointer.Press(0, button.worldRect.center);
        Step(15);
        Assert.True(label.worldRect.center.Y < height - 2);
        _engine.pointer.Release(0, button.worldRect.center);
        Step(15);
        Assert.Equal(height, label.worldRect.center.Y, .1f);
        Assert.Equal((true, false), (_dialog.isRetried, _dialog.isClosed));
    }

    [Fact]
    public void AnyOtherThingShrinksUnderTheFingerAndComesBackToItsOwnScale()
    {
        var card = Parts.Clickable(Nodes.Box().With<TouchArea>()).Size(200, 200).At(Anchor.Center);
        new Node(_dialog.sceneObject).Add(card);
        // Starting at half size shows that the shrinking is relative: .5 × .95 = .475, where a
        // fixed scale of .95 would fail.
        card.rect.localScale = new(.5f, .5f, 1);
        Step(1);
        _engine.pointer.Press(0, card.rect.worldRect.center);
        Step(15);
        Assert.Equal(.475f, card.rect.localScale.X, .001f);
        _engine.pointer.Release(0, card.rect.worldRect.center);
        Step(15);
        Assert.Equal(.5f, card.rect.localScale.X);
    }

    [Fact]
    public void AClickBesideThePaperClosesButOneOnItDoesNot()
    {
        Click(Find("Paper").worldRect.center + new Vector2(0, 20));
        Assert.False(_dialog.isClosed);
        Click(new Vector2(100, 100));
        Assert.True(_dialog.isClosed);
    }

    [Fact]
    public void TheMouseLightsAButtonButNotTheBackdrop()
    {
        var button = Find("Try again");
        _engine.pointer.Move(-1, button.worldRect.center);
        Step(1);
        Assert.Equal(button.sceneObject, _engine.pointer.hovered);
        // Hovering alone must not count as a touch inside the button's area.
        Assert.False(button.GetComponent<UiInputEventListener>()!.isInArea);

        // The mouse stays where it is; switching the button off has to end the hover by the next
        // frame.
        button.GetComponent<ButtonFace>()!.isOff = true;
        Step(1);
        Assert.Null(_engine.pointer.hovered);

        _engine.pointer.Move(-1, new Vector2(100, 100));
        Step(1);
        Assert.Null(_engine.pointer.hovered);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void EscapeClosesItUnlessSomethingCoversIt(bool isCovered)
    {
        // The added box fills the dialog and takes touches, so Back must pass the dialog by and
        // stay pressed. Uncovered, the dialog uses the press up and isBackPressed turns false.
        if (isCovered)
            new Node(_dialog.sceneObject).Add(Nodes.Box().Fill().With<TouchArea>());
        _engine.PressBack();
        Step(1);
        Assert.Equal((!isCovered, isCovered), (_dialog.isClosed, _engine.isBackPressed));
    }

    private void Click(Vector2 position)
    {
        // Press and release both fall before one frame, and that must still count as a click.
        _engine.pointer.Press(0, position);
        _engine.pointer.Release(0, position);
        Step(1);
    }

    private void Step(int frames)
    {
        for (var i = 0; i < frames; i++)
            _engine.Step();
    }

    /// <summary>
    /// Buttons are found by their caption, which is also the name of their object. The first match
    /// wins, and an unknown name gives null, which fails at its first use.
    /// </summary>
    private RectTransform Find(string name)
        => Array.Find(_dialog.GetComponentsInChildren<RectTransform>(), rect => rect.name == name)!;
}
