namespace Orvex;

/// <summary>Keys that a text field acts on; all others arrive as text.</summary>
public enum Key { Left, Right, Up, Down, Home, End, TextStart, TextEnd, Backspace, Delete, Enter, Escape, Tab, SelectAll, Copy, Cut, Paste }

public readonly record struct KeyPress(Key key, bool shift = false);

public interface IKeyboardListener
{
    void OnText(string text);

    void OnKey(KeyPress press);
}

/// <summary>Hands what is typed to one listener at a time. Without one there is no typing: on a phone its keyboard is away.</summary>
public sealed class Keyboard
{
    private readonly Engine _engine;

    internal Keyboard(Engine engine) => _engine = engine;

    public IKeyboardListener? listener { get; set; }

    /// <summary>Also one that nothing listens to.</summary>
    public bool isAnyKeyHeld { get; internal set; }

    public void Type(string text)
    {
        if (listener != null)
            _engine.Guard(static call => call.listener.OnText(call.text), (listener, text));
    }

    public void Press(KeyPress press)
    {
        if (listener != null)
            _engine.Guard(static call => call.listener.OnKey(call.press), (listener, press));
        else if (press.key == Key.Escape)
            _engine.PressBack();
    }
}
