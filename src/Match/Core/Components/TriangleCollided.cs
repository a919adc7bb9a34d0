/*
 * Holds whether the rack was hit, from a starting value given at construction. The event is on the
 * component only, so listening needs the concrete type.
 */
namespace Common.Core.Components.TriangleCollided;

public interface IModel
{
    /// <summary>The rack has been hit.</summary>
    bool isTriangleCollided { get; }
}

public interface IController
{
    void Set(bool isTriangleCollided);
}

public sealed class Component(bool isTriangleCollided) : IModel, IController
{
    public event Action? onTriangleCollided;

    public bool isTriangleCollided { get; private set; } = isTriangleCollided;

    public void Set(bool isTriangleCollided)
    {
        this.isTriangleCollided = isTriangleCollided;
        // Raised for false and for repeated values too.
        onTriangleCollided?.Invoke();
    }
}
