/*
 * Shows the result of a club match, from the first empty menu to the return of the lobby's panels
 * and music. Process waits for the applied result, fills the menu, and runs
 * AnimationsSequenceProcess and then LifeCycleProcess, which ends once the player has continued.
 * The soft currency bonus for an ad runs through all of it: _isWinnerBonusOffered tells whether
 * the offer is still open, and _needWatchWinnerBonusAd carries a click made during the animations
 * over to LifeCycleProcess. Both fields, and the sound list, belong to one run.
 */
using System.Collections;
using Client.Player;
using Client.Reminder.MatchResultObserver;
using Client.Scenarios.Ads;
using Client.Scenarios.AppliedGoods;
using Client.Scenarios.ClubMatch;
using Client.Scenarios.Leagues;
using Client.Ui.MatchResult;
using Common.CancellationToken;
using Common.FlyingEffects;
using Common.GameplayProtocols.Player.ClubMatch;
using Common.Scenarios.Result;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;
using QuarnMobile.AsyncOperation;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.SoundManager;

namespace Client.Scenarios.MatchResult;

/// <summary>The screen after a club match. It stands at once, and is filled when the server has applied the result.</summary>
public sealed class MatchResultScenario(LobbyMainFlowScenariosContext lobby)
{
    /// <summary>
    /// Nothing in this class adds to the list: ShowMatchResult receives it, and whatever it holds
    /// when the player leaves is stopped.
    /// </summary>
    private readonly List<ISound> _playingSounds = [];
    /// <summary>
    /// True while the bonus has been neither taken nor rejected, which keeps Reject from being
    /// called twice or after Apply.
    /// </summary>
    private bool _isWinnerBonusOffered;
    private bool _needWatchWinnerBonusAd;

    private ScenariosContext scenarios => lobby.scenariosContext;
    private GlobalContext globalContext => lobby.globalContext;
    private IPlayer player => lobby.player;

    /// <param name="preHidingOperation">Work of the caller's that must be done before the screen goes.</param>
    public IEnumerator Process(
        InitialContext initialContext, IAsyncOperation<Context> applyMatchResultOperation, IAsyncOperation preHidingOperation,
        IShownResultHandler reminderShownResultHandler, bool isFirstMatch)
    {
        // the table is gone, and the menu that lay below it must not be seen in between
        var shown = lobby.mainFlowMenuManager.ShowMenuImmediately<MatchResultMenu, MatchResultMenu.Context>(
            new(scenarios.clubsViewModel.GetClub(initialContext.clubIndex)));
        yield return applyMatchResultOperation.AwaitWithExceptionRethrow();
        var context = applyMatchResultOperation.result;
        // A first match counts as happy even when lost, both for the reminder and for the choice
        // of music.
        var isHappy = isFirstMatch || context.playerIsWon;
        // Started after a win only, and left to run beside the animations; it is awaited before
        // the menu is hidden, so its failure surfaces there.
        var placeCheck = context.playerIsWon ? globalContext.parallelProcessor.StartAsyncOperation(lobby.CheckLeaguePlaceProcess) : null;
        reminderShownResultHandler.Handle(isHappy);
        var sounds = scenarios.coreConfiguration.soundsConfig;
        var music = globalContext.musicController.Push(new MusicContext(isHappy ? sounds.matchResultWinMusicdName : sounds.matchResultLoseMusicdName, 1));
        var topPanel = lobby.topPanelsContextStackController.PushContext(LobbyTopPanelsVisualization.Context.hidden);

        // Settled before Fill, because CreateFullContext reads the flag: if no ad can be shown,
        // the offer is rejected now and the menu is filled without a bonus.
        _isWinnerBonusOffered = player.adsWinnerSoftBonusModel.isActive;
        if (!globalContext.adMerraService.rewardedAdUnit.model.canShow)
            RejectWinnerBonus();
        shown.menu.Fill(CreateFullContext(context));
        yield return AnimationsSequenceProcess(shown.menu, context, isFirstMatch);
        yield return LifeCycleProcess(shown.menu, context.matchResultServerContext.playerReward);
        // Leaving the screen turns down an offer that is still open; after a successful ad this
        // does nothing.
        RejectWinnerBonus();
        _playingSounds.ForEach(sound => sound.Stop());
        // Both waits come before the hiding starts, so the result menu covers the work until it is
        // done.
        yield return preHidingOperation.AwaitWithExceptionRethrow();
        if (placeCheck != null)
            yield return placeCheck.AwaitWithExceptionRethrow();

        globalContext.soundManager.StopMusic();
        lobby.mainFlowMenuManager.StartHideCurrentMenu(shown.hideMenuHandler);
        lobby.topPanelsContextStackController.PopContext(topPanel);
        globalContext.musicController.Pop(music);
    }

    /// <summary>No card shows a rating below nothing.</summary>
    private static int ClampNegativeRatingDiff(int clubPointsDiff, int initialRating) => Math.Max(clubPointsDiff, -initialRating);

    private MatchResultMenu.FullContext CreateFullContext(Context context)
    {
        // A match without experience still needs a progress view for the card, so an empty one
        // takes its place.
        var progress = context.matchResultServerContext.playerReward.accountProgressReward?.appliedGood is { } experience
            ? scenarios.accountProgressViewModel.GetAppliedGoodView(experience)
            : scenarios.accountProgressViewModel.GetEmptyAppliedGoodView();
        // The copy replaces the rating with the one from before the match and takes the level from
        // the old progress view, so the card starts from the state before the rewards.
        var own = scenarios.GetOwnResultCard() with
        {
            initialRating = context.playerInitialRating,
            accountProgressLevelIndex = progress.oldProgressView.levelIndex,
            assistant = context.playerAssistantKey is { } assistantKey ? scenarios.playerAssistantViewModel.GetAssistant(assistantKey) : null,
        };
        // No slot reward gives null, a box that found no slot brings its icon, and a box in a slot
        // brings icon and title. The pattern for inSlot false must stand before the general one,
        // which would match it as well.
        return new(own, context.opponent, progress)
        {
            slotReward = context.matchResultServerContext.playerReward.slotReward switch
            {
                null => null,
                { inSlot: false, presetKey: var key } => new MatchResultMenu.FullContext.OutOfSlotLootBox(scenarios.slotLootBoxesViewModel.GetIcon(key)),
                { presetKey: var key } => new MatchResultMenu.FullContext.InSlotLootBox(
                    scenarios.slotLootBoxesViewModel.GetIcon(key), scenarios.slotLootBoxesViewModel.GetTitle(key)),
            },
            adsWinnerSoftCurrencyBonus = _isWinnerBonusOffered ? new(player.adsWinnerSoftBonusModel.currentReward.amount) : null,
        };
    }

    private IEnumerator AnimationsSequenceProcess(MatchResultMenu menu, Context context, bool isFirstMatch)
    {
        var rewards = context.matchResultServerContext;
        // The loss is cut to what the opponent had: with a rating of 20, a change of -30 becomes
        // -20, while with 50 it stays -30. The value is written back into the server context, from
        // which ShowMatchResult receives it.
        rewards.opponentReward.clubPointsDiff = ClampNegativeRatingDiff(rewards.opponentReward.clubPointsDiff, context.opponent.initialRating);
        // The click handlers below capture the variable, not the token in it, so after a new token
        // is assigned the same handlers cancel the new one.
        var skipped = new CancellationToken();
        var missions = scenarios.missionsViewModel.ConsumeNotificationCards();
        var clicks = new Builder()
            .AddAction(menu.skipClickRegistrator, () => skipped.CancelRequest())
            .AddAction(menu.adsWinnerBonusWidget.clickRegistrator, () =>
            {
                // The ad cannot start in the middle of the sequence, so the click skips the
                // remaining animations and leaves a note for LifeCycleProcess.
                skipped.CancelRequest();
                _needWatchWinnerBonusAd = true;
            })
            .Build();
        yield return Await(menu.ShowMatchResult(context.playerIsWon, rewards.playerReward, rewards.opponentReward, skipped, _playingSounds, isFirstMatch));
        if (missions.Length > 0)
        {
            // the missions are a page of their own, which takes a click of its own to skip
            if (!_needWatchWinnerBonusAd)
                skipped = new();
            yield return Await(menu.ShowMissionResult(missions, skipped));
        }
        // Shares the token with the page before it: a skip on the missions page skips this part
        // too, and so does a skip of the match result when there were no missions.
        yield return Await(menu.ShowFinalResult(skipped));

        // Serves clicks while the animation plays and returns when it has finished; a skip works
        // through the token given to the animation, not by ending this loop.
        IEnumerator Await(IAsyncOperation animation) => clicks.LoopProcess(() => animation.isFinished);
    }

    private IEnumerator LifeCycleProcess(MatchResultMenu menu, MatchResultServerContext.ParticipantReward reward)
    {
        // Honours a bonus click made during the animations before the continue button starts to
        // work.
        if (_needWatchWinnerBonusAd)
            yield return AdsWinnerSoftBonusProcess(menu);
        var closed = new CancellationToken();
        yield return new Builder()
            .AddAction(menu.continueClickRegistrator, () => ContinueClickProcess(reward, closed))
            .AddAction(menu.missionsProgressWidget.nextPageClickRegistrator, menu.missionsProgressWidget.SetNextPage)
            .AddAction(menu.missionsProgressWidget.prevPageClickRegistrator, menu.missionsProgressWidget.SetPreviousPage)
            .AddAction(menu.adsWinnerBonusWidget.clickRegistrator, () => AdsWinnerSoftBonusProcess(menu))
            .Build().LoopProcess(closed);
    }

    /// <summary>After an ad that has failed the offer stands.</summary>
    private IEnumerator AdsWinnerSoftBonusProcess(MatchResultMenu menu)
    {
        var ad = new ScenarioResult<RewardedAdScenario.BaseResult>();
        yield return new RewardedAdScenario(lobby).Process(ad, player.adsWinnerSoftBonusModel.placementId);
        // The offer flag stays set here, so the player can click again, or the offer is rejected
        // on leaving.
        if (ad.GetValue() is not RewardedAdScenario.SuccessResult)
            yield break;
        // Cleared before Apply, so that closing the screen does not reject a bonus that has been
        // applied for.
        _isWinnerBonusOffered = false;
        var applying = player.adsWinnerSoftBonusController.Apply();
        // Waits without rethrowing, so a failed Apply hides the widget and the screen goes on. On
        // success the animation gets the gain: from 1200 to 1500 it shows 300.
        yield return applying.WaitFinishedProcess();
        if (applying.isFailed)
            menu.adsWinnerBonusWidget.sceneObject.SetActive(false);
        else
            yield return menu.ShowAdsSoftCurrencyBonus(applying.result.newAmount - applying.result.previousAmount, new CancellationToken()).WaitFinishedProcess();
    }

    private IEnumerator ContinueClickProcess(MatchResultServerContext.ParticipantReward reward, CancellationToken closed)
    {
        // The follow-up screens run one after another: additional goods, then the box without a
        // slot, then the level-up. The token is cancelled last, so the result screen stays until
        // they are through.
        if (reward.additionalReward?.appliedGood is { } additional)
            yield return new AppliedGoodsScenario(lobby).Process(additional);
        if (reward.slotReward is { inSlot: false })
            yield return new SlotLootBox.OverflowSlotLootBoxScenario(lobby).Process();
        if (reward.accountProgressReward?.appliedGood is { levelUpped: true } experience)
            yield return new AppliedGoodsScenario(lobby).ShowAccountProgressLevelUpProcess(experience);
        closed.CancelRequest();
    }

    private void RejectWinnerBonus()
    {
        if (_isWinnerBonusOffered)
            player.adsWinnerSoftBonusController.Reject();
        _isWinnerBonusOffered = false;
    }

    public sealed record InitialContext(int clubIndex);

    /// <param name="playerAssistantKey">None unless one has helped.</param>
    public sealed record Context(
        MatchResultMenu.Participant opponent, bool playerIsWon, int playerInitialRating, string? playerAssistantKey, MatchResultServerContext matchResultServerContext)
    {
        /// <summary>How many chips and points fly to the top panel when the lobby is back.</summary>
        public Dictionary<FlyingEffectType, int> GetFlyingEffects(ScenariosContext scenarios, bool countsSoftBonus)
        {
            var effects = new Dictionary<FlyingEffectType, int>();
            var reward = matchResultServerContext.playerReward;
            Add(FlyingEffectType.ClubPoints, reward.clubPointsDiff, reward.clubPointsBonus);
            Add(FlyingEffectType.SoftChips, reward.softCurrencyReward, countsSoftBonus ? reward.softCurrencyBonus : 0);
            return effects;

            void Add(FlyingEffectType type, long amount, long bonus)
            {
                // The test looks at the amount without its bonus: 10 with a bonus of 5 asks for
                // the count for 15, but 0 with a bonus of 5 adds no entry. After a loss the
                // dictionary stays empty.
                if (playerIsWon && amount > 0)
                    effects[type] = scenarios.flyingEffectsViewModel.GetEffectItemsCount(type, amount + bonus);
            }
        }
    }
}
