/*
 * Gathers the name, badges, colours and perks that present a league. The gradients and colours are
 * set per league, so they travel with it.
 */
using Client.Ui.Views.Leagues.Perks;
using Orvex;

namespace Client.Ui.Views.Leagues;

public class LeagueInfoView
{
    public string leagueName;
    public RectTransform leagueBadgeBasePrefab;
    public RectTransform leagueBadgeSpecialPrefab;
    public Gradient leagueHeaderBackgroundGradient;
    public Gradient leagueNameTextGradient;
    public Gradient leagueInfoBackgroundGradient;
    public Color leagueBottomColor;
    public Color leagueBottomTextColor;
    public BasePerkView[] perks;
}
