/*
 * Exposes the forfeit request as a flag to be polled.
 */
namespace Common.Core.Components.Forfeit;

public interface IModel
{
    bool isRequested { get; }
}
