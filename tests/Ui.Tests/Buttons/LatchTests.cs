/*
 * Tests three parts of the input code: swipe recognition, a click proxy that can change its
 * target, and a group of tabs of which one is chosen. The swipe and tab tests drive an engine's
 * pointer and step it, while the proxy test needs only the small Latch, whose click flag is set by
 * hand. The tab test also needs a touch limiter in its static container during the click.
 */
using System.Numerics;
using Common.Ui.Buttons;
using Orvex;
using QuarnMobile.MathHelpers;

namespace Ui.Tests.Buttons;

public class LatchTests
{
    /// <summary>
    /// The smallest move of 10 holds for a frame at 60 per second, must be exceeded, and grows with
    /// the length of the frame. At 144 frames a move of 5 counts as 5 * 144 / 60 = 12 and passes,
    /// while 4 counts as 9.6; at 30 frames 21 counts as 10.5 and 19 as 9.5. Each axis is judged by
    /// itself.
    /// </summary>
    [Theory]
    [InlineData(60, 12, 3, 1, 0)]
    [InlineData(60, 12, -15, 1, -1)]
    [InlineData(60, 10, 0, 0, 0)]
    [InlineData(60, -11, 10, -1, 0)]
    [InlineData(144, 5, -4, 1, 0)]
    [InlineData(30, 21, 19, 1, 0)]
    public void OnlyAFastMoveIsASwipe(int framesPerSecond, int x, int y, int swipeX, int swipeY)
    {
        var engine = new Engine();
        var canvas = new SceneObject("canvas");
        canvas.AddComponent<Canvas>();
        canvas.AddComponent<TouchArea>();
        var swipe = canvas.AddComponent<UiInputSwipeRegistrator>();
        swipe.minDeltaForSwipe = 10;
        var place = new Vector2(900, 500);
        engine.pointer.Press(0, place);
        // The press gets a frame of its own, so the next frame sees nothing but the move.
        engine.Step();
        engine.pointer.Move(0, place += new Vector2(x, y));
        engine.Step(1f / framesPerSecond);
        Assert.Equal(new Vector2Int(swipeX, swipeY), swipe.swipeVector);
        if (swipe.swipeVector == default)
            return;
        // A far move the other way under the same press must leave the swipe as it was first
        // recognized.
        engine.pointer.Move(0, place + new Vector2(-90));
        engine.Step();
        Assert.Equal(new Vector2Int(swipeX, swipeY), swipe.swipeVector);
    }

    [Fact]
    public void ANewTargetStartsUnclicked()
    {
        // The second latch is already clicked, to show that becoming the target clears an old
        // click.
        var (first, second) = (new Latch(), new Latch { isClicked = true });
        var proxy = new ClickRegistratorProxy();
        Assert.False(proxy.isClicked);
        proxy.SetTarget(first);
        first.isClicked = true;
        Assert.True(proxy.isClicked);
        proxy.SetTarget(second);
        Assert.Equal((false, false, false), (proxy.isClicked, first.isClicked, second.isClicked));
        second.isClicked = true;
        // Letting go of the target clears its click as well, and a proxy without a target reports
        // none.
        proxy.ResetTarget();
        Assert.Equal((false, false), (proxy.isClicked, second.isClicked));
    }

    [Fact]
    public void AClickOnATabChoosesItAlone()
    {
        // Click finds this engine through Engine.current.
        _ = new Engine();
        var root = new SceneObject("tabs");
        var tabs = Enumerable.Range(0, 3).Select(_ =>
        {
            var tab = new SceneObject("tab", root).AddComponent<Tab>();
            tab.SetUp([new SceneObject("on", tab.sceneObject)], [new SceneObject("off", tab.sceneObject)]);
            return tab;
        }).ToArray();
        // The array above matters: a lazy query would build new tabs each time Looks reads it.
        var group = root.AddComponent<Tabs>();
        group.Prepare(tabs[0]);
        Assert.Equal("on off off", Looks());
        // without a limiter nothing can be pressed
        UiInputSingleTouchLimiterStaticContainer.Put(new UiInputSingleTouchLimiter());
        Click(tabs[1]);
        UiInputSingleTouchLimiterStaticContainer.Pop();
        // The group uses up the click, so the chosen tab's flag is false again.
        Assert.Equal((tabs[1], false, "off on off"), (group.selectedToggleController, tabs[1].uiInputClickRegistrator.isClicked, Looks()));
        group.Prepare(null);
        Assert.Equal("off off off", Looks());

        // Single throws unless exactly one of a tab's two looks is on, so this also checks that
        // they never show together.
        string Looks() => string.Join(' ', tabs.Select(tab => tab.transform.children.Single(child => child.sceneObject.activeSelf).name));
    }

    /// <summary>
    /// Gives the size and touch area to this tab alone, so the point can hit no other. Press and
    /// release within one frame still make a click.
    /// </summary>
    private static void Click(Tab tab)
    {
        var engine = Engine.current;
        tab.sceneObject.parent!.AddComponent<Canvas>();
        tab.rect.sizeDelta = new Vector2(100);
        tab.sceneObject.AddComponent<TouchArea>();
        engine.pointer.Press(0, new Vector2(960, 540));
        engine.pointer.Release(0, new Vector2(960, 540));
        engine.Step();
    }

    private sealed class Latch : IClickRegistrator
    {
        public bool isClicked { get; set; }

        public void ResetClicked() => isClicked = false;
    }

    private sealed class Tab : BaseUiInputToggleController;

    private sealed class Tabs : BaseUiInputTogglesGroupController<Tab>;
}
