using System.Numerics;
using System.Runtime.CompilerServices;
using Client.Ui.EulaMenu;
using Orvex;

namespace Journeys;

// what the player does
partial class Game
{
    private const int Mouse = -1;
    private const int DragFrames = 10;

    private Vector2 _lastClick;

    /// <summary>Clicks a part of a menu or widget, as soon as the pointer can reach it and it stands still.</summary>
    /// <param name="part">A component, such as a click registrator, or an object.</param>
    public void Click<T>(Func<T, object?> part, [CallerArgumentExpression(nameof(part))] string what = "") where T : Component =>
        ClickFirst(() => FindAll<T>().Select(part).Reverse(), $"{typeof(T).Name}: {what}");

    /// <summary>Clicks the topmost button with this very text, in any case.</summary>
    public void Click(string text) => ClickFirst(
        () => FindAll<Text>().Where(shown => shown.text.Equals(text, StringComparison.OrdinalIgnoreCase))
            .Select(shown => shown.GetComponentInParent<IButton>()).Reverse(),
        $"\"{text}\"");

    /// <param name="thing">A component or an object.</param>
    public void Click(object thing, [CallerArgumentExpression(nameof(thing))] string what = "") => ClickFirst(() => [thing], what);

    /// <param name="place">In pixels, from the lower left corner.</param>
    public void Click(Vector2 place) => Drag(place, place, frames: 0);

    public void Drag(Vector2 from, Vector2 to, int frames = DragFrames) => Do(() =>
    {
        engine.pointer.Press(Mouse, from);
        journey.Step();
        for (var frame = 1; frame <= frames; frame++)
        {
            engine.pointer.Move(Mouse, Vector2.Lerp(from, to, (float)frame / frames));
            journey.Step();
        }
        engine.pointer.Release(Mouse, to);
        // a flow may take a click a frame late
        journey.Step();
        journey.Step();
    });

    /// <summary>Whether the mouse becomes a hand there, though over no button.</summary>
    public bool IsGrip(Vector2 place) => Do(() =>
    {
        engine.pointer.Move(Mouse, place);
        journey.Step();
        return engine.pointer.isOverGrip;
    });

    /// <summary>Turns the wheel over the list that the thing is in until the pointer can reach it.</summary>
    public void ScrollTo(object thing, [CallerArgumentExpression(nameof(thing))] string what = "")
    {
        var target = ToObject(thing);
        var list = target.GetComponentInParent<ScrollView>() ?? throw new ArgumentException($"{what} is in no list");
        Until(() =>
        {
            var (view, middle) = (list.viewport.worldRect, target.rect.worldRect.center);
            if (view.Contains(middle))
            {
                // as a finger would
                list.velocity = default;
                return true;
            }
            engine.pointer.Wheel(view.center, new Vector2(0, Math.Sign(list.vertical ? middle.Y - view.center.Y : view.center.X - middle.X)));
            return false;
        }, what: $"{what} to scroll into view");
    }

    /// <summary>Whether the pointer finds it: it can be seen, nothing lies over it, and it answers.</summary>
    public bool IsInReach(object thing) => Do(() => engine.pointer.FindPlace(ToObject(thing)) != null);

    /// <summary>Into the field that has the focus.</summary>
    public void Type(string text)
    {
        Do(() => engine.keyboard.Type(text));
        Wait(.1);
    }

    public void Resize(int width, int height)
    {
        Do(() => engine.SetScreenSize(new Vector2(width, height)));
        Wait(.2);
    }

    public void PressBack()
    {
        // a flow begins to listen a frame after its menu has come to rest
        Wait(.1);
        engine.PressBack();
        Wait(.2);
    }

    /// <summary>On the screen that greets a device without an account.</summary>
    public void ChooseAge(bool isAdult = true)
    {
        var slider = Await<EulaMenu>().GetComponentInChildren<Slider>()!.rect.worldRect;
        Click(new Vector2(float.Lerp(slider.min.X, slider.max.X, isAdult ? .4f : .12f), slider.center.Y));
    }

    private static SceneObject ToObject(object thing) => thing as SceneObject ?? ((Component)thing).sceneObject;

    private void ClickFirst(Func<IEnumerable<object?>> find, string what) => Do(() =>
    {
        Vector2? place = null;
        Until(() =>
        {
            var before = place;
            place = find().OfType<object>().Select(ToObject).Where(IsAtRest).Select(engine.pointer.FindPlace).FirstOrDefault(found => found != null);
            // a button that pulses or floats never stands quite still
            return place is { } now && before is { } then && Vector2.Distance(now, then) < 2;
        }, what: $"a way to click {what}");
        // or it would be half of a double click
        if (Vector2.Distance(place!.Value, _lastClick) < engine.pointer.dragThreshold)
            Wait(.3);
        _lastClick = place.Value;
        Click(place.Value);
    });
}
