using QuarnMobile.Platform.Restart;

namespace QuarnMobile.PlatformOrvex.Restart;

public sealed class Restart : IRestart, IEvents, IModel, IController
{
    public event Action? onRequested;

    public IEvents events => this;
    public IModel model => this;
    public IController controller => this;
    public bool requested { get; private set; }

    public void Request()
    {
        if (requested)
            return;
        requested = true;
        onRequested?.Invoke();
    }
}
