using System.Globalization;

namespace Orvex;

/// <summary>A line of text with a caret, as the keyboard changes it.</summary>
public sealed class TextEdit
{
    private int _caret;

    public string text { get; private set; } = "";

    /// <summary>The selection runs from here to the caret.</summary>
    public int anchor { get; private set; }

    public int caret => _caret;
    public int selectionStart => Math.Min(anchor, _caret);
    public int selectionEnd => Math.Max(anchor, _caret);
    public string selection => text[selectionStart..selectionEnd];

    /// <summary>In letters as a reader counts them.</summary>
    public int length => Length(text);

    /// <summary>In the same letters; 0 for no limit.</summary>
    public int limit { get; set; }

    /// <summary>Which characters may come in.</summary>
    public Func<char, bool> accepts { get; set; } = static letter => !char.IsControl(letter);

    public void Set(string value)
    {
        text = value;
        anchor = _caret = value.Length;
    }

    public void Insert(string added)
    {
        added = string.Concat(added.Where(accepts));
        var rest = text.Remove(selectionStart, selectionEnd - selectionStart);
        if (limit > 0)
            added = new StringInfo(added) is { LengthInTextElements: > 0 } letters
                ? letters.SubstringByTextElements(0, Math.Clamp(limit - Length(rest), 0, letters.LengthInTextElements))
                : "";
        var start = selectionStart;
        text = rest.Insert(start, added);
        anchor = _caret = start + added.Length;
    }

    public void Press(KeyPress press)
    {
        switch (press.key)
        {
            case Key.Left:
                MoveTo(press.shift || anchor == _caret ? Before(_caret) : selectionStart, press.shift);
                break;
            case Key.Right:
                MoveTo(press.shift || anchor == _caret ? After(_caret) : selectionEnd, press.shift);
                break;
            case Key.Home or Key.TextStart:
                MoveTo(0, press.shift);
                break;
            case Key.End or Key.TextEnd:
                MoveTo(text.Length, press.shift);
                break;
            case Key.SelectAll:
                anchor = 0;
                _caret = text.Length;
                break;
            case Key.Backspace:
                Remove(Before(_caret));
                break;
            case Key.Delete:
                Remove(After(_caret));
                break;
        }
    }

    public void MoveTo(int place, bool selects = false)
    {
        _caret = Math.Clamp(place, 0, text.Length);
        if (!selects)
            anchor = _caret;
    }

    /// <summary>Where the letter before this place begins.</summary>
    public int Before(int place)
    {
        var before = 0;
        for (var at = 0; at < place; at = After(at))
            before = at;
        return before;
    }

    /// <summary>The selection, or without one everything up to the given place.</summary>
    private void Remove(int end)
    {
        if (anchor == _caret)
            anchor = end;
        Insert("");
    }

    private int After(int place)
        => place >= text.Length ? text.Length : place + StringInfo.GetNextTextElementLength(text, place);

    private static int Length(string text) => new StringInfo(text).LengthInTextElements;
}
