/*
 * Gathers the equipment screen's view from the view models of its sections, and counts the badges
 * that mark what is new or waiting. EquipmentViewModel does no work of its own beyond holding the
 * section mode. BadgesCounterViewModel gives each section a counter made of functions over the
 * player's models, and its constructor ties each counter to the events that can change its result.
 * The combined counter is built from the four section counters.
 */
using Client.Player;
using Client.Scenarios;
using Client.Ui.Views.Equipment;
using Client.ViewModels.Badge;

namespace Client.ViewModels.Equipment;

public sealed class EquipmentViewModel(ScenariosContext context)
{
    /// <summary>
    /// Lives as long as this view model, so the chosen section carries over from one
    /// GetEquipmentView call to the next.
    /// </summary>
    public SectionModeRepository sectionModeRepository { get; } = new();

    public EquipmentView GetEquipmentView() => new()
    {
        sectionMode = sectionModeRepository.currentMode,
        cuesCollectionView = context.cuesCollectionViewModel.GetView(),
        boostersCollectionView = context.coreParametersBoostersViewModel.GetBoostersCollectionView(),
        assistantCollectionView = context.playerAssistantsViewModel.GetView(),
        reactionsDeck = context.reactionsCollectionViewModel.GetDeckView(),
        reactionsSets = context.reactionsSetsViewModel.GetAllReactionsSets(),
        deckView = context.deckViewModel.GetView(),
        equipmentBadgesCounterView = context.equipmentBadgesCounterViewModel.GetEquipmentBadgesCounterView(),
        cuesCollectionBadgesCounterView = context.equipmentBadgesCounterViewModel.GetCuesCollectionBadgesCounterView()
    };
}

/// <summary>What is new or waits for the player, by section and in all. Cues that can be upgraded make the second count.</summary>
public sealed class BadgesCounterViewModel
{
    /// <summary>
    /// A count that starts to depend on further state needs a Notify on that state's event here as
    /// well, or listeners won't be told of the change.
    /// </summary>
    public BadgesCounterViewModel(IPlayer player, DataModels.Equipment.Cue.DataModel cueDataModel)
    {
        var (cueCollection, assistantCollection) = (player.cuesCollectionModel, player.assistantsCollectionModel);
        // Uses IsCueReadyToUpgrade, which looks at points and level but not at currency. That is
        // why no currency event is among the subscriptions below.
        var cues = new LiveBadgesCounter(() => cueCollection.unwatchedCueKeys.Count, () => cueCollection.ownedCueKeys.Count(cueDataModel.IsCueReadyToUpgrade));
        player.cuesCollectionEvents.onOwnedCueAdded += _ => cues.Notify();
        player.cuesCollectionEvents.onCueWatched += _ => cues.Notify();
        player.cuesProgressionEvents.onCueUpgraded += (_, _) => cues.Notify();
        player.cuesProgressionEvents.onCuePointsAdded += (_, _) => cues.Notify();

        // An assistant that is both unwatched and has a reward to claim counts twice: 2 unwatched
        // and 3 with rewards make 5, even if some are the same.
        var assistants = new LiveBadgesCounter(() =>
            assistantCollection.unwatchedAssistantKeys.Count + assistantCollection.ownedAssistantKeys.Count(player.assistantsProgressionModel.HasRewardToClaim));
        player.assistantsCollectionEvents.onAssistantWatched += _ => assistants.Notify();
        player.assistantsCollectionEvents.onOwnedAssistantAdded += _ => assistants.Notify();
        player.assistantsProgressionEvents.onAssistantPointsAdded += _ => assistants.Notify();
        player.assistantsProgressionEvents.onAssistantRewardClaimed += (_, _) => assistants.Notify();

        // Reactions count only while unwatched, so unlocking and watching are the two events to
        // follow.
        var reactions = new LiveBadgesCounter(() => player.reactionsCollectionModel.unwatchedReactionKeys.Count);
        player.reactionsCollectionEvents.onReactionWatched += _ => reactions.Notify();
        player.reactionsCollectionEvents.onReactionUnlocked += _ => reactions.Notify();

        // Counts kinds of booster, not copies: one unwatched booster adds 1 whatever its count.
        var boosters = new LiveBadgesCounter(() => player.coreParametersBoostersModel.boosters.Values.Count(booster => booster.unwatched));
        player.coreParametersBoostersEvents.onBoosterUnlocked += _ => boosters.Notify();
        player.coreParametersBoostersEvents.onBoosterWatched += _ => boosters.Notify();

        (allCuesBadgesCounter, assistantsCollectionBadgesCounter) = (cues, assistants);
        (reactionCollectionBadgesCounter, coreParametersBoostersBadgesCounter) = (reactions, boosters);
        // Needs the four counters above to exist already. A new section must be added here too, or
        // its badges stay out of the total.
        equipmentBadgesCounter = new BadgesCounter(cues, boosters, assistants, reactions);
    }

    public IBadgesCounter allCuesBadgesCounter { get; }
    public IBadgesCounter assistantsCollectionBadgesCounter { get; }
    public IBadgesCounter reactionCollectionBadgesCounter { get; }
    public IBadgesCounter coreParametersBoostersBadgesCounter { get; }
    public IBadgesCounter equipmentBadgesCounter { get; }

    /// <summary>
    /// Asks the counters for their counts on each call and returns plain numbers, which don't
    /// follow later changes.
    /// </summary>
    public EquipmentBadgesCounterView GetEquipmentBadgesCounterView() => new()
    {
        cuesCollectionBadgesCount = allCuesBadgesCounter.GetCount(),
        boostersCollectionBadgesCount = coreParametersBoostersBadgesCounter.GetCount(),
        assistantsCollectionBadgesCount = assistantsCollectionBadgesCounter.GetCount(),
        reactionsCollectionBadgesCount = reactionCollectionBadgesCounter.GetCount()
    };

    /// <summary>
    /// The same number that the equipment view shows for the cues section, as both read one
    /// counter.
    /// </summary>
    public CuesCollectionBadgesCounterView GetCuesCollectionBadgesCounterView() => new() { allCuesBadgesCounter = allCuesBadgesCounter.GetCount() };
}
