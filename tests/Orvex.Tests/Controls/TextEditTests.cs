namespace Orvex;

public class TextEditTests
{
    private readonly TextEdit _edit = new();

    [Fact]
    public void KeysMoveSelectAndRemoveWholeLetters()
    {
        _edit.Insert("ab👍🏽c\n");
        Assert.Equal("ab👍🏽c", _edit.text);
        Press(Key.Left, Key.Backspace);
        Assert.Equal("abc", _edit.text);
        _edit.Press(new KeyPress(Key.Home, true));
        Assert.Equal("ab", _edit.selection);
        _edit.Insert("x");
        Press(Key.Delete, Key.Delete);
        Assert.Equal("x", _edit.text);
        Press(Key.SelectAll, Key.Backspace, Key.Backspace);
        Assert.Equal("", _edit.text);
    }

    [Fact]
    public void TheLimitCutsWhatIsPasted()
    {
        (_edit.limit, _edit.accepts) = (5, char.IsAsciiDigit);
        _edit.Insert("12-34");
        _edit.Press(new KeyPress(Key.Home));
        _edit.Press(new KeyPress(Key.Right, true));
        _edit.Insert("567");
        Assert.Equal(("56234", 2), (_edit.text, _edit.caret));
    }

    private void Press(params Key[] keys)
    {
        foreach (var key in keys)
            _edit.Press(new KeyPress(key));
    }
}
