using Client.DataModels.Leagues;
using Client.Player.NewestLeagues;
using Client.Ui.Leagues;
using Client.Ui.Views;
using Client.Ui.Views.Leagues;
using Client.Ui.Views.Leagues.Perks;
using Common.DataTypes;
using Common.GameplayProtocols.Player.Goods;
using Common.GameplayProtocols.Player.NewestLeagues;
using Common.Ui.Views;
using Orvex;
using QuarnMobile.MathHelpers;
using Member = Common.GameplayProtocols.Player.NewestLeagues.BaseLeagueData.LeaderBoard.MemberData;

namespace Client.ViewModels.Leagues;

/// <summary>The views of a ladder of leagues, whichever module keeps it.</summary>
/// <param name="looks">By the index of the league.</param>
public abstract class LeaguesViewModel(Scenarios.ScenariosContext context, IStanding standing, LeagueLook[] looks)
{
    private const int NoLeague = -1;

    /// <summary>With the podium, the places that are in view when the top league's list opens.</summary>
    private const int PlacesInView = 4;

    protected Scenarios.ScenariosContext context { get; } = context;

    /// <summary>Of the player's league while its board runs.</summary>
    protected abstract Rules rules { get; }

    protected abstract bool hasLeague { get; }

    public abstract BasePerkView[]? GetPerkViews(int leagueIndex);

    /// <summary>The player's last row; only while a result waits.</summary>
    public abstract LeagueMemberView GetCurrentPlayerResultView();

    public string? GetLeagueName(int leagueIndex) =>
        looks.ElementAtOrDefault(leagueIndex) is { } look ? context.localizationModel.GetText(look.nameLocalizationKey) : null;

    public LeagueInfoView GetLeagueInfoView(int leagueIndex) => looks[leagueIndex].ToView(GetLeagueName(leagueIndex)!, GetPerkViews(leagueIndex));

    public LeagueInfoView[] GetAllLeagueInfoViews() => [.. Enumerable.Range(0, looks.Length).Select(GetLeagueInfoView)];

    public LeagueCardInfoView[] GetAllLeagueCardInfoViews() =>
        [.. GetAllLeagueInfoViews()
            .Select((league, index) => new LeagueCardInfoView { leagueInfoView = league, topReward = PrepareReward(standing.GetTopLeagueReward(index)) })];

    public LeagueRewardView CreateRewardByPlace(int leagueIndex, int placeIndex) => PrepareReward(standing.GetPlaceReward(leagueIndex, placeIndex));

    public SceneObject? GetPlayerLevelBackgroundPrefab() => GetLevelBackgroundPrefab(hasLeague ? standing.leagueIndex : NoLeague);

    public SceneObject? GetLevelBackgroundPrefab(int leagueIndex) => looks.ElementAtOrDefault(leagueIndex)?.badgeBasePrefab;

    public IDynamicDataProvider<TimeSpan> GetFinishTimeProvider(DateTime finishUtc) => context.timerDataModel.CountDownTo(finishUtc);

    /// <param name="topLeagueData">None for a player of the top league.</param>
    public LeagueMenu.Context GenerateMenuContext(CurrentLeagueData currentLeagueData, TopLeagueData? topLeagueData)
    {
        var own = currentLeagueData.leaderBoard.membersData.ElementAtOrDefault(currentLeagueData.FindPlayerIndex());
        var placeIndex = (int)currentLeagueData.GetPlayerCurrentPlaceNumber() - 1;
        var row = CreatePlayerView(placeIndex, own?.points ?? currentLeagueData.notOnBoardPlayerData!.points, standing.GetPlaceReward(standing.leagueIndex, placeIndex));
        (row.needSelection, row.needShield) = (true, own is { isForcePromoted: true });
        return new(
            GetAllLeagueInfoViews(), standing.leagueIndex, GetCurrentLeagueDivisionView(currentLeagueData),
            topLeagueData == null ? null : GetCurrentLeagueDivisionView(topLeagueData),
            row, CreateEmptyAvatar(), isPlayerOnBoard: own != null, isPlayerOnTop: placeIndex < PlacesInView && standing.IsCurrentLeagueTop());
    }

    protected LeagueMemberView CreatePlayerView(long placeIndex, long points, IClientGood[] reward) => new()
    {
        avatar = context.playerAvatar.CreateCurrentProfileAvatar(),
        nickName = context.player.nicknameModel.nickname,
        premiumNickname = context.player.premiumNicknameModel.isActive,
        levelIndex = context.player.accountProgressModel.levelIndex,
        levelBackgroundPrefab = GetPlayerLevelBackgroundPrefab(),
        isPlayer = true,
        positionInfoView = new() { placeIndex = placeIndex, score = points, reward = PrepareReward(reward) }
    };

    private static bool Holds(RangeRaw<long>? places, BaseLeagueMemberView row) =>
        places != null && new Range<long>(places).InTheRange(row.positionInfoView.placeIndex + 1);

    private LeagueDivisionView GetCurrentLeagueDivisionView(BaseLeagueData data)
    {
        var (board, playerId) = (data.leaderBoard, (data as CurrentLeagueData)?.currentPlayerId);
        BaseLeagueMemberView[] rows = [.. board.membersData.Select((member, index) => CreateMemberView(index, member, board.leagueIndex, member.playerId == playerId))];
        return new()
        {
            leagueMembersView = data is CurrentLeagueData ? SplitIntoZones(rows) : new() { defaultZoneMemberViews = rows },
            timeProvider = rules.finishUtc is { } finish ? GetFinishTimeProvider(finish) : null,
            upLeagueName = GetLeagueName(board.leagueIndex + 1),
            downLeagueName = GetLeagueName(board.leagueIndex - 1),
            pointsToForceUp = rules.pointsToForceUp,
            rewardsByPlace = Array.ConvertAll(rows, row => row.positionInfoView.reward!)
        };
    }

    private LeagueMembersView SplitIntoZones(BaseLeagueMemberView[] members)
    {
        var empty = Enumerable.Range(members.Length, Math.Max(0, (int)(rules.divisionCapacity ?? 0) - members.Length))
            .Select(index => new EmptyLeagueMemberView { avatar = CreateEmptyAvatar(), positionInfoView = new() { placeIndex = index } });
        var zones = members.Concat(empty)
            .ToLookup(row => Holds(rules.upPlaces, row) ? PromotionState.Up : Holds(rules.downPlaces, row) ? PromotionState.Down : PromotionState.None);
        return new()
        {
            promotionZoneMemberViews = [.. zones[PromotionState.Up]],
            defaultZoneMemberViews = [.. zones[PromotionState.None]],
            demotionZoneMemberViews = [.. zones[PromotionState.Down]]
        };
    }

    private LeagueMemberView CreateMemberView(int placeIndex, Member member, int leagueIndex, bool isPlayer) => new()
    {
        avatar = context.playerAvatar.CreateListedAvatar(member.avatar.key, member.avatar.facebook, member.avatar.frameIndex, member.avatar.vipBrawlCrownKey),
        nickName = member.nickname.text,
        premiumNickname = member.nickname.isPremium,
        levelIndex = member.accountLevelIndex,
        levelBackgroundPrefab = GetLevelBackgroundPrefab(leagueIndex),
        isPlayer = isPlayer,
        needSelection = isPlayer,
        needShield = member.isForcePromoted,
        positionInfoView = new() { placeIndex = placeIndex, score = member.points, reward = CreateRewardByPlace(leagueIndex, placeIndex) }
    };

    private ProfileAvatarView CreateEmptyAvatar() =>
        new() { avatarProvider = context.playerAvatar.CreatePlaceholderAvatar(), frame = context.playerAvatar.GetAvatarFrameSprite(0) };

    private LeagueRewardView PrepareReward(IClientGood[] goods)
    {
        IClientGood[] sorted = [.. goods];
        context.goodsViewModel.SortGoods(sorted);
        return new() { goods = context.goodsViewModel.GetViews(sorted) };
    }

    protected sealed record Rules(DateTime? finishUtc, long? pointsToForceUp, long? divisionCapacity, RangeRaw<long>? upPlaces, RangeRaw<long>? downPlaces);
}
