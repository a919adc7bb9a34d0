using System.Collections;
using Art.Episodes;
using Art.Theme;
using Client.Ui.Roads;
using Common.CancellationToken;
using Common.Ui.Buttons;
using Orvex;
using QuarnMobile.Ui.MenuSystem;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Pve;

[Original("Prefabs/Menus/PveBonusLevelMatchLobbyMenu")]
public sealed class PveBonusLevelMatchLobbyMenu : BaseClosableMenu, IMenu
{
    private UiInputClickRegistrator _playClickRegistrator;

    public IClickRegistrator playClickRegistrator => _playClickRegistrator;

    public void Prepare()
    {
    }

    protected override Node Build() => DialogBeside(
        Field(Palette.Of(Rarity.Premium), hasRays: true, Icon("gift", 260)),
        Text("PveBonusLevel", DialogTitle),
        Text("PveBonusLevelText", Message).Height(120),
        Buttons(BigButton(Start, "PvePlay").As(out _playClickRegistrator)));
}

/// <summary>A bonus level has no table: the player says how it ends.</summary>
[Original("Prefabs/Menus/PveBonusLevelMatchCoreDummyMenu")]
public sealed class PveBonusLevelMatchCoreDummyMenu : BaseMenu, IMenu
{
    private UiInputClickRegistrator _winClickRegistrator;
    private UiInputClickRegistrator _loseClickRegistrator;

    public IClickRegistrator winClickRegistrator => _winClickRegistrator;
    public IClickRegistrator loseClickRegistrator => _loseClickRegistrator;

    public void Prepare()
    {
    }

    protected override Node Build() => Screen(
        Rays(Palette.honey.Fade(.4f), 900).At(Anchor.Center, 0, 60),
        Column(
                Text("PveBonusLevel", Display),
                Icon("coins 3", 380),
                Text("PveBonusLevelPrize", Message).Style(Centered).Width(800),
                Row(BigButton(OnDark, "PveBonusLevelPass").Width(300).As(out _loseClickRegistrator),
                    BigButton(Receive, "PveBonusLevelTake").Width(420).As(out _winClickRegistrator))
                    .Spacing(Space.Cards))
            .Spacing(Space.Margin).At(Anchor.Center));
}

/// <summary>The host's welcome on the first visit.</summary>
[Original("Prefabs/Menus/PveReadyToStartTutorialMenu")]
public sealed class PveReadyToStartTutorialMenu : BaseClosableMenu, IMenu
{
    private UiInputClickRegistrator _startClickRegistrator;

    public IClickRegistrator startClickRegistrator => _startClickRegistrator;

    public void Prepare()
    {
    }

    protected override Node Build() => DialogBeside(
        Box(Box().Fill().On(EpisodeLook.all[0].background), Drawing(EpisodeLook.all[0].character, 420, 420).At(Anchor.Bottom)).Rounded(Corner.Row),
        Text("PveWelcomeTitle", DialogTitle),
        Hint("goal any ball", "PveWelcomeGoal"),
        Hint("energy", "PveWelcomeEnergy"),
        Hint("gem", "PveWelcomeRewards"),
        Buttons(BigButton(Start, "PveWelcomeStart").As(out _startClickRegistrator)));

    private static Node Hint(string icon, string key) => Row(Icon(icon, 68), Text(key, Message).Width(0).Flex()).Spacing(Space.Cards).Flex();
}

[Original("Prefabs/Menus/PveEpisodeFinishMenu")]
public sealed class PveEpisodeFinishMenu : BaseMenu, IMenu<PveEpisodeFinishMenu.Context>
{
    private const float HostSize = 900;

    private readonly Clip _appearance = new("appearance", 1.2f);
    private Image _backgroundImage;
    private Image _characterImage;
    private ParticleSystem _confetti;
    private UiInputClickRegistrator _claimButton;

    public IClickRegistrator claimButton => _claimButton;

    public void Prepare(Context context)
    {
        (_characterImage.sprite, _backgroundImage.sprite) = context;
        _appearance.Apply(0);
    }

    public IEnumerator Appear(ICancellationToken skipToken)
    {
        _confetti.Play();
        return _appearance.Play(skipToken);
    }

    public override void ShowExample()
    {
        (_characterImage.sprite, _backgroundImage.sprite) = (EpisodeLook.all[0].character.ToSprite(), EpisodeLook.all[0].background.ToSprite());
        base.ShowExample();
    }

    protected override Node Build()
    {
        var host = Box().At(Anchor.Bottom, -420).Size(HostSize, HostSize).As(out _characterImage);
        var words = Column(
                Text("PveEpisodeFinishTitle", DialogTitle),
                Text("PveEpisodeFinishText", Message).Style(Centered).Width(640),
                BigButton(Receive, "RewardClaim").Style(Closes).Width(400).As(out _claimButton))
            .Style(Paper).Padding(Space.Margin).Spacing(Space.Padding);
        _appearance
            .Track(value => host.rect.anchoredPosition = host.rect.anchoredPosition with { Y = value }, -HostSize, 0, 0, .7f, Ease.Out)
            .Track(value => words.Scale(value), 0, 1, .5f, ease: Ease.OutBack);
        return Screen(
            Box().Fill().As(out _backgroundImage),
            Veil(.3f),
            Stack(Rays(.4f)).At(Anchor.Bottom, -420, HostSize / 2).Size(0, 0),
            host,
            words.At(Anchor.Center, 440).Fit(),
            Confetti(out _confetti));
    }

    public sealed record Context(Sprite characterSprite, Sprite backgroundSprite);
}

/// <summary>Stands between the home and the table.</summary>
[Original("Prefabs/Menus/PveLoadingMenu")]
public sealed class PveLoadingMenu : BaseMenu, IMenu
{
    private const float LoadingDelay = .4f;
    private const float UnLoadingDelay = .2f;

    public void Prepare()
    {
    }

    public static IEnumerator LoadMatchState() => Pace.calm.Wait(LoadingDelay);

    public static IEnumerator UnLoadMatchState() => Pace.calm.Wait(UnLoadingDelay);

    protected override Node Build() => Screen(Column(Icon("full rack", 420).With<Breathing>(), Text("PveLoading", Title)).Spacing(Space.Cards).At(Anchor.Center));
}
