using Client.DataModels.Pve.Events.Pitfall;
using Client.Player.Pve.Events.PitfallEvent;
using Client.Ui.Views.Pve.Events.Pitfall;
using Wire = Common.GameplayProtocols.Player.Pve.Events.PitfallEvent.ServerContext;

namespace Client.ViewModels.Pve.Events;

public sealed class PitfallViewModel
{
    private readonly IModel _model;
    private readonly DataModels.Timer.DataModel _timer;
    private readonly DataModels.PlayerAvatar.PlayerAvatar _avatars;

    public PitfallViewModel(IModel model, IEvents events, DataModels.Timer.DataModel timer, DataModels.PlayerAvatar.PlayerAvatar avatars)
    {
        (_model, _timer, _avatars) = (model, timer, avatars);
        events.onStateChanged += () => onChanged?.Invoke();
        events.onProgressChanged += _ => onChanged?.Invoke();
        events.onMembersUpdated += () => onChanged?.Invoke();
    }

    public event Action? onChanged;

    private int winstreak => _model.GetProgress().winstreak;
    private List<int> crowds => _model.GetCompetitors().totalBotsQuantitiesByWinstreak;

    public IState CreateView() => _model.state switch
    {
        Wire.ReadyToStartState ready => new ReadyToStartState
        {
            rewardView = CreateRewardView(ready.reward, isReady: false),
            slotEndTimeLeftProvider = _timer.CountDownTo(ready.slotEndUtc),
            maxPoints = ready.maxWinstreak
        },
        Wire.BaseRunningState => CreateActiveView(),
        _ => new InactiveState()
    };

    public BaseRunningState CreateActiveView()
    {
        var progress = _model.GetProgress();
        BaseRunningState view = _model.state switch
        {
            Wire.LastChanceState lastChance => new LastChanceState { won = lastChance.won },
            Wire.FinishedState finished => new FinishedState { won = finished.won },
            _ => new ProgressState()
        };
        view.progressView = new() { maxPoints = progress.maxWinstreak, points = progress.winstreak };
        view.rewardView = CreateRewardView(_model.GetReward(), isReady: view is FinishedState && progress.winstreak == progress.maxWinstreak);
        view.endTimeLeftProvider = _timer.CountDownTo(_model.runningState!.eventEndUtc);
        view.competitors = CreateCompetitorsView();
        return view;
    }

    /// <summary>Without the player.</summary>
    public List<MemberView> CreateWinnerCompetitorsViews() => CreateMembers(Slice(winstreak).jumpingRange);

    /// <summary>The stone that the crowd jumps to: one further than the player's after a fall, and the prize after the last.</summary>
    public int GetPointsAnimationTarget() => _model.state is Wire.FinishedState || _model.IsLost() ? winstreak + 1 : winstreak;

    private static RewardView CreateRewardView(Wire.Reward reward, bool isReady) =>
        new() { state = isReady ? RewardView.State.ReadyToCollect : RewardView.State.NotReached, good = new() { delta = reward.good.amount } };

    private CompetitorsView CreateCompetitorsView()
    {
        var isLost = _model.IsLost();
        var stone = isLost ? winstreak + 1 : winstreak;
        var slice = Slice(stone);
        var (falling, jumping) = (CreateMembers(slice.fallingRange), CreateMembers(slice.jumpingRange));
        (isLost ? falling : jumping).Insert(0, new() { avatar = _avatars.CreateCurrentProfileAvatar(), isPlayer = true });
        return new()
        {
            initialTotalBotsQuantity = crowds[0],
            totalBotsQuantity = crowds[stone],
            fallingMembers = [.. falling.Take(MembersSliceCalculator.FallingCount)],
            jumpingMembers = [.. jumping.Take(MembersSliceCalculator.JumpingCount)]
        };
    }

    private MembersSliceData Slice(int stone) => stone == 0 ? MembersSliceCalculator.Slice(0) : MembersSliceCalculator.Slice(stone, crowds[stone - 1], crowds[stone]);

    private List<MemberView> CreateMembers(Range range) => _model.GetCompetitors().members[range].ConvertAll(member => new MemberView
    {
        avatar = new()
        {
            avatarProvider = member.avatar switch
            {
                { facebook: true, key: var address } => _avatars.CreateUrlAvatar(address),
                { key: { Length: > 0 } key } => _avatars.CreateAvatarFromKey(key),
                _ => _avatars.CreatePlaceholderAvatar()
            },
            frame = _avatars.GetAvatarFrameSprite(member.avatar.frameIndex)
        }
    });
}
