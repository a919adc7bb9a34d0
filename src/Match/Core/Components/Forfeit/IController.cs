/*
 * Lets a caller ask to forfeit, with no way to withdraw.
 */
namespace Common.Core.Components.Forfeit;

public interface IController
{
    void Request();
}
