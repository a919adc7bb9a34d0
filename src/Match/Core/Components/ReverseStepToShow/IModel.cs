/*
 * Tells whether a showing was requested and not yet cleared.
 */
namespace Common.Core.Components.ReverseStepToShow;

public interface IModel
{
    bool needShow { get; }
}
