using Art.Theme;
using Client.Ui.Base;
using Client.Ui.Goods;
using Client.Ui.Views.AccountProgress;
using Common.Core.Pool8.UI;
using Common.Ui.Buttons;
using Common.Ui.Views;
using Orvex;
using QuarnMobile.Ui.MenuSystem;
using TextFormatting;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.ExternalAuthorization;

/// <summary>The account that the player signs in with has a profile already: one of the two goes on.</summary>
[Original("Prefabs/Menus/ExternalUserAlreadyAttachedMenu")]
public sealed class ExternalUserAlreadyAttachedMenu : ClosableMenu, IMenu<ExternalUserAlreadyAttachedMenu.Context>
{
    private UiInputClickRegistrator _cancelClickRegistrator;
    private UiInputClickRegistrator _selectClickRegistrator;
    private ButtonFace _selectFace;
    private UiInputClickRegistrator _supportClickRegistrator;
    private AuthorizationPlayerProfileWidget _currentProfileWidget;
    private AuthorizationPlayerProfileWidget _oldProfileWidget;

    public enum Profile
    {
        Current,
        Old,
    }

    public IClickRegistrator cancelClickRegistrator => _cancelClickRegistrator;
    public IClickRegistrator selectClickRegistrator => _selectClickRegistrator;
    public IClickRegistrator supportClickRegistrator => _supportClickRegistrator;
    public IClickRegistrator currentProfileClickRegistrator => _currentProfileWidget.clickRegistrator;
    public IClickRegistrator oldProfileClickRegistrator => _oldProfileWidget.clickRegistrator;

    public void Prepare(Context context)
    {
        _currentProfileWidget.SetPlayerProfile(context.currentPlayerProfile);
        _oldProfileWidget.SetPlayerProfile(context.oldPlayerProfile);
        SetSelectedProfile(context.selectedProfile);
    }

    public void SetSelectedProfile(Profile profile)
    {
        _currentProfileWidget.SetSelected(profile == Profile.Current);
        _oldProfileWidget.SetSelected(profile == Profile.Old);
        _selectFace.isOff = profile == Profile.Current;
    }

    public override void ShowExample()
    {
        Prepare(new Context(
            new("Marlowe", false, new() { avatarProvider = GoodExamples.Avatar("fox") }, 20, 3, 540, 10, new() { experience = 60, maxExperience = 100 }),
            new("Ottoline", true, new() { avatarProvider = GoodExamples.Avatar("cat") }, 1302, 214, 12450, 348,
                new() { levelIndex = 11, experience = 4000, minExperience = 3850, maxExperience = 4500 }),
            Profile.Old));
        base.ShowExample();
    }

    protected override Node Build() => Dialog(1240,
        Text("TwoProfilesTitle", DialogTitle),
        Text("TwoProfilesText", Message),
        Row(
            New(static () => new AuthorizationPlayerProfileWidget("TwoProfilesCurrent"), out _currentProfileWidget).Width(0).Flex(),
            New(static () => new AuthorizationPlayerProfileWidget("TwoProfilesOld"), out _oldProfileWidget).Width(0).Flex()).Spacing(Space.Cards).Flex(),
        Buttons(
            Button(Quiet, "TwoProfilesSupport").As(out _supportClickRegistrator),
            Button(Quiet, "TwoProfilesCancel").As(out _cancelClickRegistrator),
            Button(Start, "TwoProfilesSelect").As(out _selectClickRegistrator).As(out _selectFace)));

    public sealed record Context(Context.PlayerProfile currentPlayerProfile, Context.PlayerProfile oldPlayerProfile, Profile selectedProfile)
    {
        public sealed record PlayerProfile(
            string nickname, bool nicknameIsGolden, ProfileAvatarView avatar, int totalClubPoints, int matchesCount,
            long softCurrencyAmount, long hardCurrencyAmount, AccountProgressView accountProgress);
    }
}

public sealed class AuthorizationPlayerProfileWidget(string captionKey) : KelvoBehavior
{
    private const float LevelSize = 60;

    private PlayerNameWidget _playerNameWidget;
    private ProfileAvatarWidget _avatarWidget;
    private Text _totalClubPoints;
    private Text _matchesCount;
    private Text _softCurrencyAmount;
    private Text _hardCurrencyAmount;
    private Surface _ground;
    private SceneObject _selectFrame;
    private UiInputClickRegistrator _clickRegistrator;
    private AccountProgressLevelWidget _accountProgressLevelWidget;
    private AccountProgressExperienceWidget _accountProgressExperienceWidget;

    public IClickRegistrator clickRegistrator => _clickRegistrator;

    public void SetPlayerProfile(ExternalUserAlreadyAttachedMenu.Context.PlayerProfile profile)
    {
        _playerNameWidget.SetText(profile.nickname, profile.nicknameIsGolden);
        _avatarWidget.Prepare(profile.avatar);
        _totalClubPoints.text = NumberHelpers.FormatWithSpaceSeparator(profile.totalClubPoints);
        _matchesCount.text = NumberHelpers.FormatWithSpaceSeparator(profile.matchesCount);
        _softCurrencyAmount.text = NumberHelpers.FormatWithSpaceSeparator(profile.softCurrencyAmount);
        _hardCurrencyAmount.text = NumberHelpers.FormatWithSpaceSeparator(profile.hardCurrencyAmount);
        _accountProgressLevelWidget.Prepare(profile.accountProgress.levelIndex, null);
        _accountProgressExperienceWidget.SetExperience(profile.accountProgress);
    }

    public void SetSelected(bool isSelected)
    {
        _selectFrame.SetActive(isSelected);
        _ground.picture = new Art.Theme.Panel { color = isSelected ? Palette.fern.Darker(14) : Palette.lift };
    }

    protected override Node Build() => Clickable(Panel(
            Row(
                New(out _avatarWidget).Size(112, 112),
                Column(Text(captionKey, Small), New(static () => new PlayerNameWidget(CardTitle), out _playerNameWidget)).Stretch().Width(0).Flex()).Spacing(Space.Row),
            Row(
                New(static () => new AccountProgressLevelWidget(LevelSize), out _accountProgressLevelWidget).Size(LevelSize, LevelSize),
                New(static () => new AccountProgressExperienceWidget(), out _accountProgressExperienceWidget).Flex()).Spacing(Space.Small),
            Line("trophy", "TwoProfilesClubPoints", out _totalClubPoints),
            Line("cue", "TwoProfilesMatches", out _matchesCount),
            Line("coin", "GoodChips", out _softCurrencyAmount),
            Line("gem", "GoodGems", out _hardCurrencyAmount),
            Check(60).At(Anchor.TopRight, Space.Snug, Space.Snug).As(out _selectFrame)))
        .Stretch().As(out _ground).As(out _clickRegistrator);

    private static Node Line(string icon, string key, out Text amount)
        => Row(Icon(icon, 44), Text(key, Strong).Flex(), Text("", RowNumber).As(out amount)).Spacing(Space.Snug);
}
