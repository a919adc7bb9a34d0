/*
 * Keeps the called pocket id, null for none, and replaces or clears it silently.
 */
namespace Common.Core.Components.CalledPocket;

public sealed class Component(int? pocketId) : IModel, IController
{
    public int? pocketId { get; private set; } = pocketId;

    public void Set(int pocketId) => this.pocketId = pocketId;

    public void Reset() => pocketId = null;
}
