/*
 * Records a request to forfeit as a one-way flag: nothing here resets it, and repeated requests
 * change nothing.
 */
namespace Common.Core.Components.Forfeit;

public interface IModel
{
    bool isRequested { get; }
}

public interface IController
{
    void Request();
}

public sealed class Component : IModel, IController
{
    public bool isRequested { get; private set; }

    public void Request() => isRequested = true;
}
