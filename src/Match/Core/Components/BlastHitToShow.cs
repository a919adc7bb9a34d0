/*
 * Holds the position at which a blast hit has to be shown, until SetShown clears it.
 */
using System.Numerics;

namespace Common.Core.Components.BlastHitToShow;

public interface IModel
{
    Vector3? showPosition { get; }
}

public interface IController
{
    void SetNeedToShow(Vector3 position);
    void SetShown();
}

public interface IEvents
{
    event Action? onNeedToShow;
}

public sealed class Component : IModel, IController, IEvents
{
    public event Action? onNeedToShow;

    public Vector3? showPosition { get; private set; }

    public void SetNeedToShow(Vector3 position)
    {
        // Stored before the event, so handlers can read it at once. A second request overwrites
        // one not yet shown.
        showPosition = position;
        onNeedToShow?.Invoke();
    }

    public void SetShown() => showPosition = null;
}
