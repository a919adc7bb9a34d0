/*
 * Counts the player's wheel tickets by type. The server sends changes rather than totals, so each
 * one must be applied exactly once, and onChanged follows with the type.
 */
using Common.DataTypes;
using Common.GameplayProtocols.Player.WheelTicketsStorage;

namespace Client.Player.WheelTicketsStorage;

public interface IModel
{
    IReadOnlyDictionary<WheelType, int> tickets { get; }
}

public interface IEvents
{
    event Action<WheelType>? onChanged;
}

public sealed class PlayerComponent(PlayerContext context, ServerContext state)
    : ServerRpcHandler<IClient>(context), IClient.IReceiver, IModel, IEvents
{
    public event Action<WheelType>? onChanged;

    public IReadOnlyDictionary<WheelType, int> tickets => state.tickets;

    void IClient.IReceiver.Change(WheelType type, int delta)
    {
        // A type with no entry counts as zero. From 2, a delta of -2 stores 0, while -3 throws and
        // leaves the count and listeners untouched.
        var count = state.tickets.GetValueOrDefault(type);
        if (count + delta < 0)
        {
            throw new Exception("WheelTicketsStorage: invalid subtract value")
            {
                Data = { ["TicketType"] = type, ["CurrentCount"] = count, ["ChangeCount"] = count + delta }
            };
        }
        state.tickets[type] = count + delta;
        onChanged?.Invoke(type);
    }
}
