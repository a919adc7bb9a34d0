/*
 * A loaded scene that can be unloaded, with an operation to follow.
 */
using QuarnMobile.AsyncOperation;

namespace Common.ScenesLoader;

public interface IScene
{
    IAsyncOperation StartUnload();
}
