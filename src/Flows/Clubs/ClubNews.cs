using System.Collections;
using Client.Ui.Clubs;
using Common.FlyingEffects;
using Orvex;
using QuarnMobile.AsyncOperation;
using QuarnMobile.AsyncOperation.Extensions;

namespace Client.Scenarios.PlayerEventActions.ClubUnlocking;

/// <summary>What the player has yet to see of a locked club: conditions that are newly met, and its opening.</summary>
public sealed class ClubNews(LobbyMainFlowScenariosContext lobby, int clubIndex)
{
    private static readonly TimeSpan _cometTime = TimeSpan.FromSeconds(1);
    private static readonly TimeSpan _pauseBetweenConditions = TimeSpan.FromSeconds(.5);

    private readonly bool _isRatingNew = lobby.scenariosContext.clubsViewModel.IsClubRatingConditionNew(clubIndex);
    private readonly bool _isLevelNew = lobby.scenariosContext.clubsViewModel.IsCuesCollectionLevelConditionNew(clubIndex);

    public int clubIndex { get; } = clubIndex;

    public bool needUnlock { get; } =
        lobby.player.clubUnlockingModel is { hasUnlockableClub: true } unlocking && unlocking.unlockableClub.clubIndex == clubIndex;

    private bool isSingleCondition => _isRatingNew != _isLevelNew && !needUnlock;
    private Player.ClubUnlocking.IController controller => lobby.player.clubUnlockingController;

    /// <summary>Looks at each club only when its turn has come, since opening one may make the next one due.</summary>
    public static IEnumerable<ClubNews> Find(LobbyMainFlowScenariosContext lobby)
    {
        var (clubs, viewModel) = (lobby.player.clubsModel, lobby.scenariosContext.clubsViewModel);
        for (var index = clubs.maxUnlockedClubIndex + 1; index < clubs.clubsCount && viewModel.IsAnyConditionReached(index); index++)
        {
            var news = new ClubNews(lobby, index);
            if (news._isRatingNew || news._isLevelNew || news.needUnlock)
                yield return news;
        }
    }

    /// <summary>Shows the new conditions on the card, and tells the server that they were seen.</summary>
    /// <param name="linger">Runs after a condition that is the only news.</param>
    public IEnumerator RevealConditions(IClubWidget card, Func<IEnumerator>? linger = null)
    {
        var slots = lobby.lobbyTopMenuSlotAnchors;
        if (_isRatingNew)
        {
            yield return Animate(slots.clubPointsSlotAnchorTransform, card.clubRatingConditionIconTransform,
                card.PlayClubRatingGlowAnimation, card.PlayUnlockClubRatingConditionAnimation, linger);
            yield return controller.SetRatingConditionWatchedMaxClubIndex(clubIndex)
                .AwaitWithExceptionRethrow(cause => new Exception("Set Rating Condition Watched Max ClubIndex unhandled error", cause));
        }
        if (_isRatingNew && _isLevelNew)
            yield return lobby.globalContext.platformTimer.CreateDelay(_pauseBetweenConditions);
        if (_isLevelNew)
        {
            yield return Animate(slots.cuesProgressionPointsSlotAnchorTransform, card.cuesCollectionLevelConditionIconTransform,
                card.PlayCuesCollectionLevelGlowAnimation, card.PlayUnlockCuesCollectionLevelConditionAnimation, linger);
            yield return controller.SetCuesCollectionLevelConditionWatchedMaxClubIndex(clubIndex)
                .AwaitWithExceptionRethrow(cause => new Exception("Set Cues Collection Level Condition Watched Max ClubIndex unhandled error", cause));
        }
    }

    private IEnumerator Animate(Transform slot, Transform icon, Func<IAsyncOperation> glow, Func<IAsyncOperation> check, Func<IEnumerator>? linger)
    {
        lobby.FlyingEffectsSequenceAddable.AddEffect(
            new() { FlyingEffectType = FlyingEffectType.Comet, itemsCount = 1, startTransform = slot, finishTransform = icon });
        yield return lobby.globalContext.platformTimer.CreateDelay(_cometTime);
        yield return glow().WaitFinishedProcess();
        yield return check().WaitFinishedProcess();
        if (isSingleCondition && linger != null)
            yield return linger();
    }
}
