using System.Numerics;

namespace Orvex;

/// <summary>Turns presses into events on components. A pointer exists only while pressed: a hovering mouse only lights a button up.</summary>
public sealed class Pointer
{
    private const int BackKeyId = int.MaxValue;

    /// <summary>The longest time between both halves of a double click.</summary>
    private const float DoubleClickSeconds = .3f;

    internal static readonly Vector2 faraway = new(-100_000);

    private static readonly float[] _shares = [.5f, .25f, .75f, .02f, .98f];

    private readonly Engine _engine;
    private readonly List<Input> _inputs = [];
    private readonly List<PointerEvent> _pressed = [];
    private readonly List<SceneObject> _chain = [];
    private List<Graphic> _lit = [];
    private Vector2 _mouse = faraway;
    private (SceneObject? button, Vector2 place, float time) _lastPress;

    internal Pointer(Engine engine) => _engine = engine;

    private enum InputKind { Press, Move, Release, Wheel, Cancel }

    /// <summary>Pixels that a pointer must travel before a drag begins.</summary>
    public int dragThreshold { get; set; } = 10;

    /// <summary>Pointers that are down now.</summary>
    public IReadOnlyList<PointerEvent> pressed => _pressed;

    /// <summary>The button on which the mouse rests.</summary>
    public SceneObject? hovered { get; private set; }

    /// <summary>The mouse rests on a text that can be written.</summary>
    public bool isOverInput { get; private set; }

    /// <summary>The mouse rests on something to take or to choose that isn't a button.</summary>
    public bool isOverGrip { get; private set; }

    /// <summary>All presses so far, also those that began and ended within one frame.</summary>
    public int pressCount { get; private set; }

    /// <summary>Turns of the wheel since the start.</summary>
    public int wheelCount { get; private set; }

    /// <summary>What is fed here takes effect in the next frame, in the same order.</summary>
    public void Press(int id, Vector2 position) => _inputs.Add(new Input(InputKind.Press, id, position));

    public void Move(int id, Vector2 position)
    {
        // a fast mouse sends many moves a frame; handlers need only the last
        if (_inputs.Count > 0 && _inputs[^1] is { kind: InputKind.Move } last && last.id == id)
            _inputs.RemoveAt(_inputs.Count - 1);
        _inputs.Add(new Input(InputKind.Move, id, position));
    }

    public void Release(int id, Vector2 position) => _inputs.Add(new Input(InputKind.Release, id, position));

    /// <summary>The mouse has left the window.</summary>
    public void Leave() => _mouse = faraway;

    /// <summary>Ends all gestures as if their pointers had been let go far away: nothing is clicked, no shot is played.</summary>
    public void Cancel() => _inputs.Add(new Input(InputKind.Cancel, 0, faraway));

    /// <summary>For what has only come up now: in the next frame all gestures begin anew, from where they were pressed.</summary>
    public void PressAgain()
    {
        Cancel();
        foreach (var pointer in _pressed)
        {
            Press(pointer.id, pointer.pressPosition);
            Move(pointer.id, pointer.position);
        }
    }

    public void Wheel(Vector2 position, Vector2 delta) => _inputs.Add(new Input(InputKind.Wheel, 0, position, delta));

    /// <summary>It is where it was pressed, or nearly so.</summary>
    public bool HasStayed(PointerEvent pointer) => Vector2.Distance(pointer.position, pointer.pressPosition) < dragThreshold;

    /// <summary>The topmost object that a pointer at this place would hit.</summary>
    public SceneObject? HitTest(Vector2 screenPoint) => HitTester.Find(_engine.canvasList, screenPoint);

    /// <summary>A place on the screen where a press reaches the object, the middle first. None if it is covered, off or outside.</summary>
    public Vector2? FindPlace(SceneObject target)
    {
        var area = target.rect.worldRect;
        var (min, max) = (Vector2.Max(area.min, Vector2.Zero), Vector2.Min(area.max, _engine.screenSize));
        if (min.X >= max.X || min.Y >= max.Y)
            return null;
        var button = target.GetComponent<IButton>();
        foreach (var y in _shares)
        {
            foreach (var x in _shares)
            {
                var place = min + (max - min) * new Vector2(x, y);
                if (button != null ? !button.isOff && FindButton(place) == target : HitTest(place) is { } hit && IsInteractable(hit) && IsWithin(hit, target))
                    return place;
            }
        }
        return null;
    }

    /// <summary>So large that nobody takes it for a button.</summary>
    public bool IsBackdrop(SceneObject button) => button.rect.worldRect is var area
        && area.width >= _engine.screenSize.X - 1 && area.height >= _engine.screenSize.Y / 2;

    internal SceneObject? FindButton(Vector2 screenPoint) =>
        HitTest(screenPoint) is { } target && IsInteractable(target) ? FindHandler<IButton>(target) : null;

    /// <summary>False when no button stands for the back key.</summary>
    internal bool ClickBackButton()
    {
        if (BackKeyButton.FindPlace(_engine.canvasList) is not { } place)
            return false;
        Press(BackKeyId, place);
        Release(BackKeyId, place);
        return true;
    }

    /// <summary>In every frame, as buttons come and go under a resting mouse.</summary>
    internal void LightButton()
    {
        var target = _mouse == faraway ? null : HitTest(_mouse);
        if (!IsInteractable(target))
            target = null;
        isOverInput = FindHandler<TextInput>(target) != null;
        // what is held stays in the hand
        if (_pressed.Count == 0)
        {
            isOverGrip = false;
            if (FindHandler<IGrip>(target)?.GetComponent<IGrip>() is { } grip)
                _engine.Guard(static hit => hit.pointer.isOverGrip = hit.grip.IsAt(hit.pointer._mouse), (pointer: this, grip));
        }
        var button = FindHandler<IButton>(target);
        if (button != null && (IsBackdrop(button) || button.GetComponent<IButton>()!.isOff || IsBusyElsewhere(button)))
            button = null;
        if (button == hovered)
            return;
        hovered = button;
        _lit.ForEach(graphic => graphic.isLit = false);
        _lit = button == null ? [] : GetFaces(button);
        _lit.ForEach(graphic => graphic.isLit = true);
    }

    internal void Process()
    {
        for (var i = 0; i < _inputs.Count; i++)
        {
            var input = _inputs[i];
            if (input.id < 0)
                _mouse = input.position;
            if (input.kind == InputKind.Cancel)
                CancelAll();
            else if (input.kind == InputKind.Wheel)
                SendWheel(input);
            else if (input.kind == InputKind.Press)
                ProcessPress(input);
            else if (FindPressed(input.id) is { } pointer)
                ProcessMove(pointer, input);
        }
        _inputs.Clear();
    }

    /// <summary>Its own, or else all that stands on it.</summary>
    private static List<Graphic> GetFaces(SceneObject button) => button.GetComponent<Graphic>() is { } face and not TouchArea
        ? [face]
        : [.. button.GetComponentsInChildren<Graphic>().Where(part => part is not TouchArea && FindHandler<IButton>(part.sceneObject) == button)];

    private PointerEvent? FindPressed(int id)
    {
        foreach (var pointer in _pressed)
            if (pointer.id == id)
                return pointer;
        return null;
    }

    private bool IsBusyElsewhere(SceneObject button) => _pressed.Count > 0 && _pressed[0].pressed != button;

    private void CancelAll()
    {
        while (_pressed is [var pointer, ..])
        {
            pointer.position = faraway;
            pointer.delta = Vector2.Zero;
            Hover(pointer, null);
            ProcessRelease(pointer);
        }
    }

    private void ProcessPress(Input input)
    {
        if (FindPressed(input.id) != null)
            return;
        var pointer = new PointerEvent(input.id) { position = input.position, pressPosition = input.position };
        _pressed.Add(pointer);
        pressCount++;
        Hover(pointer, HitTest(input.position));
        var target = pointer.target;
        pointer.draggable = FindHandler<IDrag>(target);
        var press = (button: FindHandler<IButton>(target), input.position, _engine.frame.unscaledTime);
        if (IsInteractable(target) && (input.id == BackKeyId || !IsLostHalf(press)))
        {
            _lastPress = press;
            pointer.clickable = FindHandler<IPointerClick>(target);
            pointer.pressed = FindHandler<IPointerDown>(target) ?? pointer.clickable;
        }
        Send<IPointerDown>(pointer.pressed, pointer, static (handler, pointer) => handler.OnPointerDown(pointer));
        Send<IPrepareDrag>(pointer.draggable, pointer, static (handler, pointer) => handler.OnPrepareDrag(pointer));
    }

    /// <summary>
    /// What a button does may bring another to its place, such as a price where something was free.
    /// The second half of a double click isn't meant for that one.
    /// </summary>
    private bool IsLostHalf((SceneObject? button, Vector2 place, float time) press)
        => press.button != null && _lastPress.button != null && press.button != _lastPress.button
        && press.time - _lastPress.time < DoubleClickSeconds && Vector2.Distance(press.place, _lastPress.place) < dragThreshold;

    private void ProcessMove(PointerEvent pointer, Input input)
    {
        pointer.delta = input.position - pointer.position;
        pointer.position = input.position;
        // even under a resting finger something may have come up before it lets go
        if (pointer.delta != Vector2.Zero || input.kind == InputKind.Release)
            Hover(pointer, HitTest(input.position));
        if (pointer.delta != Vector2.Zero)
        {
            for (var i = 0; i < pointer.entered.Count; i++)
                Send<IPointerMove>(pointer.entered[i], pointer, static (handler, pointer) => handler.OnPointerMove(pointer));
            Drag(pointer);
        }
        if (input.kind == InputKind.Release)
            ProcessRelease(pointer);
    }

    private void Drag(PointerEvent pointer)
    {
        if (pointer.draggable == null)
            return;
        if (!pointer.dragging)
        {
            if (pointer.useDragThreshold && HasStayed(pointer))
                return;
            Send<IBeginDrag>(pointer.draggable, pointer, static (handler, pointer) => handler.OnBeginDrag(pointer));
            pointer.dragging = true;
        }
        if (pointer.pressed != pointer.draggable)
        {
            Send<IPointerUp>(pointer.pressed, pointer, static (handler, pointer) => handler.OnPointerUp(pointer));
            pointer.pressed = null;
            pointer.clickable = null;
        }
        Send<IDrag>(pointer.draggable, pointer, static (handler, pointer) => handler.OnDrag(pointer));
    }

    private void ProcessRelease(PointerEvent pointer)
    {
        Send<IPointerUp>(pointer.pressed, pointer, static (handler, pointer) => handler.OnPointerUp(pointer));
        if (pointer.clickable != null && pointer.clickable == FindHandler<IPointerClick>(pointer.target))
            Send<IPointerClick>(pointer.clickable, pointer, static (handler, pointer) => handler.OnPointerClick(pointer));
        if (pointer.dragging)
            Send<IEndDrag>(pointer.draggable, pointer, static (handler, pointer) => handler.OnEndDrag(pointer));
        pointer.dragging = false;
        pointer.pressed = null;
        _pressed.Remove(pointer);
        Hover(pointer, null);
    }

    private void SendWheel(Input input)
    {
        wheelCount++;
        var target = FindHandler<IWheel>(HitTest(input.position));
        foreach (var handler in target?.GetComponents<IWheel>() ?? [])
            _engine.Guard(static call => call.handler.OnWheel(call.delta), (handler, input.delta));
    }

    /// <summary>Everything from the target up to its root counts as entered.</summary>
    private void Hover(PointerEvent pointer, SceneObject? target)
    {
        pointer.target = target;
        _chain.Clear();
        for (var at = target; at != null; at = at.parent)
            _chain.Add(at);
        for (var i = pointer.entered.Count - 1; i >= 0; i--)
        {
            var left = pointer.entered[i];
            if (_chain.Contains(left))
                continue;
            pointer.entered.RemoveAt(i);
            Send<IPointerExit>(left, pointer, static (handler, pointer) => handler.OnPointerExit(pointer));
        }
        foreach (var entered in _chain)
        {
            if (pointer.entered.Contains(entered))
                continue;
            pointer.entered.Add(entered);
            Send<IPointerEnter>(entered, pointer, static (handler, pointer) => handler.OnPointerEnter(pointer));
        }
    }

    private static bool IsWithin(SceneObject? part, SceneObject whole) => part != null && (part == whole || IsWithin(part.parent, whole));

    private static bool IsInteractable(SceneObject? from)
    {
        for (var at = from; at != null; at = at.parent)
            if (at.GetComponent<CanvasGroup>() is { enabled: true, interactable: false })
                return false;
        return true;
    }

    private static SceneObject? FindHandler<T>(SceneObject? from)
    {
        for (var at = from; at != null; at = at.parent)
            foreach (var component in at.components)
                if (component is T && component.isActiveAndEnabled)
                    return at;
        return null;
    }

    private void Send<T>(SceneObject? target, PointerEvent pointer, Action<T, PointerEvent> call)
    {
        if (target == null)
            return;
        for (var i = 0; i < target.components.Count; i++)
            if (target.components[i] is T handler && target.components[i].isActiveAndEnabled)
                _engine.Guard(static call => call.call(call.handler, call.pointer), (call, handler, pointer));
    }

    private readonly record struct Input(InputKind kind, int id, Vector2 position, Vector2 delta = default);
}
