using Common.GameplayProtocols.Player.Cheats;

namespace Client.Player.Cheats;

public interface IModel
{
    bool areAllowed { get; }
    IReadOnlyList<string> slotRewardPresetKeys { get; }
    IReadOnlyList<string> lootBoxKeys { get; }
}

/// <summary>What a cheat changes arrives by the usual pushes, so its requests are sent as they are.</summary>
public sealed class PlayerComponent(PlayerContext context, ServerContext state) : IModel
{
    public IServer.ISender controller { get; } = context.GetSender<IServer.ISender>();

    public bool areAllowed => state.areAllowed;
    public IReadOnlyList<string> slotRewardPresetKeys => state.slotRewardPresetKeys;
    public IReadOnlyList<string> lootBoxKeys => state.lootBoxKeys;
}
