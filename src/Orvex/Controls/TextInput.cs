using System.Globalization;
using System.Numerics;

namespace Orvex;

/// <summary>
/// A text that the player writes, of several lines if its label wraps. Its text and caret stand on the left in a masked area of the input.
/// </summary>
public sealed class TextInput : KelvoBehavior, IPointerClick, IBeginDrag, IDrag, IKeyboardListener
{
    private const float BlinkSeconds = .5f;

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

    /// <summary>Lies behind the selected letters, below the same parent.</summary>
    public Graphic? selectionMark { get; set; }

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
        var area = _label.transform.parent is RectTransform parent ? parent.size : default;
        var lineHeight = _label.fontSize * _label.lineHeight;
        // the end in which the player writes stays in sight
        var shift = hasLines ? new Vector2(0, Math.Max(0, lineHeight / 2 - area.Y / 2 - caretPlace.Y))
            : new Vector2(isFocused ? Math.Min(0, area.X - caretPlace.X - 2) : 0, 0);
        _label.rect.anchoredPosition = shift;
        caret?.rect.anchoredPosition = caretPlace + shift;
        if (selectionMark == null)
            return;
        var (start, end) = (PlaceOf(_edit.selectionStart), PlaceOf(_edit.selectionEnd));
        var marksLines = start.Y != end.Y;
        if (marksLines)
            (start.X, end.X) = (0, area.X);
        selectionMark.enabled = end.X > start.X;
        selectionMark.rect.anchoredPosition = new Vector2(start.X, (start.Y + end.Y) / 2) + shift;
        selectionMark.rect.sizeDelta = new Vector2(end.X - start.X, start.Y - end.Y + lineHeight);
    }

    /// <summary>From the middle of the left edge.</summary>
    private Vector2 PlaceOf(int index)
    {
        var (place, area) = (_label!.PlaceOf(Letters(text[..index])), _label.rect.rect);
        return new(place.X - area.x, hasLines ? place.Y - area.center.Y : 0);
    }

    private static int Letters(string text) => text.EnumerateRunes().Count();
}
