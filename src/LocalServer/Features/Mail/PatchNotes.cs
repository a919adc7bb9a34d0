/*
 * Offers one letter, whose version comes from the config and whose progress is kept in the state.
 * A login replaces the state when the config has a newer version; the snapshot then shows the
 * note, and the client can watch it and take its goods once.
 */
using Common.GameplayConfigs.Player.Goods;
using Common.GameplayProtocols.Player.Goods;
using Common.GameplayProtocols.Player.PatchNotes;

namespace LocalServer.Features;

/// <summary>The letter about the newest version, with its gift. No push can bring one, so it comes at a login.</summary>
public sealed class PatchNotes(PatchNotes.Config config) : Feature<PatchNotes.State>, IServes<IServer>
{
    private IClient.IReceiver client => Push<IClient.IReceiver>();
    /// <summary>
    /// With version 0 there is no note, and none either when the stored version is above the
    /// configured one.
    /// </summary>
    private bool hasNote => config.version > 0 && state.version == config.version;

    public override void OnLogin()
    {
        // Going from version 3 to 4 starts a fresh state, which clears both flags; an equal
        // version keeps them, so the gift isn't offered again.
        if (state.version < config.version)
            state = new() { version = config.version, creationUtc = now };
    }

    public override void Fill(Snapshot snapshot) => snapshot.patchNotes = hasNote
        ? new() { goods = Get<Economy>().Describe(config.goods), watched = state.isWatched, consumed = state.isConsumed, creationUtc = state.creationUtc }
        : null;

    public void SetWatched()
    {
        Require(hasNote);
        state.isWatched = true;
        client.SetWatched();
    }

    public IAppliedGood[] Consume()
    {
        Require(hasNote && !state.isConsumed);
        // Set before the grant, so that a repeated request fails the check above. Having watched
        // the note is no condition.
        state.isConsumed = true;
        var granted = Get<Economy>().Grant(config.goods);
        client.SetConsumed();
        return granted;
    }

    public sealed class State
    {
        public int version;
        public DateTime creationUtc;
        public bool isWatched;
        public bool isConsumed;
    }

    /// <param name="version">0 for no note.</param>
    [ContentFile("Server/PatchNotes")]
    public sealed record Config(int version, IGoodConfig[] goods);
}
