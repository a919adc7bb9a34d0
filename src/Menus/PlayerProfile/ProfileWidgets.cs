using System.Globalization;
using Art.Theme;
using Common.Localization;
using Common.Ui.Buttons;
using Orvex;
using TextFormatting;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.PlayerProfile;

public sealed class PlayerStatsWidget : KelvoBehavior
{
    private Text _softCurrencyEarnedText;
    private Text _totalGamesText;
    private Text _winPercentageText;
    private Text _highestWinStreakText;
    private Text _ballsPottedText;
    private Text _clearTablesText;

    public void SetContext(Context stats)
    {
        _softCurrencyEarnedText.text = NumberHelpers.FormatWithSpaceSeparator(stats.softCurrencyEarned);
        _totalGamesText.text = NumberHelpers.FormatWithSpaceSeparator(stats.totalMatches);
        _winPercentageText.text = (stats.wonMatches == 0 ? 0 : (float)stats.wonMatches / stats.totalMatches)
            .ToString("#0%", new NumberFormatInfo { PercentSymbol = Texts.percentSign });
        _highestWinStreakText.text = NumberHelpers.FormatWithSpaceSeparator(stats.highestWinStreak);
        _ballsPottedText.text = NumberHelpers.FormatWithSpaceSeparator(stats.ballsPotted);
        _clearTablesText.text = NumberHelpers.FormatWithSpaceSeparator(stats.clearTables);
    }

    protected override Node Build() => Column(
            Tiles(
                Tile("cue oak", "StatsMatches", out _totalGamesText),
                Tile("crown", "StatsWon", out _winPercentageText),
                Tile("energy", "StatsStreak", out _highestWinStreakText)),
            Tiles(
                Tile("coins 2", "StatsChips", out _softCurrencyEarnedText),
                Tile("balls", "StatsBalls", out _ballsPottedText),
                Tile("star", "StatsClearTables", out _clearTablesText)))
        .Stretch().Spacing(Space.Row);

    private static Node Tiles(params Node[] tiles) => Row(tiles).Stretch().Spacing(Space.Row);

    private static Node Tile(string icon, string key, out Text number) =>
        Row(Icon(icon, 64), Column(Text("", RowNumber).As(out number), Text(key, Small)).Stretch().Width(0).Flex())
            .Style(Well).Padding(Space.Row).Spacing(Space.Snug).Size(0, 116).Flex();

    public sealed record Context(long softCurrencyEarned, int totalMatches, int wonMatches, int highestWinStreak, int ballsPotted, int clearTables);
}

/// <summary>Whether a sign-in leads back to this account, and the buttons that link one.</summary>
public sealed class AccountSecurityWidget : KelvoBehavior
{
    private Surface _background;
    private SceneObject _protectedTextGo;
    private SceneObject _unprotectedTextGo;
    private SceneObject _signInExpiredTextGo;
    private UiInputClickRegistrator _facebookClickRegistrator;
    private UiInputClickRegistrator _signInWithAppleClickRegistrator;

    [Flags]
    public enum ExternalAccounts { None = 0, Facebook = 1, SignInWithApple = 2 }

    public IClickRegistrator facebookClickRegistrator => _facebookClickRegistrator;
    public IClickRegistrator signInWithAppleClickRegistrator => _signInWithAppleClickRegistrator;

    public void Refresh(ExternalAccounts attached, ExternalAccounts available)
    {
        var offered = available & ~attached;
        sceneObject.SetActive((attached | available) != ExternalAccounts.None);
        _protectedTextGo.SetActive(attached != ExternalAccounts.None);
        _unprotectedTextGo.SetActive(attached == ExternalAccounts.None);
        _background.enabled = attached == ExternalAccounts.None;
        _facebookClickRegistrator.sceneObject.SetActive(offered.HasFlag(ExternalAccounts.Facebook));
        _signInWithAppleClickRegistrator.sceneObject.SetActive(offered.HasFlag(ExternalAccounts.SignInWithApple));
    }

    public void SetSignInExpiredTextActive(bool isActive) => _signInExpiredTextGo.SetActive(isActive);

    protected override Node Build() => Row(
            Column(
                Row(Check(), Text("ProfileLinked", Body).Width(0).Flex()).Spacing(Space.Row).As(out _protectedTextGo),
                Row(Icon("key", 56), Text("ProfileNotLinked", Body).Width(0).Flex()).Spacing(Space.Row).As(out _unprotectedTextGo),
                Row(Text("ProfileSignInExpired", Body).Style(Warning).Width(0).Flex()).Padding(56 + Space.Row, 0, 0, 0).As(out _signInExpiredTextGo)).Stretch().Width(0).Flex(),
            Button(Other, "ProfileLink").As(out _facebookClickRegistrator),
            Button(Other, "ProfileLinkDevice", Icon("devices", 44)).As(out _signInWithAppleClickRegistrator))
        .Style(Well).Padding(Space.Cards, 0).Spacing(Space.Row).Height(116).As(out _background);
}
