/*
 * Checks the small rules that view objects derive from their own data: sums of badges, readiness
 * to upgrade or collect, typed access to states, and look-ups and counts over reactions. The tests
 * need neither an engine nor texts, and each builds its views from scratch.
 */
using Client.Ui.Views.Badges;
using Client.Ui.Views.Equipment;
using Client.Ui.Views.ReactionsCollection;
using Client.Ui.Views.ReactionsSets;
using Client.Ui.Views.Seasons;

namespace Menus.Tests;

public class ViewsTests
{
    [Fact]
    public void BadgesOfBothKindsAreCountedApart()
    {
        var first = new BadgesCount { primaryNotificationsCount = 1 };
        var second = new BadgesCount { secondaryNotificationsCount = 2 };

        // Each kind is added on its own, and the comparison is by value, since the sum is a
        // different object or copy from the one expected.
        Assert.Equal(new BadgesCount { primaryNotificationsCount = 1, secondaryNotificationsCount = 2 }, first + second);
        Assert.NotEqual(first, first + second);
    }

    /// <summary>
    /// Equality is enough, 5 of 5. A reached maximum level rules out the upgrade, and so does a
    /// requirement of 0, although 5 points exceed it.
    /// </summary>
    [Theory]
    [InlineData(5, 5, false, true)]
    [InlineData(4, 5, false, false)]
    [InlineData(5, 5, true, false)]
    [InlineData(5, 0, false, false)]
    public void ACueWithEnoughPointsForItsNextLevelCanBeUpgraded(int points, int nextLevelPoints, bool maxLevelReached, bool ready) =>
        Assert.Equal(ready, new Cue { points = points, nextLevelPoints = nextLevelPoints, maxLevelReached = maxLevelReached }.isReadyToUpgrade);

    [Fact]
    public void ACueWithoutACountdownIsNotPromoted()
    {
        var condition = new Cue.PremiumDropConditionView(default, null, true);

        Assert.False(condition.isPromoted);
        // Without a countdown the getter throws instead of returning null, so callers have to
        // check `isPromoted` first.
        Assert.Throws<NullReferenceException>(() => condition.timeExpirationProvider);
    }

    [Fact]
    public void AnAssistantIsReadAsWhatItIs()
    {
        // The kind of assistant follows from the type of the object in `baseState`, and the getter
        // for the other state fails on its cast.
        var assistant = new AssistantView { baseState = new AssistantView.AvailableState() };

        Assert.True(assistant.IsAvailable());
        Assert.False(assistant.IsUnavailable());
        Assert.Same(assistant.baseState, assistant.availableState);
        Assert.Throws<InvalidCastException>(() => assistant.unavailableState);
    }

    [Fact]
    public void ADeckKnowsItsReactionsByKey()
    {
        // The slot numbers 3 and 0 play no part in the search, which goes by `reactionKey`.
        // `ContainsReaction` finds phrases too, and case matters.
        var deck = new ReactionsDeckView
        {
            emojiSlots = new() { [3] = new() { reactionKey = "smile" } },
            phraseSlots = new() { [0] = new() { reactionKey = "well played" } },
        };

        Assert.True(deck.ContainsEmoji("smile"));
        Assert.False(deck.ContainsPhrase("smile"));
        Assert.True(deck.ContainsReaction("well played"));
        Assert.False(deck.ContainsReaction("Smile"));
    }

    [Fact]
    public void ASetCountsItsEmojisAndPhrases()
    {
        var set = new ReactionsSetView
        {
            emojis = new() { ["a"] = Slot<EmojiView>(true), ["b"] = Slot<EmojiView>(false), ["c"] = Slot<EmojiView>(false) },
            phrases = new() { ["d"] = Slot<PhraseView>(true), ["e"] = Slot<PhraseView>(true) },
        };

        // 3 emojis and 2 phrases make 5, of which 1 and 2 are unlocked.
        Assert.Equal(5, set.GetTotalReactionsAmount());
        Assert.Equal(3, set.GetUnlockedReactionsAmount());

        static ReactionsSetSlotView<T> Slot<T>(bool isUnlocked) where T : ReactionView, new() => new() { reactionView = new() { isUnlocked = isUnlocked } };
    }

    /// <summary>
    /// Only a reward that is reached, not yet collected and not locked by the pass is available, so
    /// either of the last two flags alone blocks it.
    /// </summary>
    [Theory]
    [InlineData(true, false, false, true)]
    [InlineData(false, false, false, false)]
    [InlineData(true, true, false, false)]
    [InlineData(true, false, true, false)]
    public void AReachedRewardCanBeCollectedOnce(bool isReached, bool isCollected, bool isLockedByPass, bool available) =>
        Assert.Equal(available, new SeasonRewardView { isReached = isReached, isCollected = isCollected, isLockedByPass = isLockedByPass }.isCollectionAvailable);
}
