using System.Globalization;
using System.Numerics;

namespace Orvex;

/// <summary>
/// A text that the player writes, of several lines if its label wraps. Its text and caret stand on the left in a masked area of the input.
/// </summary>
public sealed class TextInput : KelvoBehavior, IPointerClick, IBeginDrag, IDrag, IWheel, IKeyboardListener
{
    private const float BlinkSeconds = .5f;
    private const float CaretRoom = 2;

    /// <summary>Beyond every line's end, whatever blanks hang there.</summary>
    private const float Aside = 10_000;

    private const int WheelLines = 2;

    private readonly TextEdit _edit = new();
    private Text? _label;
    private float _blinkStart;
    private Vector2 _room;

    public event Action<string>? onValueChanged;

    /// <summary>Enter was pressed.</summary>
    public event Action<string>? onSubmitted;

    /// <summary>The input is no longer written in.</summary>
    public event Action<string>? onEnded;

    public string text
    {
        get => _edit.text;
        set
        {
            if (_edit.text == value)
                return;
            _edit.Set(value);
            Refresh();
            onValueChanged?.Invoke(value);
        }
    }

    /// <summary>Shows the text; its rect fills the masked area.</summary>
    public Text? label
    {
        get => _label;
        set
        {
            _label = value;
            if (value == null)
                return;
            value.showsTags = true;
            value.alignment = hasLines ? Anchor.TopLeft : Anchor.Left;
            if (hasLines)
                accepts = static letter => letter == '\n' || !char.IsControl(letter);
            Refresh();
        }
    }

    /// <summary>A thin line beside the text, below the same parent.</summary>
    public Graphic? caret { get; set; }

    /// <summary>Lies behind the selected letters and fills the same area.</summary>
    public ShapeGraphic? selectionMark { get; set; }

    /// <summary>Places in the text; the caret stands at the end. It lasts while the input is left.</summary>
    public (int start, int end) selection
    {
        get => (_edit.selectionStart, _edit.selectionEnd);
        set
        {
            _edit.MoveTo(value.start);
            _edit.MoveTo(value.end, selects: true);
            Refresh();
        }
    }

    /// <summary>Shows while there is no text.</summary>
    public SceneObject? placeholder { get; set; }

    /// <summary>In letters; 0 for no limit.</summary>
    public int limit { get => _edit.limit; set => _edit.limit = value; }

    /// <summary>In the letters that the limit counts.</summary>
    public int length => _edit.length;

    public Func<char, bool> accepts { get => _edit.accepts; set => _edit.accepts = value; }
    public bool isPassword { get; set; }
    public bool isFocused => engine.keyboard.listener == this;

    private bool hasLines => _label is { wraps: true };
    private float lineHeight => _label!.fontSize * _label.lineHeight;
    private float textHeight => (_room.Y + lineHeight) / 2 - PlaceOf(text.Length).Y;

    public void Focus()
    {
        if (isFocused)
            return;
        (engine.keyboard.listener as TextInput)?.Leave();
        engine.keyboard.listener = this;
        Refresh();
    }

    public void Leave()
    {
        if (!isFocused)
            return;
        engine.keyboard.listener = null;
        Refresh();
        onEnded?.Invoke(text);
    }

    public void OnPointerClick(PointerEvent pointer)
    {
        if (!pointer.dragging)
            PutCaret(pointer.position);
    }

    public void OnBeginDrag(PointerEvent pointer) => PutCaret(pointer.pressPosition);

    public void OnDrag(PointerEvent pointer) => selection = (_edit.anchor, Find(pointer.position));

    public void OnWheel(Vector2 delta)
    {
        if (!hasLines)
        {
            // it belongs to the list around
            sceneObject.parent?.GetComponentInParent<IWheel>()?.OnWheel(delta);
            return;
        }
        var shift = _label!.rect.anchoredPosition;
        shift.Y = Math.Clamp(shift.Y - delta.Y * WheelLines * lineHeight, 0, Math.Max(0, textHeight - _room.Y));
        MoveText(shift);
    }

    public void OnText(string text) => Change(() => _edit.Insert(text));

    public void OnKey(KeyPress press)
    {
        switch (press.key)
        {
            case Key.Enter when hasLines:
                OnText("\n");
                break;
            case Key.Enter:
                onSubmitted?.Invoke(text);
                Leave();
                break;
            case Key.Escape or Key.Tab:
                Leave();
                // nothing is lost if one press goes all the way
                if (press.key == Key.Escape && text.Length == 0)
                    engine.PressBack();
                break;
            case Key.Copy or Key.Cut when !isPassword && _edit.selection.Length > 0:
                engine.device.clipboard = _edit.selection;
                if (press.key == Key.Cut)
                    OnText("");
                break;
            case Key.Paste:
                OnText(engine.device.clipboard);
                break;
            case Key.Up or Key.Down or Key.Home or Key.End when hasLines:
                MoveByLines(press);
                break;
            default:
                Change(() => _edit.Press(press));
                break;
        }
    }

    protected override void OnEnabled() => Refresh();

    protected override void OnDisabled() => Leave();

    protected override void OnUpdate()
    {
        if (!isFocused)
            return;
        foreach (var pointer in engine.pointer.pressed)
        {
            // a click on nothing doesn't end the writing
            if (pointer.clickable?.transform.IsChildOf(transform) != false)
                continue;
            Leave();
            return;
        }
        // it may have been opened before it had its place on the screen
        if (_label != null && _label.rect.size != _room)
            Refresh();
        if (caret != null)
            caret.enabled = (frame.unscaledTime - _blinkStart) % (2 * BlinkSeconds) < BlinkSeconds;
    }

    private void PutCaret(Vector2 screenPoint)
    {
        var place = Find(screenPoint);
        selection = (place, place);
        Focus();
    }

    /// <summary>The place in the text that is nearest, but none within a letter of several characters.</summary>
    private int Find(Vector2 screenPoint)
    {
        if (_label == null)
            return text.Length;
        var place = text.EnumerateRunes().Take(_label.FindPlace(screenPoint)).Sum(letter => letter.Utf16SequenceLength);
        return StringInfo.ParseCombiningCharacters(text).Append(text.Length).First(start => start >= place);
    }

    /// <summary>By lines as they are shown, wherever they wrap.</summary>
    private void MoveByLines(KeyPress press)
    {
        var aim = _label!.PlaceOf(Letters(text[.._edit.caret]));
        aim = press.key switch
        {
            Key.Up => aim with { Y = aim.Y + lineHeight },
            Key.Down => aim with { Y = aim.Y - lineHeight },
            _ => aim with { X = press.key == Key.Home ? -Aside : Aside },
        };
        var next = Find(Vector2.Transform(aim, _label.rect.localToWorld));
        if (next == _edit.caret && press.key is Key.Up or Key.Down)
            next = press.key == Key.Up ? 0 : text.Length;
        // the end of a line that wraps is the start of the next one
        else if (_label.PlaceOf(Letters(text[..next])).Y < aim.Y - lineHeight / 2)
            next = _edit.Before(next);
        selection = (press.shift ? _edit.anchor : next, next);
    }

    private void Change(Action change)
    {
        var before = text;
        change();
        Refresh();
        if (text != before)
            onValueChanged?.Invoke(text);
    }

    private void Refresh()
    {
        placeholder?.SetActive(text.Length == 0);
        _blinkStart = frame.unscaledTime;
        if (caret != null)
            caret.enabled = isFocused;
        if (_label == null)
            return;
        _label.text = isPassword ? new string('•', Letters(text)) : text;
        _room = _label.rect.size;
        var caretPlace = PlaceOf(_edit.caret);
        var shift = _label.rect.anchoredPosition;
        if (hasLines)
            shift.Y = Follow(shift.Y, isFocused ? (_room.Y - lineHeight) / 2 - caretPlace.Y : shift.Y, lineHeight, textHeight, _room.Y);
        else
            shift.X = isFocused ? -Follow(-shift.X, caretPlace.X, CaretRoom, PlaceOf(text.Length).X + CaretRoom, _room.X) : 0;
        MoveText(shift);
    }

    private void MoveText(Vector2 shift)
    {
        _label!.rect.anchoredPosition = shift;
        caret?.rect.anchoredPosition = PlaceOf(_edit.caret) + shift;
        selectionMark?.shape = Outline(PlaceOf(_edit.selectionStart) + shift, PlaceOf(_edit.selectionEnd) + shift);
    }

    /// <summary>How much of the text lies before its area: no more or less than before, unless the caret would be out of sight.</summary>
    private static float Follow(float hidden, float caret, float caretSize, float length, float room)
        => Math.Min(Math.Max(Math.Min(hidden, caret), caret + caretSize - room), Math.Max(0, length - room));

    /// <summary>Around selected letters, which go on from the end of a line at the beginning of the next.</summary>
    private Polygon Outline(Vector2 start, Vector2 end)
    {
        var (up, right) = (new Vector2(0, lineHeight / 2), _room.X / 2);
        start.X -= right;
        end.X -= right;
        return new(start.Y == end.Y
            ? [start + up, end + up, end - up, start - up]
            : [start + up, new(right, start.Y + up.Y), new(right, end.Y + up.Y), end + up, end - up, new(-right, end.Y - up.Y), new(-right, start.Y - up.Y), start - up]);
    }

    /// <summary>From the middle of the left edge.</summary>
    private Vector2 PlaceOf(int index)
    {
        var (place, area) = (_label!.PlaceOf(Letters(text[..index])), _label.rect.rect);
        return new(place.X - area.x, hasLines ? place.Y - area.center.Y : 0);
    }

    private static int Letters(string text) => text.EnumerateRunes().Count();
}
