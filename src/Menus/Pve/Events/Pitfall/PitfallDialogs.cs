using System.Collections;
using Art.Theme;
using Client.StaticContainers;
using Client.Ui.Roads;
using Client.Ui.Views.Pve.Events.Pitfall;
using Common.Core.Pool8.UI;
using Common.Ui.Buttons;
using Common.Ui.TextLocalization;
using Common.Ui.Views;
using Orvex;
using QuarnMobile.Ui.MenuSystem;
using TextFormatting;
using Ui.Templates;
using static Client.Ui.Pve.PveParts;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Pve.Pitfall;

[Original("Prefabs/Menus/PvePitfallReadyToStartMenu")]
public sealed class PvePitfallReadyToStartMenu : BaseClosableMenu, IMenu<ReadyToStartState>
{
    private UiInputClickRegistrator _startClickRegistrator;
    private TextLocalization _rulesLocalization;
    private TimerWidget _timer;

    public IClickRegistrator startClickRegistrator => _startClickRegistrator;

    public void Prepare(ReadyToStartState state)
    {
        _rulesLocalization.Format(state.maxPoints, state.rewardView.good.delta);
        _timer.Launch(state.slotEndTimeLeftProvider);
    }

    public override void ShowExample()
    {
        Prepare(new() { maxPoints = 7, rewardView = PveExamples.race.rewardView, slotEndTimeLeftProvider = PveExamples.In(minutes: 200) });
        base.ShowExample();
    }

    protected override Node Build() => DialogBeside(
        Field(Palette.violet, hasRays: true, Icon("stones", 280)),
        Text("PvePitfallTitle", DialogTitle),
        Pattern("PvePitfallInvitation", Message, out _rulesLocalization),
        ListRow(Text("PvePitfallStartWithin", Strong), Spacer(), New(static () => new TimerWidget(RowNumber), out _timer)).Flex(),
        Buttons(BigButton(Start, "PveEventStart").As(out _startClickRegistrator)));
}

[Original("Prefabs/Menus/PvePitfallWinMenu")]
public sealed class PvePitfallWinMenu : BaseMenu, IMenu<PvePitfallWinMenu.Context>
{
    private const int MaxCompetitorsCount = 7;
    private const int ReplaceWithOverflowSeparatorCompetitorIndex = 3;

    private UiInputClickRegistrator _claimClickRegistrator;
    private ProfileAvatarWidget _playerAvatarWidget;
    private TextLocalization _totalRewardText;
    private Text _playerRewardAmountText;
    private Text _competitorsCountText;
    private ProfileAvatarWidget[] _competitorsWidgets;
    private SceneObject _overflowSeparator;
    private ParticleSystem _confetti;

    public IClickRegistrator claimClickRegistrator => _claimClickRegistrator;

    public void Prepare(Context context)
    {
        var bots = context.pitfallView.competitors.totalBotsQuantity;
        _competitorsCountText.text = PvePitfallMenu.DescribeWinners(bots);
        _totalRewardText.Format(context.pitfallView.rewardView.good.delta);
        _playerAvatarWidget.Prepare(context.playerAvatarView);
        _playerRewardAmountText.text = "0";
        _claimClickRegistrator.sceneObject.SetActive(false);
        _overflowSeparator.SetActive(bots > MaxCompetitorsCount);
        foreach (var (index, widget) in _competitorsWidgets.Index())
        {
            widget.sceneObject.SetActive(index < context.winMembersViews.Count && !(bots > MaxCompetitorsCount && index == ReplaceWithOverflowSeparatorCompetitorIndex));
            if (index < context.winMembersViews.Count)
                widget.Prepare(context.winMembersViews[index].avatar);
        }
    }

    /// <summary>Counts up to the player's share; then it can be claimed.</summary>
    public IEnumerator PlayCountChange(long share)
    {
        _confetti.Play();
        var counting = SoundsConfigContainer.PlayUi(sounds => sounds.hardCurrencyCounterChangeSoundName)?.SetLooped(true);
        yield return Pace.calm.Play(1, part => _playerRewardAmountText.text = Shortening.Perform(part >= 1 ? share : (long)(share * part)), Ease.Out);
        counting?.Stop();
        _claimClickRegistrator.sceneObject.SetActive(true);
    }

    public override void ShowExample()
    {
        var members = PveExamples.race.competitors.jumpingMembers;
        Prepare(new(PveExamples.race, members[0].avatar, members));
        base.ShowExample();
        StartProcedure(PlayCountChange(12));
    }

    protected override Node Build()
    {
        _competitorsWidgets = new ProfileAvatarWidget[MaxCompetitorsCount];
        List<Node> competitors = [.. _competitorsWidgets.Select((_, index) => New(out _competitorsWidgets[index]).Size(92, 92))];
        competitors.Insert(ReplaceWithOverflowSeparatorCompetitorIndex, Sign("more", 64).As(out _overflowSeparator));
        return Screen(
            Rays(.35f).At(Anchor.Center, 0, 150),
            Column(
                    Text("PvePitfallWinTitle", Triumph),
                    Pattern("PvePitfallWinPrize", Message, out _totalRewardText).Style(Centered).Width(1000),
                    New(out _playerAvatarWidget).Size(230, 230),
                    Amount("gem", out _playerRewardAmountText, Number with { size = 104 }),
                    Text("", Message).Style(Centered).Width(1000).As(out _competitorsCountText),
                    Row([.. competitors]).Spacing(Space.Row),
                    Stack(BigButton(Receive, "RewardClaim").Style(Closes).Width(400).With<Popping>().As(out _claimClickRegistrator)).Height(132))
                .Spacing(Space.Cards).At(Anchor.Center),
            Confetti(out _confetti)).Tinted(pitfallColor.Darker(8));
    }

    /// <param name="winMembersViews">The other winners.</param>
    public sealed record Context(BaseRunningState pitfallView, ProfileAvatarView playerAvatarView, List<MemberView> winMembersViews);
}
