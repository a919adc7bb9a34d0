using System.Numerics;
using static Orvex.Nodes;

namespace Orvex;

public class InputTests
{
    private readonly Engine _engine = new();
    private readonly Node _canvas = new(new SceneObject("canvas"));

    public InputTests() => _canvas.With<Canvas>();

    [Fact]
    public void TypingGoesToTheInputThatWasClicked()
    {
        _canvas.Add(Box(Text("").Fill().As(out Text label), Box().Size(2, 30).At(Anchor.Left).With<Image>().As(out Image caret))
            .Size(200, 40).With<TouchArea>().As(out TextInput input),
            Box().Size(20, 20).At(Anchor.BottomLeft).With<TouchArea>().With<TextInput>());
        (input.label, input.caret) = (label, caret);
        var changes = new List<string>();
        input.onValueChanged += changes.Add;
        input.onEnded += text => changes.Add("ended " + text);

        _engine.keyboard.Type("lost");
        Click(new Vector2(960, 540));
        _engine.keyboard.Type("a<b>");
        _engine.keyboard.Press(new KeyPress(Key.Home, true));
        _engine.keyboard.Press(new KeyPress(Key.Copy));
        Assert.Equal("a<b>", _engine.device.clipboard);
        Assert.Equal(4, label.letterCount);
        Assert.Equal(0, caret.rect.anchoredPosition.X);
        _engine.keyboard.Press(new KeyPress(Key.End));
        Assert.Equal(label.preferredSize.X, caret.rect.anchoredPosition.X, .01f);
        _engine.keyboard.Type(new string('m', 30));
        Assert.Equal(198, caret.rect.anchoredPosition.X, .01f);
        Assert.False(_engine.isBackPressed);
        Click(new Vector2(500, 10));
        Assert.True(input.isFocused);
        Click(new Vector2(10, 10));
        _engine.keyboard.Type("lost");
        Assert.Equal(["a<b>", input.text, "ended " + input.text], changes);
    }

    [Fact]
    public void TheMousePutsTheCaretAndSelects()
    {
        _canvas.Add(Box(Text("").Fill().As(out Text label)).Size(200, 60).With<TouchArea>().As(out TextInput input));
        label.wraps = true;
        (input.label, input.text) = (label, "Marta\nLinn");
        _engine.Step();

        Click(Find(7));
        Assert.Equal((7, 7), input.selection);
        Click(Find(5) + new Vector2(60, 0));
        Assert.Equal((5, 5), input.selection);
        _engine.pointer.Press(0, Find(4));
        _engine.pointer.Move(0, Find(1));
        _engine.pointer.Release(0, Find(1));
        _engine.Step();
        Assert.Equal((true, (1, 4)), (input.isFocused, input.selection));

        Vector2 Find(int letter) => FindLetter(label, letter);
    }

    [Fact]
    public void ALongTextStandsStillWhileItsLettersAreSelected()
    {
        _canvas.Add(Box(Text("").Fill().As(out Text label)).Size(200, 40).With<TouchArea>().As(out TextInput input));
        (input.label, input.text) = (label, string.Concat(Enumerable.Repeat("long ", 20)));
        input.Focus();
        var from = FindLetter(label, 97);
        _engine.pointer.Press(0, from);
        for (var letter = 96; letter >= 94; letter--)
        {
            _engine.pointer.Move(0, FindLetter(label, letter));
            _engine.Step();
        }
        Assert.Equal(((94, 97), from), (input.selection, FindLetter(label, 97)));

        _engine.keyboard.Press(new KeyPress(Key.Home));
        Assert.Equal(0, label.rect.anchoredPosition.X);
        _engine.keyboard.Press(new KeyPress(Key.End));
        for (var i = 0; i < 98; i++)
            _engine.keyboard.Press(new KeyPress(Key.Backspace));
        Assert.Equal(0, label.rect.anchoredPosition.X);
    }

    [Fact]
    public void KeysLeadFromLineToLine()
    {
        _canvas.Add(Box(Text("").Fill().As(out Text label), Box().Fill().As(out ShapeGraphic mark)).Size(200, 60).With<TouchArea>().As(out TextInput input));
        label.wraps = true;
        (input.label, input.selectionMark, input.text) = (label, mark, "mmmm\nmm\nmmmm");
        input.selection = (2, 2);
        input.Focus();
        _engine.Step();

        Assert.Equal([7, 10, 12, 7, 2, 0], new[] { Key.Down, Key.Down, Key.Down, Key.Up, Key.Up, Key.Up }.Select(key =>
        {
            _engine.keyboard.Press(new KeyPress(key));
            return input.selection.end;
        }));

        input.selection = (2, 2);
        _engine.keyboard.Press(new KeyPress(Key.Down, true));
        _engine.keyboard.Press(new KeyPress(Key.Left, true));
        Assert.Equal((2, 6), input.selection);
        var outline = Assert.IsType<Polygon>(mark.shape).points;
        Assert.Equal([label.PlaceOf(2).X, 100, label.PlaceOf(6).X, -100], outline.Select(point => point.X).Distinct());
    }

    [Fact]
    public void KeysKeepToTheLinesAsTheyWrap()
    {
        _canvas.Add(Box(Text("").Fill().As(out Text label)).Size(200, 100).With<TouchArea>().As(out TextInput input));
        label.wraps = true;
        // its lines begin at 0, 9 and 12
        (input.label, input.text) = (label, "mmmmmmmm mm mmmmmmmm");
        input.Focus();
        _engine.Step();

        Assert.Equal([12, 20, 11, 9, 11, 2, 0, 8], new[] { Key.Home, Key.End, Key.Up, Key.Home, Key.End, Key.Up, Key.Home, Key.End }.Select(key => Press(key)));
        Assert.Equal(11, Press(Key.Down));
        Assert.Equal((0, 20, 11), (Press(Key.TextStart), Press(Key.TextEnd), Press(Key.Up)));
        Press(Key.Home, true);
        Assert.Equal((9, 11), input.selection);

        int Press(Key key, bool shift = false)
        {
            _engine.keyboard.Press(new KeyPress(key, shift));
            return input.selection.end;
        }
    }

    [Fact]
    public void TheWheelMovesLinesUntilTheNextKey()
    {
        _canvas.Add(Box(
                Box(Text("").Fill().As(out Text label)).Size(200, 60).At(Anchor.Center).With<TouchArea>().As(out TextInput input),
                Box(Text("").Fill().As(out Text line)).Size(200, 40).At(Anchor.Bottom).With<TouchArea>().As(out TextInput name),
                Box().Size(200, 2000).As(out SceneObject content))
            .Size(200, 400).As(out ScrollView list));
        label.wraps = true;
        (input.label, input.text, name.label, list.content) = (label, "a\nb\nc\nd\ne", line, content.rect);
        input.Focus();
        var end = label.rect.anchoredPosition.Y;

        _engine.pointer.Wheel(new Vector2(960, 540), new Vector2(0, 9));
        _engine.Step();
        Assert.Equal((0, Vector2.Zero), (label.rect.anchoredPosition.Y, list.velocity));
        _engine.keyboard.Press(new KeyPress(Key.Left));
        Assert.Equal(end, label.rect.anchoredPosition.Y);

        _engine.pointer.Wheel(new Vector2(960, 360), new Vector2(0, -1));
        _engine.Step();
        Assert.NotEqual(Vector2.Zero, list.velocity);
    }

    private Vector2 FindLetter(Text label, int letter)
    {
        var place = label.transform.TransformPoint(new Vector3(label.PlaceOf(letter), 0));
        return new Vector2(place.X, place.Y);
    }

    [Fact]
    public void ALabelThatWrapsTakesSeveralLinesAndShowsTheLast()
    {
        _canvas.Add(Box(Text("").Fill().As(out Text label), Box().Size(2, 30).Anchor(0, .5f, 0, .5f).With<Image>().As(out Image caret))
            .Size(200, 60).With<TouchArea>().As(out TextInput input));
        label.wraps = true;
        (input.label, input.caret) = (label, caret);

        Click(new Vector2(960, 540));
        input.rect.sizeDelta = new Vector2(200, 100);
        _engine.Step();
        Assert.Equal(50 - 14.4f, caret.rect.anchoredPosition.Y, .1f);
        input.rect.sizeDelta = new Vector2(200, 60);
        _engine.Step();
        _engine.keyboard.Type("a");
        var firstLine = caret.rect.anchoredPosition;
        _engine.keyboard.Press(new KeyPress(Key.Enter));
        Assert.Equal((true, "a\n"), (input.isFocused, input.text));
        Assert.Equal(new Vector2(0, firstLine.Y - 28.8f), caret.rect.anchoredPosition);
        _engine.keyboard.Type("b\nc\nd");
        Assert.Equal(-30 + 14.4f, caret.rect.anchoredPosition.Y, .1f);
    }

    [Theory]
    [InlineData("", true)]
    [InlineData("Sam", false)]
    public void EscapeLeavesAnInputAndGoesBackIfItIsEmpty(string text, bool goesBack)
    {
        _canvas.Add(Box().Size(200, 40).With<TextInput>().As(out TextInput input));
        input.Focus();
        _engine.keyboard.Type(text);
        _engine.keyboard.Press(new KeyPress(Key.Escape));
        _engine.Step();
        Assert.Equal((false, goesBack), (input.isFocused, _engine.isBackPressed));
    }

    [Fact]
    public void ADropdownOpensItsListAndTakesTheChoice()
    {
        _canvas.Add(
            Box().Size(200, 40).With<TouchArea>().As(out Dropdown dropdown),
            Column().At(Anchor.Bottom).Fit().Active(false).As(out SceneObject list));
        (dropdown.list, dropdown.item) = (list, text => Text(text).Size(200, 40).With<TouchArea>());
        dropdown.SetOptions(["None", "A", "B"]);
        var chosen = -1;
        dropdown.onValueChanged += index => chosen = index;
        Click(new Vector2(960, 540));
        Assert.Equal(3, list.transform.childCount);
        Click(new Vector2(960, 20));
        Assert.Equal((2, false), (chosen, list.activeSelf));
    }

    private void Click(Vector2 place)
    {
        _engine.pointer.Press(0, place);
        _engine.Step();
        _engine.pointer.Release(0, place);
        _engine.Step();
    }
}
