using System.Collections;
using Art.Episodes;
using Art.Theme;
using Client.Ui.Roads;
using Client.Ui.Views.Pve.Episodes;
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
public sealed class PveBonusLevelMatchCoreDummyMenu : BaseMenu, IMenu<EpisodeView>
{
    private HostStage _stage;
    private UiInputClickRegistrator _winClickRegistrator;
    private UiInputClickRegistrator _loseClickRegistrator;

    public IClickRegistrator winClickRegistrator => _winClickRegistrator;
    public IClickRegistrator loseClickRegistrator => _loseClickRegistrator;

    public void Prepare(EpisodeView episode) => _stage.Fill(episode);

    public override void ShowExample()
    {
        Prepare(PveExamples.Episode(0));
        base.ShowExample();
    }

    protected override Node Build() => Screen(
        New(out _stage).Fill(),
        Icon("coins 3", 400).At(Anchor.Bottom, HostStage.Left - 330, -Space.Cards),
        HostStage.Words("PveBonusLevel", "PveBonusLevelPrize",
            Row(BigButton(Quiet, "PveBonusLevelPass").Width(250).As(out _loseClickRegistrator),
                BigButton(Receive, "PveBonusLevelTake").Width(390).As(out _winClickRegistrator))
            .Spacing(Space.Cards)));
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
public sealed class PveEpisodeFinishMenu : BaseMenu, IMenu<EpisodeView>
{
    private readonly Clip _appearance = new("appearance", 1.2f);
    private HostStage _stage;
    private ParticleSystem _confetti;
    private UiInputClickRegistrator _claimButton;

    public IClickRegistrator claimButton => _claimButton;

    public void Prepare(EpisodeView episode)
    {
        _stage.Fill(episode);
        _appearance.Apply(0);
    }

    public IEnumerator Appear(ICancellationToken skipToken)
    {
        _confetti.Play();
        return _appearance.Play(skipToken);
    }

    public override void ShowExample()
    {
        _stage.Fill(PveExamples.Episode(0));
        base.ShowExample();
    }

    protected override Node Build()
    {
        var stage = New(out _stage).Fill();
        var words = HostStage.Words("PveEpisodeFinishTitle", "PveEpisodeFinishText",
            BigButton(Receive, "RewardClaim").Style(Closes).Width(400).As(out _claimButton));
        _appearance.Track(_stage.Raise, 0, 1, 0, .7f, Ease.Out).Track(value => words.Scale(value), 0, 1, .5f, ease: Ease.OutBack);
        return Screen(stage, words, Confetti(out _confetti));
    }
}

/// <summary>Stands between the home and the table.</summary>
[Original("Prefabs/Menus/PveLoadingMenu")]
public sealed class PveLoadingMenu : BaseMenu, IMenu
{
    private const float LoadingDelay = .4f;
    private const float UnLoadingDelay = .2f;

    private SceneObject _rack;

    public void Prepare() => _rack.SetActive(true);

    public IEnumerator LoadMatchState()
    {
        Prepare();
        return Pace.calm.Wait(LoadingDelay);
    }

    public static IEnumerator UnLoadMatchState() => Pace.calm.Wait(UnLoadingDelay);

    /// <summary>Behind the table: there is nothing to rack up when this menu comes back.</summary>
    public void ClearRack() => _rack.SetActive(false);

    protected override Node Build() => Screen(
        Column(Icon("full rack", 420).With<Breathing>(), Text("PveLoading", Title)).Spacing(Space.Cards).At(Anchor.Center).As(out _rack));
}
