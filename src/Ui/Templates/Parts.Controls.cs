/*
 * Builds the menus' controls as node trees: progress bars, switch, slider, tabs, tags and a text
 * field. A method first lays out and styles its boxes, then hands the rects or graphics that have
 * to move or change to the component driving them, which the caller gets through an out parameter.
 * The progress bars share Bar for their groove and fill, and Tab gets both its faces from TabFace.
 * Tabs are meant to stand in a TabBar, whose inset also decides the corners of the chosen face.
 */
using Art.Theme;
using Common.Ui.Buttons;
using Common.Ui.Widgets;
using Orvex;
using SkiaSharp;

namespace Ui.Templates;

using static Nodes;
using Slider = Orvex.Slider;

partial class Parts
{
    /// <summary>
    /// Gap between a groove and the fill in it. The slider and Bar both use it, so a progress bar
    /// 24 high has a fill 18 high.
    /// </summary>
    private const float BarInset = 3;
    private const float SwitchWidth = 96;
    private const float SwitchHeight = 52;
    /// <summary>
    /// TabsRoom is 24 more than this, the gap below the tabs; change the two together.
    /// </summary>
    public const float TabsHeight = 76;

    /// <summary>What the tabs take of a screen, with the room below them.</summary>
    public const float TabsRoom = 100;

    /// <summary>
    /// Tab takes this off Corner.Row for the paper of the chosen face, so that its curve runs
    /// parallel to the groove's.
    /// </summary>
    private const float TabInset = 7;

    /// <summary>Heights are 12, 20, 24 and 36.</summary>
    public static Node ProgressBar(SKColor color, float height, out ProgressBar bar)
    {
        var node = Bar(color, height, out var fill).As(out bar);
        bar.SetUp(fill.rect);
        return node;
    }

    /// <summary>
    /// The declared type of the out variable picks the overload; `out var` would be ambiguous. This
    /// widget gets the rect of the whole bar and the fill component, the other one only the rect of
    /// the fill.
    /// </summary>
    public static Node ProgressBar(SKColor color, float height, out ProgressBarWidget bar)
    {
        var node = Bar(color, height, out var fill).As(out bar);
        bar.SetUp(node.rect, fill);
        return node;
    }

    /// <summary>Goes into a progress bar, over its fill.</summary>
    public static Node BarText(out Text text) => Text("", SmallNumber).At(Anchor.Center)
        .With<Text>(label => label.shadow = Colors.Ink.WithAlpha(.3f)).With<BarInk>().As(out text);

    /// <summary>`.As(out _switch)` binds what shows whether it is on, `.As(out _click)` the latch of its clicks.</summary>
    public static Node Switch() => Clickable(Box().With<SwitchBody>().With<Switch>().Size(SwitchWidth, SwitchHeight));

    public static Node Slider(float width)
    {
        // Also the diameter of the knob, so the knob is as high as the whole control.
        const float Height = 46;
        const float Groove = 18;
        // Both horizontal anchors lie on the left edge, so the fill has no width of its own until
        // the slider drives its rect.
        var fill = Box().With<BarFill>(fill => fill.color = Palette.honey.ToColor()).Anchor(0, 0, 0, 1);
        fill.rect.Stretch(BarInset, BarInset, 0, BarInset);
        var knob = Box().On(new CueBall()).Anchor(0, .5f, 0, .5f);
        knob.rect.sizeDelta = new(Height);
        // The knob's box is inset by half a knob, 23, at either end, while the groove runs the
        // full width. With a width of 300 the knob has 254 to travel, and at both ends it still
        // stays within the control.
        var node = Box(
                Box(fill).Style(Well).Anchor(0, .5f, 1, .5f).Height(Groove),
                Box(knob).Fill(Height / 2, 0, Height / 2, 0))
            .With<TouchArea>().Size(width, Height).As(out Slider slider);
        slider.fill = fill.rect;
        slider.handle = knob.rect;
        return node;
    }

    /// <summary>A groove with tabs, of which one is chosen; `.As(out _tabs)` binds the group that knows which.</summary>
    public static Node TabBar(params Node?[] tabs) => Row(tabs).On(new Hollow(Corner.Row)).Padding(TabInset).Spacing(Space.Small).Stretch().Height(TabsHeight);

    /// <param name="page">Is on while the tab is chosen.</param>
    public static Node Tab<T>(string icon, string key, out T toggle, Node? page = null) where T : BaseUiInputToggleController, new()
    {
        // The two faces lie on each other with the same icon, text and spacing, and differ only in
        // ink and paper, so the words keep their place when the choice changes.
        var node = Clickable(Stack(
            TabFace(icon, key, true).On(new Paper(Corner.Row - TabInset, false), true).As(out SceneObject chosen),
            TabFace(icon, key, false).As(out SceneObject other)).Stretch().With<TouchArea>()).Name(key).As(out toggle);
        // The first list is on while the tab is chosen, the second while it is not. Without a page
        // only the faces change places.
        toggle.SetUp(page == null ? [chosen] : [chosen, page.sceneObject], [other]);
        return node;
    }

    /// <summary>What one climbs: a level, a stage, the number of a club.</summary>
    public static Node Ball(SKColor color, float size, out Text number)
        => Stack(Text("", TextStyle.Ball(size, 2)).Style(Centered).As(out number)).On(new BallMark(color), true).Size(size, size);

    /// <summary>A price on a small tag; what is to be clicked is a button to pay.</summary>
    public static Node Price(params Node?[] content) => Tag(Palette.honey, content)
        .With<Surface>(surface => surface.ink = Palette.honeyInk.ToColor());

    public static Node Tag(SKColor color, params Node?[] content)
        => Row(content).On(new Ribbon(color, Corner.Price)).Padding(Space.Row, 0).Spacing(Space.Small).Height(48);

    /// <summary>For the player to write in.</summary>
    public static Node Field(string placeholderKey, int lines = 1)
    {
        var caret = Box().Anchor(0, .5f, 0, .5f).With<Image>(line => line.color = Palette.honey.ToColor());
        caret.rect.sizeDelta = new(3, 34);
        // The selection mark comes first, to lie under the text, and the caret last. The mask cuts
        // off text that runs past the inner box. `lines` should be at least 1: one line gives a
        // height of 72, and each further one adds a line height of Strong.
        var node = Box(Box(
                    Box().Fill().As(out ShapeGraphic mark),
                    Text("", Strong).Fill().As(out Text label),
                    Text(placeholderKey, Body).Fill().As(out Text placeholder),
                    caret)
                .Fill(Space.Cards, lines > 1 ? Space.Row : 0, Space.Cards, lines > 1 ? Space.Row : 0).With<Mask>())
            .Style(Well).Height(72 + (lines - 1) * Strong.size * Strong.line).As(out TextInput input);
        placeholder.alignment = lines > 1 ? Anchor.TopLeft : Anchor.Left;
        mark.color = Palette.honey.ToColor().WithAlpha(.5f);
        // Text lets a label that does not wrap shrink. What the player writes keeps its size
        // instead, and in a field of one line it runs on under the mask.
        label.shrinks = false;
        label.wraps = lines > 1;
        input.label = label;
        input.placeholder = placeholder.sceneObject;
        input.caret = caret.sceneObject.GetComponent<Graphic>();
        input.selectionMark = mark;
        return node;
    }

    /// <summary>
    /// An empty icon name gives a null child, which stands for no icon. The outer Ink has the last
    /// word over the ink that Text sets, so the face that is not chosen is the quiet one.
    /// </summary>
    private static Node TabFace(string icon, string key, bool isChosen)
        => Row(icon.Length == 0 ? null : Icon(icon, 46), Ink(Text(key, Strong), !isChosen)).Padding(Space.Cards, 0).Spacing(Space.Snug);

    private static Node Bar(SKColor color, float height, out BarFill fill)
    {
        var node = Box(Box(
                Box().Anchor(0, 0, 0, 1).Pivot(0, .5f).As(out fill))
            .Fill(BarInset)).Style(Well).Height(height);
        fill.color = color.ToColor();
        // The anchors meet at the left edge and span the height, so a size delta of zero means
        // full height and no width: the bar starts empty.
        fill.rect.sizeDelta = default;
        return node;
    }
}
