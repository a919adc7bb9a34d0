/*
 * Gives read access to the called pocket id, null when none is set.
 */
namespace Common.Core.Components.CalledPocket;

public interface IModel
{
    int? pocketId { get; }
}
