/*
 * Tracks which emojis and phrases the player owns, which of them are still unwatched and which
 * fill the match slots. Single goods, packs and the cheat all end in Unlock, the latter two by way
 * of Economy. Unlock either adds the reaction and raises ReactionUnlocked or pays compensation for
 * a duplicate. Config tells emojis from phrases by key alone, so its two dictionaries must not
 * share keys.
 */
using Common.DataTypes;
using Common.GameplayConfigs.Player.Goods;
using Common.GameplayConfigs.Player.Prices;
using Common.GameplayProtocols.Player.Goods;

namespace LocalServer.Features;

public sealed record ReactionUnlocked(string reactionKey);

/// <summary>The emojis and phrases that the player has, and those at hand in a match.</summary>
public sealed class Reactions(Reactions.Config config, Compensations compensations) : Feature<Reactions.State>,
    IServes<Wire.ReactionsCollection.IServer>, IServes<Wire.ReactionsDeck.IServer>,
    IGrants<EmojiGoodConfig>, IGrants<PhraseGoodConfig>, IGrants<ReactionsPackGoodConfig>
{
    private Wire.ReactionsCollection.IClient.IReceiver client => Push<Wire.ReactionsCollection.IClient.IReceiver>();

    public override void Fill(Snapshot snapshot)
    {
        snapshot.reactionsCollection = new()
        {
            allEmojiKeys = [.. config.emojis.Keys],
            allPhraseKeys = [.. config.phrases.Keys],
            unlockedReactionKeys = state.unlocked,
            unwatchedReactionKeys = state.unwatched
        };
        // ToDictionary throws on a repeated key, so a key used for both an emoji and a phrase
        // would make the snapshot fail.
        snapshot.reactionSource = new() { sources = config.emojis.Concat(config.phrases).ToDictionary() };
        snapshot.reactionsDeck = state.deck;
    }

    public bool Owns(string reactionKey) => state.unlocked.Contains(reactionKey);

    public void SetReactionWatched(string reactionKey)
    {
        state.unwatched.Remove(reactionKey);
        client.SetReactionWatched(reactionKey);
    }

    [Cheat]
    public void UnlockReaction(string reactionKey)
    {
        // Null is tested first because ContainsKey throws on it.
        Require(reactionKey != null && (config.emojis.ContainsKey(reactionKey) || config.phrases.ContainsKey(reactionKey)), "There is no such reaction");
        // An owned reaction is skipped, so the cheat never pays out compensation.
        if (!Owns(reactionKey))
            Get<Economy>().Grant(config.GetGood(reactionKey));
    }

    public void SelectEmoji(int slotIndex, string reactionKey) => Select(state.deck.emojiSlots, config.emojis, slotIndex, reactionKey);

    public void SelectPhrase(int slotIndex, string reactionKey) => Select(state.deck.phraseSlots, config.phrases, slotIndex, reactionKey);

    public IClientGood Describe(EmojiGoodConfig good, int clubIndex) => new EmojiClientGood { reactionKey = good.reactionKey };

    public IAppliedGood Grant(EmojiGoodConfig good, int clubIndex) => Unlock(new EmojiAppliedGood { reactionKey = good.reactionKey });

    public IClientGood Describe(PhraseGoodConfig good, int clubIndex) => new PhraseClientGood { reactionKey = good.reactionKey };

    public IAppliedGood Grant(PhraseGoodConfig good, int clubIndex) => Unlock(new PhraseAppliedGood { reactionKey = good.reactionKey });

    public IClientGood Describe(ReactionsPackGoodConfig good, int clubIndex) => new ReactionsPackClientGood { packKey = good.packKey };

    /// <summary>
    /// Each reaction of the pack is granted by itself, so a pack of three with one already owned
    /// gives two new reactions and one compensation.
    /// </summary>
    public IAppliedGood Grant(ReactionsPackGoodConfig good, int clubIndex) => new ReactionsPackAppliedGood
    {
        reactionsAppliedGoods = [.. Get<Economy>().Grant(config.packs[good.packKey].Select(config.GetGood)).Cast<ReactionAppliedGood>()]
    };

    /// <summary>
    /// Starters are put in directly and not through Unlock, so they are neither unwatched nor
    /// announced.
    /// </summary>
    protected override State Create() => new()
    {
        unlocked = [.. GetStarters(config.emojis), .. GetStarters(config.phrases)],
        deck = config.CreateStartingDeck()
    };

    private static IEnumerable<string> GetStarters(Dictionary<string, ReactionSource> kind) => kind.Keys.Where(key => kind[key] == ReactionSource.Starter);

    private void Select(List<string> slots, Dictionary<string, ReactionSource> kind, int slotIndex, string reactionKey)
    {
        // Looking the key up in the given kind keeps an owned phrase out of an emoji slot, and the
        // other way round.
        Require(Owns(reactionKey) && kind.ContainsKey(reactionKey) && slotIndex >= 0 && slotIndex < slots.Count);
        // A reaction may stand in one slot only. With slots a and b, putting a into slot 0 again
        // passes, but putting it into slot 1 is refused.
        Require(slots[slotIndex] == reactionKey || !slots.Contains(reactionKey));
        slots[slotIndex] = reactionKey;
    }

    private ReactionAppliedGood Unlock(ReactionAppliedGood good)
    {
        if (Owns(good.reactionKey))
        {
            // A duplicate changes no state and raises no event; isNew is left unset.
            good.compensation = Get<Economy>().Compensate(compensations.reaction);
            return good;
        }
        good.isNew = true;
        // Ownership is recorded before the push and the event, so a hearer that asks Owns gets
        // true.
        state.unlocked.Add(good.reactionKey);
        state.unwatched.Add(good.reactionKey);
        client.UnlockReaction(good.reactionKey);
        Raise(new ReactionUnlocked(good.reactionKey));
        return good;
    }

    public sealed class State
    {
        public List<string> unlocked = [];
        public List<string> unwatched = [];
        public required Wire.ReactionsDeck.ServerContext deck;
    }

    /// <param name="slots">Of each kind. The first starters fill them.</param>
    [ContentFile("Server/Reactions")]
    public sealed record Config(
        int slots, Dictionary<string, ReactionSource> emojis, Dictionary<string, ReactionSource> phrases,
        Dictionary<string, string[]> packs, HardCurrencyPriceConfig price)
        : IChecked
    {
        /// <summary>
        /// Any key that isn't an emoji is taken for a phrase, even an unknown one, so callers have
        /// to check the key first.
        /// </summary>
        public ReactionGoodConfig GetGood(string reactionKey) => emojis.ContainsKey(reactionKey) ? new EmojiGoodConfig(reactionKey) : new PhraseGoodConfig(reactionKey);

        public Wire.ReactionsDeck.ServerContext CreateStartingDeck() =>
            new() { emojiSlots = [.. GetStarters(emojis).Take(slots)], phraseSlots = [.. GetStarters(phrases).Take(slots)] };

        public void Check(Content content)
        {
            // Select accepts only slots that exist in the list, so a deck dealt with too few
            // starters would stay short for good.
            Content.Require(GetStarters(emojis).Count() >= slots && GetStarters(phrases).Count() >= slots, "the starters fill all slots");
            // GetGood would turn an unknown pack key into a phrase without complaint, so it has to
            // be caught here.
            Content.Require(packs.Values.SelectMany(pack => pack).All(key => emojis.ContainsKey(key) || phrases.ContainsKey(key)), "packs hold known reactions");
        }
    }
}
