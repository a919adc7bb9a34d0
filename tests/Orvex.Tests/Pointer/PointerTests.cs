/*
 * Checks which object a pointer reaches and which calls it gets, in what order. Layer makes a
 * canvas with a sort order and Area puts a touch area of 200 by 100 in its middle, so a pointer at
 * (960, 540) meets those that are stacked there. Listen adds a listener that writes the object's
 * name and the event into the shared _calls, which the tests compare and clear between stages.
 * Pointer input is followed by a Step before the calls are read.
 */
using System.Numerics;

namespace Orvex;

public class PointerTests
{
    private readonly Engine _engine = new();
    private readonly List<string> _calls = [];

    [Fact]
    public void ATapGoesToTheTopmostButton()
    {
        var back = Area("back", Layer(0));
        var low = Layer(1);
        // Does not listen, so if it took the tap the list would stay empty.
        Area("low", low);
        var top = Area("top", Layer(1));
        // Switching a canvas off and on must not lift it above another with the same sort order
        // that was made after it.
        low.SetActive(false);
        low.SetActive(true);
        back.Listen(_calls);
        top.Listen(_calls);
        Tap(new Vector2(960, 540));
        Assert.Equal(["top enter", "top down", "top up", "top click", "top exit"], _calls);

        _calls.Clear();
        _engine.pointer.Press(0, new Vector2(960, 540));
        _engine.Step();
        // Covers the pressed button before the release. The button still gets its up, but the exit
        // comes first and there is no click.
        Area("new", Layer(2));
        _engine.pointer.Release(0, new Vector2(960, 540));
        _engine.Step();
        Assert.Equal(["top enter", "top down", "top exit", "top up"], _calls);

        _calls.Clear();
        // The list is cleared before this, so the check also shows that switching the object off
        // reports nothing.
        top.sceneObject.SetActive(false);
        Tap(new Vector2(10, 10));
        Assert.Empty(_calls);
    }

    [Fact]
    public void ADoubleClickDoesNotReachTheButtonThatTookThePlaceOfTheFirst()
    {
        var at = new Vector2(960, 540);
        var start = Button("start", Layer(0));
        Tap(at);
        Tap(at);
        Assert.Equal(2, _calls.Count(call => call == "start click"));

        start.sceneObject.SetActive(false);
        Button("pay", Layer(0));
        // This tap comes right after the one on the old button in the same place, so it counts as
        // the rest of a double click and not as a choice of the new one.
        Tap(at);
        Assert.DoesNotContain("pay click", _calls);
        // Lets enough time pass for a tap to count as new.
        for (var i = 0; i < 20; i++)
            _engine.Step();
        Tap(at);
        Assert.Contains("pay click", _calls);

        TouchArea Button(string name, SceneObject parent)
        {
            var area = Area(name, parent);
            area.Listen(_calls);
            area.sceneObject.AddComponent<PlainButton>();
            return area;
        }
    }

    [Fact]
    public void ADragBeginsBeyondTheThresholdAndTakesThePressFromTheButton()
    {
        var list = Area("list", Layer(0)).Listen<Drags>(_calls);
        // The button has no drag handlers, so the drag goes to the list above it in the tree.
        Area("button", list.sceneObject).Listen(_calls);
        var at = new Vector2(960, 540);
        _engine.pointer.Press(0, at);
        // 9 is still within the threshold and 12 is beyond it.
        _engine.pointer.Move(0, at + new Vector2(9, 0));
        _engine.Step();
        Assert.Equal(["button enter", "button down"], _calls);
        _calls.Clear();
        _engine.pointer.Move(0, at + new Vector2(12, 0));
        _engine.Step();
        // The drag of 3 is the way since the last move, 12 - 9, not since the press. The button
        // gets its up with dragging set and no click.
        Assert.Equal(["list begin", "button up dragging", "list drag 3"], _calls);
        _calls.Clear();
        _engine.pointer.Release(0, at + new Vector2(12, 0));
        _engine.Step();
        Assert.Equal(["list end", "button exit"], _calls);
    }

    [Fact]
    public void ASwitchedOffGroupCanBeDraggedButNotPressed()
    {
        var list = Area("list", Layer(0)).Listen<Drags>(_calls);
        list.sceneObject.AddComponent<CanvasGroup>().interactable = false;
        Area("button", list.sceneObject).Listen(_calls);
        var at = new Vector2(960, 540);
        Tap(at);
        // The button still sees the pointer come and go, but gets no down, up or click.
        Assert.Equal(["button enter", "button exit"], _calls);
        _engine.pointer.Press(0, at);
        _engine.Step();
        _engine.pointer.Move(0, at + new Vector2(20, 0));
        _engine.Step();
        Assert.Contains("list begin", _calls);
    }

    /// <summary>
    /// Each row turns one of the three conditions off and leaves the other two on, so each is shown
    /// to be enough by itself to let the pointer through.
    /// </summary>
    [Theory]
    [InlineData(false, true, true)]
    [InlineData(true, false, true)]
    [InlineData(true, true, false)]
    public void GroupsFiltersAndGraphicsLetPointersThrough(bool groupBlocks, bool filterAccepts, bool isTarget)
    {
        var holder = new SceneObject("holder", Layer(0));
        holder.AddComponent<CanvasGroup>().blocksRaycasts = groupBlocks;
        holder.AddComponent<Filter>().accepts = filterAccepts;
        Area("button", holder).raycastTarget = isTarget;
        Assert.Null(_engine.pointer.HitTest(new Vector2(960, 540)));
    }

    [Fact]
    public void WhatIsScaledToNothingIsHitNowhere()
    {
        // A scale of zero cannot be inverted, so no screen point can be mapped back into the rect.
        // The point tested lies far from the area and must not pass for a hit.
        Area("mark", Layer(0)).rect.localScale = new Vector3(0, 0, 1);
        Assert.Null(_engine.pointer.HitTest(new Vector2(100, 100)));
    }

    private void Tap(Vector2 at)
    {
        // A step after the press and another after the release put the two into separate frames.
        _engine.pointer.Press(0, at);
        _engine.Step();
        _engine.pointer.Release(0, at);
        _engine.Step();
    }

    private static SceneObject Layer(int sortOrder)
    {
        var layer = new SceneObject("canvas");
        layer.AddComponent<Canvas>().sortOrder = sortOrder;
        return layer;
    }

    private static TouchArea Area(string name, SceneObject parent)
    {
        var area = new SceneObject(name, parent);
        area.rect.sizeDelta = new Vector2(200, 100);
        return area.AddComponent<TouchArea>();
    }

    private sealed class PlainButton : Component, IButton;

    private sealed class Filter : Component, IPointerFilter
    {
        public bool accepts { get; set; }

        /// <summary>
        /// The point plays no part; the answer is what the test has set.
        /// </summary>
        public bool Accepts(Vector2 screenPoint) => accepts;
    }
}

internal static class ListenerExtensions
{
    /// <summary>
    /// The list is handed over after the component is added, so anything recorded while it is being
    /// added would go into the listener's own list. The listener is returned so that a test can go
    /// on to its sceneObject.
    /// </summary>
    public static T Listen<T>(this TouchArea area, List<string> calls) where T : Listener, new()
    {
        var listener = area.sceneObject.AddComponent<T>();
        listener.calls = calls;
        return listener;
    }

    public static void Listen(this TouchArea area, List<string> calls) => area.Listen<Presses>(calls);
}

internal abstract class Listener : Component
{
    public List<string> calls { get; set; } = [];
}

internal sealed class Presses : Listener, IPointerDown, IPointerUp, IPointerClick, IPointerEnter, IPointerExit
{
    public void OnPointerDown(PointerEvent pointer) => calls.Add(name + " down");
    /// <summary>
    /// Tells a release that ends a press from one forced by a drag that took the press over.
    /// </summary>
    public void OnPointerUp(PointerEvent pointer) => calls.Add(name + (pointer.dragging ? " up dragging" : " up"));
    public void OnPointerClick(PointerEvent pointer) => calls.Add(name + " click");
    public void OnPointerEnter(PointerEvent pointer) => calls.Add(name + " enter");
    public void OnPointerExit(PointerEvent pointer) => calls.Add(name + " exit");
}

internal sealed class Drags : Listener, IBeginDrag, IDrag, IEndDrag
{
    public void OnBeginDrag(PointerEvent pointer) => calls.Add(name + " begin");
    public void OnDrag(PointerEvent pointer) => calls.Add($"{name} drag {pointer.delta.X}");
    public void OnEndDrag(PointerEvent pointer) => calls.Add(name + " end");
}
