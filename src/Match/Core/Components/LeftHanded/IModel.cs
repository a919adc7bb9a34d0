/*
 * Gives read access to the current left-handed setting.
 */
namespace Common.Core.Components.LeftHanded;

public interface IModel
{
    bool isLeftHanded { get; }
}
