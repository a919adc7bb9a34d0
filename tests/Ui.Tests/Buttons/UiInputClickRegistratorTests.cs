/*
 * Tests when a press and a release on a button count as a click, with two buttons on one canvas
 * and a third place that hits neither. Press and Release each move the pointer and step the engine
 * once, so every pointer event is handled in a frame of its own. The buttons share a touch limiter
 * in a static container, which the constructor puts there and Dispose removes.
 */
using System.Numerics;
using Common.Ui.Buttons;
using Orvex;

namespace Ui.Tests.Buttons;

public sealed class UiInputClickRegistratorTests : IDisposable
{
    private static readonly Vector2 _left = new(400, 500);
    private static readonly Vector2 _right = new(1400, 500);
    private static readonly Vector2 _nowhere = new(960, 50);

    private readonly Engine _engine = new();
    private readonly SceneObject _canvas = new("canvas");
    private readonly UiInputClickRegistrator _leftButton;
    private readonly UiInputClickRegistrator _rightButton;

    public UiInputClickRegistratorTests()
    {
        UiInputSingleTouchLimiterStaticContainer.Put(new UiInputSingleTouchLimiter());
        _canvas.AddComponent<Canvas>();
        _leftButton = AddButton(_left);
        _rightButton = AddButton(_right);
    }

    public void Dispose() => UiInputSingleTouchLimiterStaticContainer.Pop();

    [Fact]
    public void AClickStaysUntilItIsReset()
    {
        var clicks = 0;
        _leftButton.SetOnClick(() => clicks++);
        // The press alone is no click. The callback runs once for each release, while the flag
        // just stays set until ResetClicked.
        Press(0, _left);
        Assert.False(_leftButton.isClicked);
        Release(0, _left);
        Press(0, _left);
        Release(0, _left);
        Assert.Equal((true, 2, false), (_leftButton.isClicked, clicks, _rightButton.isClicked));
        _leftButton.ResetClicked();
        Assert.False(_leftButton.isClicked);
    }

    [Fact]
    public void APressOutlastsARestartOfTheGame()
    {
        Press(0, _left);
        // The limiter is exchanged while the finger is down. The new one knows nothing of the
        // press, yet the release must still make a click.
        UiInputSingleTouchLimiterStaticContainer.Pop();
        UiInputSingleTouchLimiterStaticContainer.Put(new UiInputSingleTouchLimiter());
        Release(0, _left);
        Assert.True(_leftButton.isClicked);
    }

    [Fact]
    public void OnlyOneFingerCounts()
    {
        Press(0, _left);
        // The second finger comes while the first is held, so neither its press nor its release
        // counts, and the first finger's click is not disturbed.
        Press(1, _right);
        Release(1, _right);
        Release(0, _left);
        Assert.Equal((true, false), (_leftButton.isClicked, _rightButton.isClicked));
    }

    [Fact]
    public void LettingGoOutsideIsNoClick()
    {
        Press(0, _left);
        // The release is off the button, but it must still end the press, or the button would stay
        // pressed.
        Release(0, _nowhere);
        Assert.Equal((false, false), (_leftButton.isClicked, _leftButton.uiInputEventListener.isPressed));
    }

    [Fact]
    public void APausedGameLetsGoWithoutAClick()
    {
        Press(0, _left);
        // The pause ends the first finger's press and frees the limiter. That is why the second
        // finger can click the other button while the first is still down, and why the first one's
        // later release does nothing.
        _engine.SetPaused(true);
        Press(1, _right);
        Release(0, _left);
        Release(1, _right);
        Assert.Equal((false, true), (_leftButton.isClicked, _rightButton.isClicked));
    }

    private UiInputClickRegistrator AddButton(Vector2 position)
    {
        var button = new SceneObject("button", _canvas);
        button.rect.sizeDelta = new Vector2(200, 100);
        button.rect.position = new Vector3(position, 0);
        button.AddComponent<Image>();
        return button.AddComponent<UiInputClickRegistrator>();
    }

    private void Press(int id, Vector2 position)
    {
        _engine.pointer.Press(id, position);
        _engine.Step();
    }

    private void Release(int id, Vector2 position)
    {
        _engine.pointer.Release(id, position);
        _engine.Step();
    }
}
