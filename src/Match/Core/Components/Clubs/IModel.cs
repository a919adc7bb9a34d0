/*
 * Read-only view of a participant's club points, with no change event.
 */
namespace Common.Core.Components.Clubs;

public interface IModel
{
    int clubPoints { get; }
}
