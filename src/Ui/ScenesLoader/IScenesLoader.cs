using QuarnMobile.AsyncOperation;

namespace Common.ScenesLoader;

public interface IScenesLoader
{
    /// <summary>Takes the place of all loaded scenes.</summary>
    IAsyncOperation<IScene> LoadScene(string sceneName);

    /// <summary>Stands beside the loaded scenes.</summary>
    IAsyncOperation<IScene> LoadSceneAdditive(string sceneName);
}
