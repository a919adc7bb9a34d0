/*
 * Draws a banner or an event's card from a PosterLook. PosterWidget owns the parts and Fill, while
 * a subclass lays them out in Build through Ground, Thing, Heading, Status, Countdown and
 * FreeMark, which create the nodes and keep them in the fields. Fill writes to these fields
 * without a check, so Build must have used each helper before the first Fill. PromotionWidget is
 * the lobby's layout, with its own ground.
 */
using Art.Theme;
using Client.Ui.Views;
using Common.Localization;
using Orvex;
using SkiaSharp;
using Ui.Templates;
using static Client.Ui.MainMenu.LobbyParts;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Promotions;

/// <summary>What stands on a banner or an event's card.</summary>
/// <param name="icon">Empty where the background shows the thing.</param>
/// <param name="status">A line of words for a state: free, locked, waiting.</param>
public sealed record PosterLook(SKColor color, string icon, string titleKey, string status = "")
{
    /// <summary>In place of the plain colour.</summary>
    public Sprite? background { get; init; }
    /// <summary>
    /// Null where nothing runs out; Fill hands it to the timer as it is, null included.
    /// </summary>
    public IDynamicDataProvider<TimeSpan>? timeLeft { get; init; }
    public int count { get; init; }

    /// <summary>Something can be had for nothing.</summary>
    public bool isFree { get; init; }
    public bool isLocked { get; init; }
}

/// <summary>A coloured ground with a thing, its name and its state.</summary>
public abstract class PosterWidget : KelvoBehavior
{
    private Surface _ground;
    private Image _backgroundImage;
    private Image _iconImage;
    private SceneObject _lock;
    private Text _titleText;
    private Text _statusText;
    private SceneObject _freeMark;
    private TimerWidget _timer;
    private CounterBadgeWidget _counterBadge;

    /// <summary>
    /// The same widget is filled again for the next look, so each part is set both ways here; one
    /// left out would keep the state of the previous look.
    /// </summary>
    public void Fill(PosterLook look)
    {
        _ground.picture = CreateGround(look.color, rays: look.isFree);
        _backgroundImage.sprite = look.background;
        _backgroundImage.sceneObject.SetActive(look.background != null);
        // Looked up even when the icon is empty; the next line then turns off the image alone, not
        // its object.
        _iconImage.sprite = Art.Icons.Icons.Sprite(look.icon);
        _iconImage.enabled = look.icon.Length > 0;
        _lock.SetActive(look.isLocked);
        // The title is a key and is translated here, while the status below arrives as finished
        // words.
        _titleText.text = Texts.Get(look.titleKey);
        _statusText.text = look.status;
        _statusText.sceneObject.SetActive(look.status.Length > 0);
        _freeMark.SetActive(look.isFree);
        _counterBadge.SetBadge(new() { primaryNotificationsCount = look.count });
        _timer.Show(look.timeLeft);
    }

    protected abstract Poster CreateGround(SKColor color, bool rays);

    /// <summary>
    /// The offer colour without rays only stands in until Fill draws the look's own ground. The
    /// badge comes last and outside the rounded box, apart from the background that the box holds.
    /// </summary>
    protected Node Ground(params Node?[] content) => Box(
        Box(Box().Fill().As(out _backgroundImage)).Fill().Rounded(Corner.Card),
        Group(content),
        New(out _counterBadge)).On(CreateGround(Palette.offer, false)).As(out _ground);

    /// <summary>
    /// The lock takes two fifths of the size, so a thing of 148 gets a lock of 59.2. The gift is
    /// replaced by Fill.
    /// </summary>
    protected Node Thing(float size) => Stack(
        Icon("gift", size).As(out _iconImage),
        Icon("lock", size * .4f).At(Anchor.BottomRight).As(out _lock));

    protected Node Heading(TextStyle style) => Text("", style).As(out _titleText);

    protected Node Status(TextStyle style) => Text("", style).As(out _statusText);

    protected Node Countdown(TextStyle style) => New(() => new TimerWidget(style), out _timer);

    protected Node FreeMark() => Tag(Palette.fern, Text("FreePrice", SmallNumber)).Height(40).As(out _freeMark);
}

/// <summary>A banner of the lobby.</summary>
public sealed class PromotionWidget : PosterWidget
{
    protected override Poster CreateGround(SKColor color, bool rays) => new(color, .7f, .3f, rays);

    protected override Node Build() => Ground(
        Thing(148).At(Anchor.TopRight, -Space.Cards, -Space.Snug),
        Column(Heading(PosterHeading), Status(Small), Row(FreeMark(), Countdown(SmallNumber)).Spacing(Space.Snug))
            .Align(Anchor.BottomLeft).Spacing(Space.Tiny).Fill(Space.Cards, 0, Space.Row, Space.Row + Space.Tiny))
        .Size(PosterWidth, PosterHeight);
}
