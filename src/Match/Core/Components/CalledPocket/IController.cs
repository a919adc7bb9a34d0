/*
 * Sets or clears the called pocket; Set cannot take null, so clearing needs Reset.
 */
namespace Common.Core.Components.CalledPocket;

public interface IController
{
    void Set(int pocketId);
    void Reset();
}
