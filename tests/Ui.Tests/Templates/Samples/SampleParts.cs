/*
 * Lays out a sheet of the theme's parts in two columns for the look test. Widgets whose state is
 * set after building go through Bar, On or Half, which queue an action while Build runs;
 * ShowExample then runs the queue. Texts that are handed out by a part are filled at once through
 * Filled. The first tab is chosen separately, when the behaviour starts.
 */
using Art.Theme;
using Common.Ui.Widgets;
using Orvex;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;
using static Ui.Tests.Templates.Samples.SampleWidgets;

namespace Ui.Tests.Templates.Samples;

using Slider = global::Orvex.Slider;

/// <summary>One of each part.</summary>
public sealed class SampleParts : KelvoBehavior, IExample
{
    /// <summary>
    /// Filled as a side effect of Build, so ShowExample does nothing if it is called earlier. The
    /// actions only set fixed values, so running them again sets the same ones.
    /// </summary>
    private readonly List<Action> _examples = [];
    private SampleTabs _tabs = null!;

    public void ShowExample() => _examples.ForEach(show => show());

    /// <summary>
    /// The tab bar must hold at least one tab, as the first is taken by index.
    /// </summary>
    protected override void OnStarted() => _tabs.Prepare(_tabs.toggleControllers[0]);

    /// <summary>
    /// Arguments are evaluated from left to right, so in On(Switch().As(out Switch on), on) the
    /// switch is assigned before it is passed on; Half relies on the same order. The nine buttons
    /// fill three columns of three. A Pay button with an empty caption shows its price in place of
    /// words. The tabs themselves are discarded, because the group in _tabs gives access to them.
    /// </summary>
    protected override Node Build() => Box(
        Row(
            Column(
                Part("Buttons",
                    Grid(210, 70, 3,
                        Button(Start, "Play"), Button(Receive, "Claim"), Button(Pay, "", Amount("gem", "120", ButtonNumber)),
                        Button(Other, "Details"), Button(Quiet, "Not now"), Button(OnDark, "Skip all"),
                        Button(Danger, "Leave"), Off(Button(Start, "Play")), Off(Button(Pay, "", Amount("gem", "120", ButtonNumber))))
                    .Spacing(Space.Row),
                    Row(BigButton(Start, "Play").Width(380), Button(Receive, "Claim").Width(200), SmallButton(Pay, "$4.99").Width(160))
                        .Spacing(Space.Row)),
                Part("Round",
                    Row(RoundButton(Other, "close"), RoundButton(OnDark, "back"), RoundButton(Receive, "plus", 48), RoundButton(OnDark, "info", 52))
                        .Spacing(Space.Row)),
                Part("Tabs",
                    TabBar(
                        Tab("gem", "Currency", out SampleTab _), Tab("cue", "Cues", out SampleTab _).Add(News("2")),
                        Tab("chest", "Chests", out SampleTab _)).As(out _tabs)),
                Part("Bars",
                    Bar(Palette.azure, 36, .5f), Bar(Palette.honey, 24, .35f), Bar(Palette.fern, 12, .8f)))
            .Align(Anchor.TopLeft).Spacing(Space.Cards),
            Column(
                Part("Badges, marks, ribbons",
                    Row(
                        Level(Palette.Ball(1), 64, "1"), Level(Palette.Ball(4), 64, "12"), Level(Palette.azure, 64, "24"),
                        Box(Icon("mail", 64).Fill(), News("24")).Size(64, 64),
                        Box(Icon("gift", 64).Fill(), News("4", false)).Size(64, 64))
                    .Spacing(Space.Cards)),
                Part("Prices and times",
                    Row(Amount("coin", "12 450", Number), Amount("gem", "348", Number), Time("2d 14h")).Spacing(Space.Padding),
                    Row(Price(Text("$4.99", SmallNumber)), Price(Amount("gem", "45", SmallNumber)), Count("coin", "12 450")).Spacing(Space.Row)),
                Part("Switch and slider",
                    Row(On(Switch().As(out Switch on), on), Switch(), Half(Slider(330).As(out Slider slider), slider)).Spacing(Space.Padding)),
                Part("Avatar, frame, level",
                    Row(
                        Face("fox", Palette.sand, "24"), Face("bear", Palette.honey, "7"), Face("panda", Palette.Of(Rarity.Epic), "50"))
                    .Spacing(Space.Cards)),
                Part("Text field",
                    Field("Your name").Width(540)),
                Part("Tool tip",
                    ToolTip("Club points", "Win in this club to fill the bar and earn its avatar.").Width(380)))
            .Align(Anchor.TopLeft).Spacing(Space.Cards))
        .Align(Anchor.TopLeft).Spacing(Space.Margin).Fill(Space.Margin)).Fill().On(new Room());

    private static Node Part(string name, params Node[] content)
        => Column(Text(name, Small), Group(content)).Align(Anchor.TopLeft).Spacing(Space.Snug);

    /// <summary>
    /// The face is switched off while the tree is built, so this needs no queued action.
    /// </summary>
    private static Node Off(Node button) => button.With<ButtonFace>(face => face.isOff = true);

    /// <summary>
    /// Badge assigns the text before Filled receives it, since the node is the first argument. The
    /// helpers below that call Filled lean on the same order, so the node must stay in front.
    /// </summary>
    private static Node News(string count, bool isNeeded = true) => Filled(Badge(out var text, isNeeded), text, count);

    private static Node Level(SkiaSharp.SKColor color, float size, string number) => Filled(Ball(color, size, out var text), text, number);

    private static Node Time(string time) => Filled(Timer(out var text, RowNumber), text, time);

    /// <summary>
    /// The click on the plus button is dropped, as the sheet is only looked at.
    /// </summary>
    private static Node Count(string icon, string amount) => Filled(Counter(icon, out var text, out _), text, amount);

    private static Node Face(string animal, SkiaSharp.SKColor worth, string level)
    {
        // The level goes in as a further part of the avatar, beside the masked picture and not
        // inside it, so the round mask doesn't cut it.
        var node = Avatar(110, out var picture, worth, Level(Palette.azure, 46, level).At(Anchor.BottomRight, 8, -4));
        // The sprite is painted by a callback that draws the animal into whatever rect it is
        // given.
        picture.sprite = new Sprite(new(100), (canvas, rect, _) => Art.Avatars.Avatars.Draw(canvas, animal, rect));
        return node;
    }

    /// <summary>
    /// Returns the node it was given, so a text can be set in the middle of a nested layout.
    /// </summary>
    private static Node Filled(Node node, Text text, string value)
    {
        text.text = value;
        return node;
    }

    private Node Bar(SkiaSharp.SKColor color, float height, float value)
    {
        var node = ProgressBar(color, height, out ProgressBar bar).Width(420);
        // The action captures this bar and value, so each bar on the sheet gets its own share when
        // the queue runs.
        _examples.Add(() => bar.Set(value));
        return node;
    }

    private Node On(Node node, Switch control)
    {
        _examples.Add(() => control.isOn = true);
        return node;
    }

    /// <summary>
    /// Queues the value .6 for the slider and passes the node through unchanged.
    /// </summary>
    private Node Half(Node node, Slider slider)
    {
        _examples.Add(() => slider.value = .6f);
        return node;
    }
}
