/*
 * Turns a shape the size of a club card into a wide banner, with the club's logo at the left and
 * its cues at the right. Prepare fills it and leaves it narrow, with the cues hidden. The caller
 * then plays the expansion and calls ShowCuesPage after it. The logo is a widget of its own,
 * loaded by club index.
 */
using Art.Clubs;
using Art.Theme;
using Client.Ui.Equipment;
using Client.Ui.Goods;
using Client.Ui.Views.Clubs;
using Client.Ui.Views.Equipment;
using Client.UI.Widgets;
using Common.DataTypes;
using Orvex;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Orvex.Utilities.Transform;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Clubs;

/// <summary>A card that widens into the club's banner, with the cues that can be won there.</summary>
[Original("Prefabs/Widgets/Clubs/ClubUnlockingWidget")]
public sealed class ClubUnlockingWidget : KelvoBehavior, IExample
{
    /// <summary>
    /// The banner's final width. The root has it from the start; only the sheet inside is drawn
    /// narrower until the clip has run.
    /// </summary>
    private const float Width = 1640;
    /// <summary>
    /// The strip at the left that is kept for the logo; the panel and the cues page both begin
    /// where it ends.
    /// </summary>
    private const float LogoWidth = 520;
    private const float CueScale = 2.2f;

    private RectTransform _cueInfosAnchor;
    private CueInfoToolTipContainer _cueInfoPrefab;
    private RectTransform _logoAnchor;
    private SafeAnimationController _animationController;
    private SceneObject _cuesPage;
    private ClubBackgroundGradientWidget _clubBackgroundGradientWidget;
    private Graphic _panel;

    /// <summary>
    /// In the order of the context's clubCues, so the container at an index shows the cue at the
    /// same index.
    /// </summary>
    public IReadOnlyList<CueInfoToolTipContainer> cuesContainers { get; private set; } = [];

    public void Prepare(Context context)
    {
        // The logo is instantiated anew each time, so without this a second Prepare would lay one
        // logo over another.
        Clean();
        engine.resources.Load<ClubLogoWidget>(PrefabPaths.GetClubLogoWidgetFullPath(context.club.clubIndex))!.Instantiate(_logoAnchor);
        cuesContainers = _cueInfosAnchor.ResizeGrid(_cueInfoPrefab, context.clubCues.Length, (card, index) => card.Prepare(context.clubCues[index]));
        _clubBackgroundGradientWidget.Prepare(context.club);
        _panel.color = context.club.panelColor;
        // The page is laid out for the full width and would stick out of the narrow banner, so it
        // stays off until ShowCuesPage.
        _cuesPage.SetActive(false);
        _animationController.SetNormalizedTimeWithStop(0);
    }

    public void Clean()
    {
        _logoAnchor.DestroyChildren();
        _cueInfosAnchor.DestroyChildren();
    }

    public IAsyncOperation PlayExpandAnimation() => _animationController.Play();

    public void ShowCuesPage() => _cuesPage.SetActive(true);

    public void ShowExample()
    {
        Prepare(new Context { club = ClubExamples.CreateContext(1).club, clubCues = [.. Enum.GetValues<CueRarity>().Skip(2).Select(GoodExamples.Cue)] });
        _animationController.SetNormalizedTimeWithStop(1);
        ShowCuesPage();
    }

    protected override Node Build()
    {
        // A template that Prepare copies once for each cue; it is not placed in the tree below.
        Original(static () => new CueInfoToolTipContainer(CueScale), out _cueInfoPrefab);
        var banner = Sheet(Corner.LargeCard).Fill().As(out _clubBackgroundGradientWidget);
        var panel = Sheet(Corner.Row).Add(Rays(Palette.cream.Fade(.3f), 1500).At(Anchor.Center)).Rounded(Corner.Row)
            .Fill(LogoWidth, Space.Row, Space.Row, Space.Row).As(out _panel);
        var logo = Box().At(Anchor.Center).As(out _logoAnchor);
        var root = Box(banner, panel, logo,
                Row(
                        Column(Text("ClubCuesTitle", Display).Style(Wrapped), Text("ClubCuesText", Message).With<Inked>(ink => ink.isQuiet = false))
                            .Spacing(Space.Cards).Stretch().Width(0).Flex(),
                        Row().Spacing(Space.Cards).As(out _cueInfosAnchor))
                    .Spacing(Space.Margin).Padding(Space.Wide).Fill(LogoWidth, 0, Space.Row).With<Popping>().As(out _cuesPage))
            .Size(Width, MatchEntryCard.Height).As(out _animationController);
        // The banner's side insets shrink to 0, starting where 1640 less both insets is a card's
        // width. Over the same time the logo moves to (520 - 1640) / 2 = -560, the middle of a
        // strip from -820 to -300. The panel fades in from .4, when both are nearly in place.
        _animationController.Clip(.6f)
            .Track(value => banner.rect.Stretch(value, 0, value, 0), (Width - MatchEntryCard.Width) / 2, 0, 0, .45f)
            .Track(value => logo.rect.anchoredPosition = new(value, 0), 0, (LogoWidth - Width) / 2, 0, .45f)
            .Track(value => panel.alpha = value, 0, 1, .4f);
        return root;

        // white, to be tinted; clicks go through it to the menu's own
        static Node Sheet(float corner) => Image(new Glass(corner, 1).ToSprite()).With<Image>(image => image.raycastTarget = false);
    }

    public sealed class Context
    {
        public required Club club;
        public required Cue[] clubCues;
    }
}

/// <summary>
/// The index counts from 0 but the text keys from 1, so club 0 is named by "ClubName1". The logo's
/// image takes no clicks, like the banner's sheets.
/// </summary>
[Original(PrefabPaths.ClubLogo, ClubLook.Count)]
public sealed class ClubLogoWidget(int clubIndex) : KelvoBehavior
{
    protected override Node Build() => Column(
        Image(ClubLook.Of(clubIndex).logo.ToSprite()).Size(380, 380).With<Image>(image => image.raycastTarget = false),
        Text("ClubWelcome", Strong),
        Text($"ClubName{clubIndex + 1}", Title)).At(Anchor.Center);
}
