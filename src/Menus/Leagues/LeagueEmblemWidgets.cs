using Art.Theme;
using Client.Ui.Views.Leagues;
using Common.Ui.TextLocalization;
using Orvex;
using Quarn;
using QuarnMobile.Orvex.Utilities.Transform;
using SkiaSharp;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Leagues;

/// <summary>A league's shield. Give it a size.</summary>
public sealed class LeagueBadgeWidget : KelvoBehavior
{
    /// <param name="basePrefab">By itself it stands behind a level.</param>
    /// <param name="specialPrefab">Goes onto the base.</param>
    public void Fill(SceneObject basePrefab, SceneObject specialPrefab)
    {
        rect.DestroyChildren();
        specialPrefab.Instantiate(basePrefab.Instantiate(rect).transform);
    }

    public void Fill(LeagueInfoView league) => Fill(league.leagueBadgeBasePrefab, league.leagueBadgeSpecialPrefab);

    protected override Node Build() => Box();
}

/// <summary>A league's name in its metal; for dark ground.</summary>
public sealed class LeagueNameWidget(TextStyle style) : KelvoBehavior
{
    private TextLocalization _leagueNameText;
    private VertexGradient _gradient;

    public void Fill(LeagueInfoView league)
    {
        _leagueNameText.Format(league.leagueName);
        _gradient.SetGradient(league.leagueNameTextGradient, horizontal: false);
    }

    protected override Node Build() => Pattern("LeagueName", style, out _leagueNameText).As(out _gradient);
}

/// <summary>The heading of a league in the list of the board.</summary>
public sealed class LeagueTypeWidget : KelvoBehavior
{
    public const float Height = 112;
    private const float BottomHeight = 40;

    private VertexGradient _headerGradient;
    private LeagueBadgeWidget _badge;
    private Text _leagueNameText;
    private VertexGradient _leagueNameGradient;
    private LeaguePerksWidget _leaguePerksWidget;
    private Surface _bottomWidget;

    /// <param name="needShowBottomInfo">The names of the columns, for the league whose rows follow.</param>
    public void Fill(LeagueInfoView league, bool needShowBottomInfo)
    {
        _headerGradient.SetGradient(league.leagueHeaderBackgroundGradient, horizontal: false);
        _badge.Fill(league);
        _badge.rect.localScale = new(needShowBottomInfo ? 1.2f : 1);
        _leagueNameText.text = league.leagueName;
        _leagueNameGradient.SetGradient(league.leagueNameTextGradient, horizontal: false);
        _leaguePerksWidget.Fill(league.perks);
        _bottomWidget.sceneObject.SetActive(needShowBottomInfo);
        _bottomWidget.ink = league.leagueBottomTextColor;
        _bottomWidget.Change(new Ribbon((SKColor)league.leagueBottomColor), isPaper: false);
    }

    // its plates overlap, or the rows that scroll away behind it show between them
    protected override Node Build() => Column(
        Row(Box().Fill().On(new Ribbon(SKColors.White, Corner.Row)).As(out _headerGradient),
                New(out _badge).Size(80, 80), Text("", CardTitle).As(out _leagueNameText).As(out _leagueNameGradient), Spacer(), New(out _leaguePerksWidget))
            .Padding(Space.Padding, 0).Spacing(Space.Cards).Height(Height),
        LeagueMemberWidget.Columns().Height(BottomHeight).As(out _bottomWidget)).Stretch().Spacing(-2).Width(LeagueMemberWidget.Width);
}

/// <summary>The headings of some leagues, one below the other.</summary>
public sealed class LeaguesZoneWidget : KelvoBehavior
{
    private LeagueTypeWidget _leagueTypeWidgetPrefab;

    /// <summary>The last of them, if the player's rows follow it.</summary>
    public LeagueTypeWidget? currentLeagueTypeWidget { get; private set; }

    public void Prepare(LeagueInfoView[] leagues, bool endsWithCurrent)
    {
        sceneObject.SetActive(leagues.Length > 0);
        var headings = rect.ResizeGrid(_leagueTypeWidgetPrefab, leagues.Length, (heading, i) => heading.Fill(leagues[i], endsWithCurrent && i == leagues.Length - 1));
        currentLeagueTypeWidget = endsWithCurrent ? headings.LastOrDefault() : null;
    }

    protected override Node Build()
    {
        Original(out _leagueTypeWidgetPrefab);
        return Column().Spacing(Space.Small);
    }
}
