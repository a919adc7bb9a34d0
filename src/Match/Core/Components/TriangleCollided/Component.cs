/*
 * Keeps the rack-hit flag. Set stores the value and then raises the event, for false and repeated
 * values too.
 */
namespace Common.Core.Components.TriangleCollided;

public sealed class Component(bool isTriangleCollided) : IModel, IController
{
    public event Action? onTriangleCollided;

    public bool isTriangleCollided { get; private set; } = isTriangleCollided;

    public void Set(bool isTriangleCollided)
    {
        this.isTriangleCollided = isTriangleCollided;
        onTriangleCollided?.Invoke();
    }
}
