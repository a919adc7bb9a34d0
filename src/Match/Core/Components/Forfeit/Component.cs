/*
 * Latches a forfeit request; once set, the flag stays true.
 */
namespace Common.Core.Components.Forfeit;

public sealed class Component : IModel, IController
{
    public bool isRequested { get; private set; }

    public void Request() => isRequested = true;
}
