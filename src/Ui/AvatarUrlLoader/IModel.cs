using Orvex;
using QuarnMobile.AsyncOperation;

namespace Common.AvatarUrlLoader;

public interface IModel
{
    /// <summary>Everyone who asks for the same address before the picture is there gets the same operation.</summary>
    IAsyncOperation<Sprite> RequestSprite(string url);
}
