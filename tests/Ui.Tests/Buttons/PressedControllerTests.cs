/*
 * Tests how a button's content sinks while it is pressed, and the sound it plays on release. The
 * constructor builds the button and puts a touch limiter and a sound log into static containers,
 * which Dispose must take out again so that they don't leak into other tests. Each test moves the
 * pointer, then calls Depths to step the engine and read the content's height after each frame.
 */
using System.Numerics;
using Common.Ui.Buttons;
using Orvex;
using QuarnMobile.SoundHolder;
using QuarnMobile.SoundManager;
using Ui.Tests.MenuSystem;

namespace Ui.Tests.Buttons;

public sealed class PressedControllerTests : IDisposable
{
    private const float Frame = .04f;
    private static readonly Vector2 _place = new(960, 540);

    private readonly Engine _engine = new();
    private readonly SoundLog _sounds = new();
    private readonly SceneObject _button;
    private readonly RectTransform _content;

    public PressedControllerTests()
    {
        UiInputSingleTouchLimiterStaticContainer.Put(new UiInputSingleTouchLimiter());
        SoundManagerStaticContainer.Put(_sounds);
        var canvas = new SceneObject("canvas");
        canvas.AddComponent<Canvas>();
        _button = new SceneObject("button", canvas);
        _button.rect.sizeDelta = new Vector2(200, 100);
        _button.AddComponent<Image>();
        _content = new SceneObject("content", _button).rect;
        new Node(_button)
            .With<PreparableSoundHolder>(holder => holder.Prepare("tap"))
            .With<UiInputUpEventSoundPlayingController>();
        // The button is off while the controller is added and goes on only when its content and
        // shift are set.
        _button.SetActive(false);
        _button.AddComponent<UiInputContentShiftPressedController>().SetUp(_content, new Vector2(0, -8));
        _button.SetActive(true);
    }

    public void Dispose()
    {
        UiInputSingleTouchLimiterStaticContainer.Pop();
        SoundManagerStaticContainer.Pop();
    }

    [Fact]
    public void ContentSinksOneFrameAfterThePressAndRisesAfterIt()
    {
        _engine.pointer.Press(0, _place);
        // The first frame only notices the press. The way down then takes three frames and slows
        // towards its end: after a third of the time 1 - (2/3)² = 5/9 of the 8 units are done,
        // after two thirds 8/9. The rise follows the same curve.
        Assert.Equal([0, 0, -8 * 5 / 9f, -8 * 8 / 9f, -8, -8], Depths(6));
        _engine.pointer.Release(0, _place);
        Assert.Equal([-8, -8 * 4 / 9f, -8 / 9f, 0], Depths(4));
        Assert.Equal(["tap"], _sounds.played);
    }

    [Fact]
    public void APausedGameLetsGoAtOnceAndInSilence()
    {
        _engine.pointer.Press(0, _place);
        Depths(6);
        _engine.SetPaused(true);
        // Read before any step: the pause itself puts the content back, and no sound follows.
        Assert.Equal(0, _content.anchoredPosition.Y);
        Assert.Equal([0], Depths(1));
        Assert.Empty(_sounds.played);
    }

    /// <summary>
    /// Rounds to ninths, so that the curve's values can be compared exactly.
    /// </summary>
    private float[] Depths(int frames) => Enumerable.Range(0, frames).Select(_ =>
    {
        _engine.Step(Frame);
        return MathF.Round(_content.anchoredPosition.Y * 9) / 9;
    }).ToArray();
}
