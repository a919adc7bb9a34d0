/*
 * Checks how a text reads its tags, breaks its lines, shrinks and finds links. The constructor
 * puts a text of size 40 on a canvas and registers an icon and a style, and xUnit runs it anew for
 * each test case. Expected widths are measured with the same font through Width, while the line
 * height of 48 is written down. Width and Ink both overwrite the text, so a test measures first
 * and then sets the text it examines.
 */
using System.Numerics;
using SkiaSharp;

namespace Orvex;

public class TextTests
{
    private readonly Engine _engine = new();
    private readonly Text _text;

    public TextTests()
    {
        _engine.SetScreenSize(Canvas.ReferenceSize);
        var canvas = new SceneObject("Canvas").AddComponent<Canvas>();
        _text = new SceneObject("Text", canvas.sceneObject).AddComponent<Text>();
        _text.fontSize = 40;
        _engine.textAssets.icons["Hard"] = new TextIcon(new Sprite(new Vector2(100), static (_, _, _) => { }), 1.25f);
        _engine.textAssets.styles["Big"] = "<size=200%><color=#FF0000>";
    }

    /// <summary>
    /// A known sprite counts as one letter, so the third case is icon, blank and three digits.
    /// Blanks and the line feed count too. An unknown sprite stays as its 21 characters, which with
    /// the 21 before them makes 42.
    /// </summary>
    [Theory]
    [InlineData("plain", 5)]
    [InlineData("<color=#F25130>red</color> <size=70%>s</size>", 5)]
    [InlineData("<sprite name=Hard> 120", 5)]
    [InlineData("a < b, 1 > 0, <3 and <sprite name=Unknown>", 42)]
    [InlineData("<style=Big>x</style>y", 2)]
    [InlineData("two\nlines", 9)]
    public void KnownTagsAreNoText(string text, int letters)
    {
        _text.text = text;
        Assert.Equal(letters, _text.letterCount);
    }

    [Fact]
    public void AClosedTagGivesBackTheStyleBefore()
    {
        // The middle letter is half as wide: 1 + 0.5 + 1 = 2.5.
        Assert.Equal(Width("x<size=50%>x</size>x"), Width("x") * 2.5f, .01f);
        // Closing the style also ends the doubled size inside it: 2 + 1 = 3.
        Assert.Equal(Width("<style=Big>x</style>x"), Width("x") * 3, .01f);
    }

    [Fact]
    public void LinesBreakAtBlanksUnlessForbidden()
    {
        var word = Width("word");
        _text.text = "word word word";
        Assert.Equal(3 * 48, _text.Measure(word * 1.5f).Y, .01f);
        // The blank at a break adds nothing to the width.
        Assert.Equal(word, _text.Measure(word * 1.5f).X, .01f);
        _text.text = "<nobr>word word</nobr> word";
        Assert.Equal(2 * 48, _text.Measure(word * 2.5f).Y, .01f);
    }

    /// <summary>
    /// The room holds eleven m and two blanks, and a text has to come out as two lines with the
    /// given longest one. Filling the first line greedily would leave a lone "m" from "mmmm mmmm mm
    /// m"; the break comes earlier and gives "mmmm" and "mmmm mm m". A number such as "10 000"
    /// stays whole, and a line feed still ends a line where it stands.
    /// </summary>
    [Theory]
    [InlineData("mmmm mmmm mmmm m", "mmmm mmmm")]
    [InlineData("mmmm mmmm mm m", "mmmm mm m")]
    [InlineData("mmmmmmmmmmm m", "mmmmmmmmmmm")]
    [InlineData("mmmmmmmmm 10 000", "mmmmmmmmm")]
    [InlineData("mmmmmmmmm 8-mmmm", "mmmmmmmmm")]
    [InlineData("mmmmm mmmm-mmm mmm", "mmmm-mmm mmm")]
    [InlineData("mmmmm mmmm-mmmm mmm", "mmmmm mmmm-")]
    [InlineData("mmmm mmmm mm\nm", "mmmm mmmm mm")]
    [InlineData("mmmm mmmm mm — mmmm", "mmmm mmmm")]
    [InlineData("mmmm mmmm a mmmm", "mmmm mmmm")]
    [InlineData("mmmm mm'm mmmm", "mmmm mm'm")]
    [InlineData("mmmm mm. mmm mmm mmm", "mmm mmm mmm")]
    [InlineData("mmmm. mmm mmmm mmm", "mmm mmmm mmm")]
    public void NoLineEndsOrBeginsWithALostWord(string text, string longestLine)
    {
        var room = Width("mmmm mmmm mmm") + 1;
        var longest = Width(longestLine);
        _text.text = text;
        Assert.Equal(new Vector2(longest, 2 * 48), _text.Measure(room), (a, b) => Vector2.Distance(a, b) < .01f);
    }

    [Fact]
    public void EachParagraphKeepsItsLastWordCompany()
    {
        var room = Width("mmmm mmmm mmm") + 1;
        var longest = Width("mmmm mmmm");
        // Two lines, an empty one and two more make five.
        _text.text = "mmmm mmmm mmmm m\n\nmmmm mmmm mmmm m";
        Assert.Equal(new Vector2(longest, 5 * 48), _text.Measure(room), (a, b) => Vector2.Distance(a, b) < .01f);
    }

    [Fact]
    public void ATextThatBreaksAsksForTheRoomOfItsLongestLineAlone()
    {
        var longest = Width("mmmm mmmm");
        _text.mostWidth = Width("mmmm mmmm mmm") + 1;
        (_text.text, _text.wraps) = ("mmmm mmmm mmmm m", true);
        Assert.Equal(longest, Layout.Measure(_text.rect, RectAxis.Horizontal).preferred, .01f);
    }

    [Theory]
    [InlineData("今日の試合", "今日の")]
    [InlineData("今日の球。", "今日の")]
    [InlineData("次のキュー", "次の")]
    [InlineData("次球、こと", "次球、")]
    [InlineData("次球、お店", "次球、")]
    [InlineData("待っている", "待ってい")]
    [InlineData("今日の3回", "今日の")]
    [InlineData("今日の「球", "今日の")]
    public void AJapaneseLineKeepsWordsAndSignsWhole(string text, string firstLine)
    {
        // Four characters fit, so greedy breaking would split 試合 in the first case; the break
        // falls after の instead.
        var room = Width("今日の試") + 1;
        var widest = Math.Max(Width(firstLine), Width(text[firstLine.Length..]));
        _text.text = text;
        Assert.Equal(new Vector2(widest, 2 * 48), _text.Measure(room), (a, b) => Vector2.Distance(a, b) < .01f);
    }

    [Fact]
    public void ALinkIsFoundOnlyUnderItsLetters()
    {
        _text.text = "mmmm<link=rules>mmmm</link>";
        _text.rect.sizeDelta = new Vector2(Width(_text.text), 60);
        // The link covers the right half of eight equal letters.
        Assert.Equal("rules", _text.FindLink(At(.75f, .5f))?.id);
        Assert.Null(_text.FindLink(At(.25f, .5f)));
        Assert.Null(_text.FindLink(At(.75f, 1.2f)));
    }

    [Fact]
    public void TooLongATextShrinksAndThenBreaks()
    {
        _text.shrinks = true;
        var line = Width("mmmm mmmm");
        var whole = Ink("mmmm mmmm", line);
        var half = Ink("mmmm", line);
        Assert.Equal(.9f, Ink("mmmm mmmm", line * .9f).Width / (float)whole.Width, .01f);
        // At .6 of the room the letters are drawn at .85 and the text takes a second line.
        var broken = Ink("mmmm mmmm", line * .6f);
        Assert.Equal(.85f, broken.Width / (float)half.Width, .01f);
        Assert.True(broken.Height > whole.Height * 2);
    }

    [Fact]
    public void AWrappedTextShrinksToKeepItsLongestWordWhole()
    {
        _text.shrinks = _text.wraps = true;
        var word = Width("mmmmmm");
        var whole = Ink("mmmmmm", word + 1);
        // A single word has no blank to break at, so here the letters shrink below .85.
        var tight = Ink("mmmmmm", word * .75f);
        Assert.Equal(.75f, tight.Width / (float)whole.Width, .01f);
        Assert.True(tight.Height < whole.Height);
    }

    [Fact]
    public void ALetterOverAnEdgeHasTwoColours()
    {
        var whole = Ink("m", 200);
        // Black falls under the brightness that Ink looks for, so the part left of the edge drops
        // out of the bounds and the rest begins at 960, the middle of the picture.
        _text.leftPart = (0, Color.Black);
        var right = Ink("m", 200);
        Assert.Equal((960, whole.Right), (right.Left, right.Right));
    }

    private float Width(string text)
    {
        _text.text = text;
        return _text.preferredSize.X;
    }

    private Vector2 At(float x, float y) => _text.rect.worldRect.min + _text.rect.worldRect.size * new Vector2(x, y);

    /// The bounds of what is really drawn.
    private SKRectI Ink(string text, float width)
    {
        _text.text = text;
        _text.rect.sizeDelta = new Vector2(width, 200);
        _engine.Step();
        using var surface = SKSurface.Create(new SKImageInfo(1920, 1080));
        _engine.Render(surface.Canvas, 1920, 1080);
        using var pixels = surface.PeekPixels();
        // The first bright pixel replaces the empty rectangle, since a union with it would stretch
        // the bounds to the corner at 0, 0.
        var ink = SKRectI.Empty;
        for (var y = 0; y < 1080; y++)
            for (var x = 0; x < 1920; x++)
                if (pixels.GetPixelColor(x, y).Red > 128)
                    ink = ink.IsEmpty ? SKRectI.Create(x, y, 1, 1) : SKRectI.Union(ink, SKRectI.Create(x, y, 1, 1));
        return ink;
    }
}
