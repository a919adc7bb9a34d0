using Art.Icons;
using Art.Theme;
using Client.Ui.Views.Leagues;
using Client.Ui.Views.Leagues.Perks;
using Orvex;
using Ui.Templates;
using static Orvex.Nodes;

namespace Client.Ui.Leagues;

/// <summary>All of a league's colours follow from the two of its shield.</summary>
public sealed record LeagueLook(
    string nameLocalizationKey, SceneObject badgeBasePrefab, SceneObject badgeSpecialPrefab, Gradient headerBackgroundGradient, Gradient nameTextGradient,
    Gradient leagueInfoBackgroundGradient, Color leagueBottomColor, Color leagueBottomTextColor)
{
    /// <summary>Lowest first.</summary>
    public static LeagueLook[] CreateAll() =>
    [
        Of("LeagueBronze", Shield.bronze), Of("LeagueSilver", Shield.silver), Of("LeagueGold", Shield.gold),
        Of("LeaguePlatinum", Shield.platinum), Of("LeagueDiamond", Shield.diamond), Of("LeagueMaster", Shield.master)
    ];

    public static LeagueLook CreateTutorial() => Of("LeagueBeginners", Shield.beginners);

    public static LeagueLook Of(string nameKey, Shield shield)
    {
        var field = Oklch.From(shield.field);
        return new(
            nameKey, Prefab(shield with { holdsNumber = true }), Prefab(shield), new(Tone(36), Tone(46)),
            new(shield.rim.Mix(Palette.cream, .25f).ToColor(), Color.White), new(Tone(30), Tone(44)), Tone(28), Palette.cream.ToColor().WithAlpha(.74f));

        Color Tone(float lightness) => (field with { lightness = lightness, chroma = Math.Min(field.chroma, .085f) }).ToColor().ToColor();
    }

    public LeagueInfoView ToView(string leagueName, BasePerkView[]? perks) => new()
    {
        leagueName = leagueName,
        leagueBadgeBasePrefab = badgeBasePrefab,
        leagueBadgeSpecialPrefab = badgeSpecialPrefab,
        leagueHeaderBackgroundGradient = headerBackgroundGradient,
        leagueNameTextGradient = nameTextGradient,
        leagueInfoBackgroundGradient = leagueInfoBackgroundGradient,
        leagueBottomColor = leagueBottomColor,
        leagueBottomTextColor = leagueBottomTextColor,
        perks = perks
    };

    private static SceneObject Prefab(Shield shield)
    {
        Original(() => Image(shield.ToSprite()).Fill(), out Image image);
        return image.sceneObject;
    }
}
