/*
 * Holds the common life of letters with goods: they are found by id, marked as watched, consumed
 * once and removed on expiry. A derived class owns the dictionary and supplies the expiry, the
 * club index, the error for an unknown id and the three pushes. Each change is made to the stored
 * letter first and then pushed to the client.
 */
using Common.GameplayConfigs.Player.Goods;
using Common.GameplayProtocols.Player.Goods;

namespace LocalServer.Features;

public abstract record GiftLetter(IGoodConfig[] goods)
{
    public bool isWatched;
    public bool isConsumed;
}

/// <summary>Goods that wait in the mailbox until their letter expires, and can be taken once.</summary>
public abstract class GiftLetters<TState, TLetter> : Feature<TState> where TState : class where TLetter : GiftLetter
{
    protected abstract Dictionary<string, TLetter> letters { get; }
    protected abstract Pushes pushes { get; }

    /// <summary>
    /// The expired letters are copied to a list first, because Remove changes the dictionary being
    /// searched. A letter is gone at the very moment of its expiry.
    /// </summary>
    public override void CatchUp()
    {
        foreach (var (id, _) in letters.Where(letter => GetExpirationUtc(letter.Value) <= now).ToList())
            Remove(id);
    }

    public void SetWatched(string id)
    {
        Find(id).isWatched = true;
        pushes.setWatched(id);
    }

    /// <summary>
    /// An unknown id throws, and so does a second claim. The flag is set before the goods are
    /// granted, and the letter itself stays until it expires.
    /// </summary>
    public IAppliedGood[] Consume(string id)
    {
        var letter = Find(id);
        Require(!letter.isConsumed, "The goods have been taken");
        letter.isConsumed = true;
        var applied = Get<Economy>().Grant(letter.goods, GetClubIndex(letter));
        pushes.setConsumed(id);
        return applied;
    }

    protected abstract DateTime GetExpirationUtc(TLetter letter);

    /// <summary>For the boxes among the goods; none for the player's highest club.</summary>
    protected abstract int GetClubIndex(TLetter letter);

    protected abstract Exception CreateNotFound();

    /// <summary>
    /// An id that isn't there is passed over without a push.
    /// </summary>
    protected void Remove(string id)
    {
        if (letters.Remove(id))
            pushes.remove(id);
    }

    private TLetter Find(string id) => letters.GetValueOrDefault(id) ?? throw CreateNotFound();

    protected sealed record Pushes(Action<string> setWatched, Action<string> setConsumed, Action<string> remove);
}
