/*
 * Signals left-handed changes made through SetByCore, not those made through Set.
 */
namespace Common.Core.Components.LeftHanded;

public interface IEvents
{
    event Action? onLeftHandedChangedExternal;
}
