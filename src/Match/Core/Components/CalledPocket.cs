/*
 * Holds the id of the called pocket, where null means none; changes raise no event, so readers
 * must look at the current value.
 */
namespace Common.Core.Components.CalledPocket;

public interface IModel
{
    int? pocketId { get; }
}

public interface IController
{
    void Set(int pocketId);
    void Reset();
}

public sealed class Component(int? pocketId) : IModel, IController
{
    public int? pocketId { get; private set; } = pocketId;

    public void Set(int pocketId) => this.pocketId = pocketId;

    public void Reset() => pocketId = null;
}
