/*
 * Holds the cue, assistant and booster the player has chosen. Each choice is checked with the
 * feature that owns the item, stored and sent to the client; MatchEquipment copies it when a match
 * begins.
 */
using Common.GameplayProtocols.Player.Deck;

namespace LocalServer.Features;

/// <summary>What the player takes into a match.</summary>
public sealed class Deck : Feature<ServerContext>, IServes<IServer>
{
    private IClient.IReceiver client => Push<IClient.IReceiver>();

    public override void Fill(Snapshot snapshot) => snapshot.deck = state;

    public void SelectCue(string cueKey)
    {
        Require(Get<Cues>().Owns(cueKey));
        client.SelectCue(state.cueKey = cueKey);
    }

    public void SelectAssistant(string assistantKey)
    {
        Require(Get<Assistants>().Owns(assistantKey));
        client.SelectAssistant(state.assistantKey = assistantKey);
    }

    [Cheat]
    public void SelectCoreParametersBooster(string coreParametersBoosterKey)
    {
        // Selecting reserves nothing, so the booster can be gone by the end of a match;
        // MatchEquipment counts again before it takes one.
        Require(Get<Boosters>().GetCount(coreParametersBoosterKey) > 0, "The player has none of that booster");
        client.SelectCoreParametersBooster(state.coreParametersBoosterKey = coreParametersBoosterKey);
    }

    public void UnselectCoreParametersBooster()
    {
        // Null means that no booster is chosen.
        state.coreParametersBoosterKey = null;
        client.UnselectCoreParametersBooster();
    }

    protected override ServerContext Create() => new() { cueKey = Get<Cues>().startingCueKey };
}
